/*
 * Gives each UTF-16 unit of a paragraph a level of 0, 1 or 2. FindLevels first sorts the
 * characters into kinds, then ResolveNumbers and ResolveNeutrals rewrite that same span in place,
 * and what remains maps directly to levels. The order matters: neutrals look at their neighbours,
 * which must be settled by then. IsNeeded is a cheap test for whether a text has right-to-left
 * characters at all.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Finds which way each character of a paragraph runs, by the rules of Unicode for mixed directions, without their
/// invisible control characters. Even levels run to the right, odd ones to the left.
/// </summary>
static class Bidi
{
    /// <summary>
    /// Once both passes are done, only Left, Right, Number and ArabicNumber are left.
    /// </summary>
    enum Kind : byte { Left, Right, Arabic, Number, ArabicNumber, Separator, Sign, Mark, Neutral }

    public static bool IsNeeded(ReadOnlySpan<char> text)
    {
        foreach (char letter in text)
            if (letter >= 0x590 && (letter < 0x900 || letter is >= '\uFB1D' and < '\uFE00' or >= '\uFE70' and < '\uFEFF')) return true;
        return false;
    }

    /// <summary>
    /// The levels need room for the whole text, one for each char.
    /// </summary>
    public static void FindLevels(ReadOnlySpan<char> text, Span<byte> levels)
    {
        Span<Kind> kinds = text.Length <= 512 ? stackalloc Kind[text.Length] : new Kind[text.Length];
        for (int i = 0; i < text.Length; i++) kinds[i] = KindOf(text, i);
        int first = kinds.IndexOfAny(Kind.Left, Kind.Right, Kind.Arabic);
        // The first letter with a direction decides for the paragraph; without one it runs to the
        // right.
        byte ground = (byte)(first >= 0 && kinds[first] != Kind.Left ? 1 : 0);
        var groundKind = ground == 0 ? Kind.Left : Kind.Right;

        ResolveNumbers(kinds, groundKind);
        ResolveNeutrals(kinds, groundKind);
        // Left text inside a right-to-left paragraph is nested, so it gets 2 instead of 0. Two
        // Hebrew letters, a space and "12" give 1, 1, 1, 2, 2.
        for (int i = 0; i < text.Length; i++)
            levels[i] = kinds[i] switch
            {
                Kind.Left => (byte)(ground * 2),
                Kind.Right => 1,
                _ => 2, // numbers always read to the right
            };
    }

    static void ResolveNumbers(Span<Kind> kinds, Kind ground)
    {
        var strong = ground;
        for (int i = 0; i < kinds.Length; i++)
        {
            // The character before is already resolved, the one after is not. So in "1.5" after
            // Arabic letters the point sees ArabicNumber before it and a plain Number behind it.
            var before = i == 0 ? ground : kinds[i - 1];
            var after = i + 1 < kinds.Length ? kinds[i + 1] : ground;
            switch (kinds[i])
            {
                // A mark follows its base, and the low half of a surrogate pair its high half.
                case Kind.Mark: kinds[i] = before; break;
                case Kind.Left or Kind.Right or Kind.Arabic: strong = kinds[i]; break;
                case Kind.Number when strong == Kind.Arabic: kinds[i] = Kind.ArabicNumber; break;
                case Kind.Separator:
                    kinds[i] = before is Kind.Number or Kind.ArabicNumber && after is Kind.Number or Kind.ArabicNumber ? before : Kind.Neutral;
                    break;
                case Kind.Sign:
                    kinds[i] = strong != Kind.Arabic && (before == Kind.Number || after == Kind.Number) ? Kind.Number : Kind.Neutral;
                    break;
            }
        }
        strong = ground;
        // This needs a pass of its own: were the 5 of "a 5%" turned to Left above, the sign would
        // no longer find a number beside it.
        for (int i = 0; i < kinds.Length; i++)
        {
            if (kinds[i] is Kind.Left or Kind.Right or Kind.Arabic) strong = kinds[i];
            if (kinds[i] == Kind.Arabic) kinds[i] = Kind.Right;
            else if (kinds[i] == Kind.Number && strong == Kind.Left) kinds[i] = Kind.Left;
        }
    }

    /// <summary>What stands between two runs of one direction joins them; else it goes the paragraph's way.</summary>
    static void ResolveNeutrals(Span<Kind> kinds, Kind ground)
    {
        for (int i = 0; i < kinds.Length;)
        {
            if (kinds[i] != Kind.Neutral) { i++; continue; }
            int end = i;
            while (end < kinds.Length && kinds[end] == Kind.Neutral) end++;
            // Earlier runs are filled already, so the neighbour is never neutral.
            var before = i == 0 ? ground : Side(kinds[i - 1]);
            var after = end == kinds.Length ? ground : Side(kinds[end]);
            kinds[i..end].Fill(before == after ? before : ground);
            i = end;
        }

        // Numbers still standing as such count as right; those after left text have become Left.
        static Kind Side(Kind kind) => kind == Kind.Left ? Kind.Left : Kind.Right;
    }

    /// <summary>
    /// The tests go from special to general: digits, separators and marks must be caught before the
    /// script ranges that contain some of them.
    /// </summary>
    static Kind KindOf(ReadOnlySpan<char> text, int at)
    {
        char letter = text[at];
        if (char.IsLowSurrogate(letter) && at > 0) return Kind.Mark;
        if (letter is >= '0' and <= '9') return Kind.Number;
        if (letter is >= '\u0660' and <= '\u0669' or '\u066B' or '\u066C') return Kind.ArabicNumber;
        if (letter is ',' or '.' or ':' or '/' or '\u00A0') return Kind.Separator;
        if (letter is '+' or '-' or '%' or '#' or '$' or '€' or '°') return Kind.Sign;
        // A high surrogate alone has no useful category; taken as a letter, it ends up Left.
        var category = char.IsHighSurrogate(letter) ? UnicodeCategory.OtherLetter : char.GetUnicodeCategory(letter);
        if (category is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark) return Kind.Mark;
        if (letter is >= '\u0590' and < '\u0600' or >= '\u07C0' and < '\u0860' or >= '\uFB1D' and < '\uFB50') return Kind.Right;
        if (letter is >= '\u0600' and < '\u0900' or >= '\uFB50' and < '\uFE00' or >= '\uFE70' and < '\uFEFF')
            return category is UnicodeCategory.OtherPunctuation or UnicodeCategory.MathSymbol ? Kind.Neutral : Kind.Arabic;
        return category is <= UnicodeCategory.OtherLetter or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.DecimalDigitNumber or UnicodeCategory.LetterNumber
            ? Kind.Left : Kind.Neutral;
    }
}
