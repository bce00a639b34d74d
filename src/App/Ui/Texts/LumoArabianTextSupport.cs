using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Beside a label: sets it for texts from right to left. In other languages than Arabic it removes itself.</summary>
public class LumoArabianTextSupport : Component
{
    /// <summary>Texts come as they are typed. If off, their letters already stand as they are seen.</summary>
    public bool autoTextFix = true;

    string fixedStr = "";

    public string text
    {
        get => fixedStr;
        set
        {
            fixedStr = value ?? "";
            if (Get<RichTextLabel>() is { } label) InternationalTool.ArabicMultiLine(label, autoTextFix ? fixedStr : InternationalTool.ToTyped(fixedStr));
        }
    }

    protected override void OnCreated()
    {
        if (BasicEntryInternalExt.GetLanguage() != "ar")
        {
            Destroy();
            return;
        }
        if (Get<RichTextLabel>() is { Align: TextAlign.UpperLeft or TextAlign.MiddleLeft or TextAlign.LowerLeft } label) label.Align += 2; // the same edge, seen from the right
        text = fixedStr;
    }
}
