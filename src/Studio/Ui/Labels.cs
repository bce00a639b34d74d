/*
 * Reads the recorded labels into one table and packs it twice, as an object and as XML with both
 * Chinese scripts, then adds a microphone guide for each script.
 */
using System.Xml.Serialization;
using EditorTool;

namespace Studio;

/// <summary>The table of translated labels, and the guide to the microphone for parents.</summary>
static class Labels
{
    public static void AddLabels(this Pack pack, string recorded)
    {
        var table = new LabelInternational();
        // The first line is skipped as it holds no label.
        foreach (string line in File.ReadLines(Path.Combine(recorded, "labels.tsv")).Skip(1))
        {
            // The first column is the Chinese text and key, the rest go to OtherLanguage in order:
            // "a, b, c" gives a and [b, c]. Each row needs three columns or more, as ChineseTexts
            // reads OtherLanguage[1], the third, and throws without it.
            string[] words = line.Split('\t');
            table.Languages.Add(new() { Chinese = words[0], OtherLanguage = [.. words[1..]] });
        }
        pack.Add("LanguageItemsTest", table);
        // Has to follow the loop, since it writes the rows that the table holds by then.
        pack.Write("InternationalConfig.txt", ChineseTexts(table));
        pack.AddGuide("简体", "使用麦克风：\n打开“设置” → “应用” → “权限”，\n然后允许“麦克风”。");
        pack.AddGuide("繁体", "使用麥克風：\n打開「設定」→「應用程式」→「權限」，\n然後允許「麥克風」。");
    }

    /// <summary>The same labels by their names, in both ways to write Chinese.</summary>
    static byte[] ChineseTexts(LabelInternational table)
    {
        var texts = new InternationalCfg
        {
            texts = [.. table.Languages.Select(static row => new InternationalCfg.TextInfo
            {
                name = row.Chinese, simplicified = row.Chinese, traditional = row.OtherLanguage[1],
            })],
        };
        using var written = new MemoryStream();
        new XmlSerializer(typeof(InternationalCfg)).Serialize(written, texts);
        return written.ToArray();
    }

    /// <summary>
    /// Shares its name with the guide that shows where to tap, but the two texts tell the calls
    /// apart. The first is the ending of the pack's key, so it must differ for each guide.
    /// </summary>
    static void AddGuide(this Pack pack, string writing, string text)
    {
        var guide = SceneObject.NewTemplate("Guide", isRect: true);
        ((RectTransform)guide.Transform).SizeDelta = new(700, 340);
        pack.Panel("Paper", guide.Transform, new(0.5f), default, new(700, 340));
        UiKit.Label("Text", guide.Transform, 38, margin: 40).Text = text;
        pack.Add("麦克风权限设置/安卓开启麦克风权限引导" + writing, guide);
    }
}
