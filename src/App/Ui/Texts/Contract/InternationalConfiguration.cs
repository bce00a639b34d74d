using System.Xml.Serialization;
using Lumetto.Yiro;

/// <summary>Texts by key, from the table "InternationalConfig" of the resources.</summary>
public static class InternationalConfiguration
{
    static Dictionary<string, string>? textDic;

    /// <summary>The key itself if the table doesn't have it.</summary>
    public static string GetText(string key) => (textDic ??= Read()).GetValueOrDefault(key, key);

    static Dictionary<string, string> Read()
    {
        var texts = new Dictionary<string, string>();
        if (Resources.Load<TextAsset>("InternationalConfig") is not { } file) return texts;
        using var reader = XmlUtility.Open(new StringReader(file.Text));
        bool isTraditional = BasicEntryInternalExt.GetLanguage() == "zht";
        foreach (var row in ((InternationalCfg)new XmlSerializer(typeof(InternationalCfg)).Deserialize(reader)!).texts)
            texts.TryAdd(row.name, isTraditional ? row.traditional : row.simplicified);
        return texts;
    }
}
