namespace EditorTool;

/// <summary>A label in Chinese and in the other languages.</summary>
[Serializable]
public class LanguageInfos
{
    public string Chinese = "";
    public List<string> OtherLanguage = [];
}
