using System.Globalization;

namespace Engine;

/// <summary>Where a line may end: after spaces and hyphens, and between signs of scripts that write without spaces.</summary>
static class LineBreaks
{
    const string neverFirst = "!),.:;?]}%¢°·’”…‰′″℃、。々〉》」』】〕〗〞︰︱︳﹐﹑﹒﹔﹕﹖﹗﹚﹜﹞！），．：；？｜｝～ーぁぃぅぇぉっゃゅょァィゥェォッャュョ";
    const string neverLast = "([{£¥‘“〈《「『【〔〖〝﹙﹛﹝（［｛￥$";

    /// <summary>Whether a new line may begin with this character.</summary>
    public static bool Allows(string text, int at)
    {
        char before = text[at - 1], next = text[at];
        if (char.IsWhiteSpace(next) || char.IsLowSurrogate(next)) return false;
        if (before is ' ' or '\t' or '\u200B' or '\u3000' or '\u00AD') return true;
        if (before == '-') return at > 1 && char.IsLetter(text[at - 2]);
        if (neverFirst.Contains(next) || neverLast.Contains(before)) return false;
        return IsFree(before) || IsFree(next);
    }

    /// <summary>Chinese and Japanese signs stand alone.</summary>
    static bool IsFree(char letter) =>
        letter is >= '\u2E80' and < '\uA4D0' or >= '\uF900' and < '\uFB00' or >= '\uFF00' and < '\uFFF0'
        || char.IsSurrogate(letter) || char.GetUnicodeCategory(letter) == UnicodeCategory.OtherSymbol;
}
