using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.Zorbly;

/// <summary>Whenever it is switched on: translates its label, or shows the child that was made for the language.</summary>
public class TextLabelChange : Component
{
    public bool isOnlyTextChange;
    public RichTextLabel? text;

    /// <summary>Shows it in Arabic.</summary>
    public LumoArabianTextSupport? support;

    string? shown;

    protected override void OnEnabled()
    {
        string language = BasicEntryInternalExt.GetLanguage();
        if (!isOnlyTextChange) ShowChild(language);
        else if (text != null && text.Text != shown) // else it is translated already
        {
            shown = GlobalAssetLoading.GetChangeTextLabel(text.Text);
            if (support != null && language == "ar") support.text = shown;
            else text.Text = shown;
        }
    }

    void ShowChild(string language)
    {
        DebugBuild.Log("进入面板" + language);
        if (Transform.Find(language == "zh" ? "zht" : language) is not { } child) return;
        DebugBuild.Log(child.Name + (child.Object.ActiveInScene ? "已经为true" : "设置label为true"));
        child.Object.Active = true;
    }
}
