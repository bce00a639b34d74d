namespace EditorTool;

/// <summary>A table of labels and their translations.</summary>
public class LabelInternational : Asset
{
    /// <summary>The languages of the translations, in their order.</summary>
    static readonly string[] codes = ["en", "zht", "ja", "ko", "ar", "ru", "fr", "pt", "es", "vi", "in", "th"];

    public List<LanguageInfos> Languages = [];

    /// <summary>The Chinese text itself where there is no translation.</summary>
    internal static string Translate(LanguageInfos row, string language)
    {
        int at = Array.IndexOf(codes, language == "id" ? "in" : language);
        return at >= 0 && at < row.OtherLanguage.Count ? row.OtherLanguage[at] : row.Chinese;
    }
}
