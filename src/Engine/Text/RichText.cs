/*
 * Splits a marked text into plain characters and a list of spans that tell the look from each
 * place on. Read walks the text once and hands what stands between angle brackets to Apply, which
 * changes the current look and stacks the earlier one, so that a closing mark can bring it back.
 * Spans count places in the plain text: abc with bold marks around b gives spans at 0, 1 and 2.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// Takes the marks <c>&lt;color=red&gt;</c>, <c>&lt;size=50&gt;</c> and <c>&lt;b&gt;</c> out of a text. Whatever isn't a
/// complete mark stands in the text as it is.
/// </summary>
static class RichText
{
    public static string Read(string text, bool isRich, bool bold, List<TextSpan> spans)
    {
        spans.Clear();
        var now = new TextSpan(0, bold, 0, null);
        spans.Add(now);
        if (!isRich || !text.Contains('<')) return text;

        var plain = new StringBuilder(text.Length);
        var open = new Stack<(string Name, TextSpan Before)>();
        for (int i = 0; i < text.Length; i++)
        {
            int end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end < 0 || !Apply(text.AsSpan(i + 1, end - i - 1), open, ref now))
            {
                // Only the bracket itself becomes text and the search goes on right behind it, so
                // a complete mark may still begin inside a failed one.
                plain.Append(text[i]);
                continue;
            }
            i = end;
            now = now with { Start = plain.Length };
            // Marks side by side share one start, so the later look replaces the span instead of
            // leaving an empty one. Starts thus rise strictly, which a search for the last span at
            // or before a character relies on.
            if (spans[^1].Start == plain.Length) spans[^1] = now;
            else spans.Add(now);
        }
        return plain.ToString();
    }

    static bool Apply(ReadOnlySpan<char> mark, Stack<(string Name, TextSpan Before)> open, ref TextSpan now)
    {
        if (mark.StartsWith("/"))
        {
            // Only the mark opened last can be closed; a closing mark out of order stays in the
            // text.
            if (open.Count == 0 || !mark[1..].Equals(open.Peek().Name, StringComparison.OrdinalIgnoreCase)) return false;
            now = open.Pop().Before;
            return true;
        }
        int equals = mark.IndexOf('=');
        var name = equals < 0 ? mark : mark[..equals];
        var value = equals < 0 ? default : mark[(equals + 1)..].Trim('"');
        var before = now;
        if (mark.Equals("b", StringComparison.OrdinalIgnoreCase)) now = now with { Bold = true };
        else if (name.Equals("size", StringComparison.OrdinalIgnoreCase) && float.TryParse(value, CultureInfo.InvariantCulture, out float size) && size > 0)
            now = now with { Size = size };
        else if (name.Equals("color", StringComparison.OrdinalIgnoreCase) && ReadColor(value) is { } color) now = now with { Color = color };
        else return false;
        open.Push((name.ToString(), before));
        return true;
    }

    static Color? ReadColor(ReadOnlySpan<char> value)
    {
        if (value.StartsWith("#"))
        {
            if (!uint.TryParse(value[1..], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint number)) return null;
            // The length counts the # sign. With three digits each one is a share of 15, so #F80
            // gives 1, 8/15 and 0. With eight the last two are alpha, so 80 there gives 128/255.
            return value.Length switch
            {
                7 => Color.Hex((int)number),
                9 => Color.Hex((int)(number >> 8), (number & 255) / 255f),
                4 => new((number >> 8) / 15f, (number >> 4 & 15) / 15f, (number & 15) / 15f),
                _ => null,
            };
        }
        return value.ToString().ToLowerInvariant() switch
        {
            "red" => Color.Red,
            "green" => Color.Hex(0x008000),
            "lime" => Color.Green,
            "blue" => Color.Blue,
            "yellow" => Color.Yellow,
            "orange" => Color.Hex(0xFFA500),
            "purple" => Color.Hex(0x800080),
            "brown" => Color.Hex(0xA52A2A),
            "white" => Color.White,
            "black" => Color.Black,
            "grey" or "gray" => Color.Grey,
            "cyan" or "aqua" => Color.Hex(0x00FFFF),
            "magenta" or "fuchsia" => Color.Hex(0xFF00FF),
            "lightblue" => Color.Hex(0xADD8E6),
            "darkblue" => Color.Hex(0x0000A0),
            "silver" => Color.Hex(0xC0C0C0),
            "maroon" => Color.Hex(0x800000),
            "navy" => Color.Hex(0x000080),
            "olive" => Color.Hex(0x808000),
            "teal" => Color.Hex(0x008080),
            _ => null,
        };
    }
}
