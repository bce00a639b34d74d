using System.Text;

namespace Lumetto.CodingTools;

/// <summary>Arabic letters take another form where they join a neighbour. Each form has a character of its own.</summary>
static class ArabicLetters
{
    /// <summary>In the order of their forms: alone, joined to the one before, to the one after, to both.</summary>
    const string letters = "ءآأؤإئابةتثجحخدذرزسشصضطظعغفقكلمنهوىي";

    /// <summary>Never joined to the one after.</summary>
    const string last = "آأؤإاةدذرزوى";

    /// <summary>Those that melt into one with a lam before them.</summary>
    const string alefs = "آأإا";
    const char hamza = 'ء', lam = 'ل', firstForm = '\uFE80', firstPair = '\uFEF5', lastPair = '\uFEFC';

    static readonly Dictionary<char, char> forms = [];

    static ArabicLetters()
    {
        char form = firstForm;
        foreach (char letter in letters)
        {
            forms[letter] = form;
            form += (char)(letter == hamza ? 1 : last.Contains(letter) ? 2 : 4);
        }
    }

    /// <summary>Whether a text has been joined, all of it. Pairs alone don't tell: some keyboards have a key for them.</summary>
    public static bool AreJoined(string text) => text.Any(static letter => letter is >= firstForm and < firstPair) && !text.Any(forms.ContainsKey);

    /// <summary>Undoes <see cref="Join"/>.</summary>
    public static string Part(string joined) => string.Concat(joined.Select(static letter =>
        letter is >= firstForm and <= lastPair ? letter.ToString().Normalize(NormalizationForm.FormKC) : letter.ToString()));

    public static string Join(string typed)
    {
        var joined = new StringBuilder(typed.Length);
        bool holdsOn = false; // the letter before
        for (int i = 0; i < typed.Length; i++)
        {
            char letter = typed[i], next = NextLetter(typed, i);
            if (char.GetUnicodeCategory(letter) == System.Globalization.UnicodeCategory.NonSpacingMark) joined.Append(letter);
            else if (!forms.TryGetValue(letter, out char form))
            {
                joined.Append(letter);
                holdsOn = false;
            }
            else if (letter == lam && i + 1 < typed.Length && alefs.IndexOf(typed[i + 1]) is >= 0 and var alef)
            {
                joined.Append((char)(firstPair + alef * 2 + (holdsOn ? 1 : 0)));
                holdsOn = false;
                i++;
            }
            else
            {
                bool reachesOn = letter != hamza && !last.Contains(letter) && next != hamza && forms.ContainsKey(next);
                joined.Append((char)(form + (holdsOn && letter != hamza ? 1 : 0) + (reachesOn ? 2 : 0)));
                holdsOn = reachesOn;
            }
        }
        return joined.ToString();
    }

    /// <summary>Marks above and below letters don't part them.</summary>
    static char NextLetter(string text, int at)
    {
        do at++;
        while (at < text.Length && char.GetUnicodeCategory(text[at]) == System.Globalization.UnicodeCategory.NonSpacingMark);
        return at < text.Length ? text[at] : ' ';
    }
}
