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
        if (!isOnlyTextChange) Transform.Find(language == "zh" ? "zht" : language)?.Object.Active = true;
        else if (text != null && text.Text != shown) // else it is translated already
        {
            shown = GlobalAssetLoading.GetChangeTextLabel(text.Text);
            if (support != null && language == "ar") support.text = shown;
            else text.Text = shown;
        }
    }
}
