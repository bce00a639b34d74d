using EditorTool;
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Lumetto.Zorbly;

/// <summary>Translates labels that were written in Chinese. One lasts for the whole run.</summary>
public class GlobalAssetLoading : Component
{
    /// <summary>Too long for its place in Thai. A sibling that was made for it is shown instead of the label.</summary>
    const string longInThai = "大鱼吃小鱼", standIn = "Temp";

    public static GlobalAssetLoading? _Instance;
    static LabelInternational? table;

    /// <summary>A language to try instead of the device's.</summary>
    public string _test = "";

    public static List<LanguageInfos> languageInfos => (table ??= Load()).Languages;

    public static void ReLoad() => table = Load();

    public static void ChangeTextLabel(RichTextLabel text, string chineseName, bool isNeedEllipsis, bool onlyoneline)
    {
        string language = BasicEntryInternalExt.GetLanguage();
        if (Translate(chineseName, language) is not { } translation) text.SetTextWithEllipsis(chineseName, onlyoneline);
        else if (language == "ar")
        {
            text.Text = translation;
            text.Align = TextAlign.MiddleRight;
        }
        else if (language == "th" && chineseName == longInThai && text.Transform.Parent?.Find(standIn) is { } sibling)
        {
            sibling.Object.Active = true;
            text.Object.Active = false;
            text.Text = "";
        }
        else if (isNeedEllipsis) text.SetTextWithEllipsis(translation, onlyoneline);
        else text.Text = translation;
    }

    public static string GetChangeTextLabel(string chineseName) =>
        Translate(chineseName, _Instance is { _test: not "" and var tried } ? tried : BasicEntryInternalExt.GetLanguage()) ?? chineseName;

    public static void ChangeAR(RichTextLabel label, string str)
    {
        label.Align = TextAlign.MiddleRight;
        InternationalTool.ArabicMultiLine(label, str);
    }

    protected override void OnCreated()
    {
        if (_Instance != null)
        {
            Object.Destroy();
            return;
        }
        _Instance = this;
        Object.Keep();
    }

    static LabelInternational Load() => Resources.Load<LabelInternational>("LanguageItemsTest") ?? new();

    /// <summary>Null for a label that the table doesn't have.</summary>
    static string? Translate(string chineseName, string language)
    {
        if (languageInfos.Find(row => row.Chinese == chineseName) is { } row) return LabelInternational.Translate(row, language);
        DebugBuild.LogError("不存在字幕语言:" + chineseName);
        return null;
    }
}
