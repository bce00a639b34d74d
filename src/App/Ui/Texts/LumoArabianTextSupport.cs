using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Beside a label: sets it for texts from right to left. In other languages than Arabic it removes itself.</summary>
public class LumoArabianTextSupport : Component
{
    /// <summary>Texts come as they are typed. If off, their letters already stand as they are seen.</summary>
    public bool autoTextFix = true;

    string fixedStr = "";

    /// <summary>Reads as it is seen: letters joined, from left to right.</summary>
    public string text
    {
        get => fixedStr;
        set
        {
            value ??= "";
            fixedStr = autoTextFix ? InternationalTool.ToSeen(value) : value;
            if (autoTextFix) InternationalTool.ArabicMultiLine(Label, value);
            else SplitStringToMultiLine(value);
        }
    }

    RichTextLabel Label => Object.GetOrAdd<RichTextLabel>();

    /// <summary>Shows a text whose letters stand as they are seen, in as many lines as it needs.</summary>
    public void SplitStringToMultiLine(string? str) => InternationalTool.Show(Label, InternationalTool.ToTyped(str ?? ""));

    protected override void OnCreated()
    {
        if (BasicEntryInternalExt.GetLanguage() != "ar")
        {
            Destroy();
            return;
        }
        if (Label is { Align: TextAlign.UpperLeft or TextAlign.MiddleLeft or TextAlign.LowerLeft } label) label.Align += 2; // the same edge, seen from the right
        InternationalTool.ArabicMultiLine(Label, null); // a text that it was given before is there already
    }
}
