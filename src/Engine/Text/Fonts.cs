using SkiaSharp;

namespace Engine;

/// <summary>
/// The fonts of all texts, in order of preference: each character comes from the first that has it. The app's own round
/// letters come with it; other scripts use what the computer has.
/// </summary>
public static class Fonts
{
    // Soft shapes first; the last knows many signs. After these, every other family of the computer is asked.
    static readonly string[] preferred =
    [
        "WenQuanYi Micro Hei", "Noto Sans CJK SC", "Source Han Sans SC", "Microsoft YaHei", "PingFang SC",
        "Lemonada", "Noto Kufi Arabic", "Noto Sans Arabic", "Noto Sans Hebrew", "Noto Sans Thai", "Noto Sans Devanagari", "DejaVu Sans",
    ];

    static readonly List<FontFace>[] faces = [[], []]; // plain, bold
    static readonly Dictionary<int, FontFace>[] known = [[], []];
    static readonly HashSet<string> missing = [];
    static string[]? families;
    static int nextFamily;

    /// <summary>The app's own font, which gives lines their height.</summary>
    internal static FontFace Main(bool bold)
    {
        if (faces[0].Count == 0)
        {
            faces[0].Add(Own("Quicksand-Medium.ttf", false));
            faces[1].Add(Own("Quicksand-Bold.ttf", true));
        }
        return faces[bold ? 1 : 0][0];
    }

    internal static FontFace For(int character, bool bold)
    {
        var known = Fonts.known[bold ? 1 : 0];
        if (known.TryGetValue(character, out var face)) return face;
        return known[character] = Find(character, bold);
    }

    static FontFace Find(int character, bool bold)
    {
        var main = Main(bold);
        int at = 0;
        do
        {
            for (; at < faces[0].Count; at++)
                if (faces[0][at].Has(character)) return faces[bold ? 1 : 0][at];
        }
        while (OpenNext());
        Report(character);
        return main;
    }

    /// <summary>Opens one family more, in both weights. Most texts never need that.</summary>
    static bool OpenNext()
    {
        families ??= [.. preferred, .. SKFontManager.Default.FontFamilies.Except(preferred).Order(StringComparer.Ordinal)];
        while (nextFamily < families.Length)
        {
            string family = families[nextFamily++];
            var plain = SKFontManager.Default.MatchFamily(family, SKFontStyle.Normal);
            if (plain is null || plain.FamilyName != family && !preferred.Contains(family)) continue;
            faces[0].Add(new(plain, false));
            faces[1].Add(new(SKFontManager.Default.MatchFamily(family, SKFontStyle.Bold) ?? plain, true));
            return true;
        }
        return false;
    }

    static void Report(int character)
    {
        bool isChinese = character is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFF0 or >= 0x20000 and < 0x40000;
        string line = isChinese
            ? "This computer has no Chinese font, so Chinese texts show boxes. Install one, such as Noto Sans CJK."
            : $"No font of this computer has the character U+{character:X4}";
        if (missing.Add(line)) Log.Warning(line);
    }

    static FontFace Own(string file, bool isBold)
    {
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream(file)!;
        return new(SKTypeface.FromStream(stream), isBold);
    }
}
