/*
 * Loads a table of lines by voice key and shows the requested line in a window on the overlay
 * canvas. Init fills the table and adds the cheat button, ShowSubtitle writes a line, and ClearAll
 * empties the table and takes the button away. They share one instance, which Init creates through
 * Ins and which stays across scene changes. The window starts hidden and ShowSubtitle doesn't open
 * it, so text may be written while nobody sees it.
 */
using Zorbly.Testers;

namespace Lumetto.CodingTools;

/// <summary>
/// Shows testers what the prompts of a story say, to be compared with what they hear. The button "开启字幕包" among the
/// short cuts opens it. Without test tools it does nothing.
/// </summary>
public class InternationalSubtitle : Component
{
    const string cheatButtonKey = "开启字幕包";

    static InternationalSubtitle? ins;
    Dictionary<string, string> table = [];
    Image window = null!;
    RichTextLabel text = null!;
    bool isInitialised;

    static InternationalSubtitle Ins
    {
        get
        {
            if (ins != null) return ins;
            var home = new SceneObject("[InternationalSubtitle]");
            home.Add<RectTransform>();
            OverlayCanvas.AddChild(home.Transform, isDontDestroy: true);
            return ins = home.Add<InternationalSubtitle>();
        }
    }

    public static void Init(TextAsset? textAsset, SubTitleInfo info) =>
        Init(textAsset, info.sheetIndex, info.keyColumnIndex, info.contentColumnIndex, info.startRowIndex);

    /// <summary>Takes the place of the story before. A sheet that can't be read changes nothing.</summary>
    public static void Init(TextAsset? textAsset, int sheetIndex, int keyColumnIndex, int contentColumnIndex, int startRowIndex = 1)
    {
        if (!Platform.IsDebug) return;
        if (textAsset == null)
        {
            DebugBuild.LogError("字幕文档不存在!");
            return;
        }
        // Ins is evaluated before Read runs, so a failed read still leaves an instance behind, but
        // its table isn't assigned.
        try { Ins.table = SubTitleInfo.Read(textAsset, sheetIndex, keyColumnIndex, contentColumnIndex, startRowIndex); }
        catch (Exception error)
        {
            Log.Exception(error);
            return;
        }
        // Later calls only swap the table until ClearAll resets the flag. The button has to
        // outlast scene changes, as CheatButton clears the others then.
        if (!Ins.isInitialised) CheatButton.AddButton(cheatButtonKey, () => Ins.window.Object.Active = true, isDontDestroy: true);
        Ins.isInitialised = true;
    }

    public static void ShowSubtitle(string voiceKey)
    {
        // Asks ins, not Ins, so that a call before Init doesn't create the window.
        if (!Platform.IsDebug || ins == null || !ins.isInitialised) return;
        // An unknown key is logged and still shown, with nothing behind the colon.
        if (!ins.table.TryGetValue(voiceKey, out string? line)) DebugBuild.LogError(voiceKey + "不存在内容！");
        ins.text.Text = $"{voiceKey}:{line}";
    }

    /// <summary>The next story that has lines brings it back.</summary>
    public static void ClearAll()
    {
        if (!Platform.IsDebug || ins == null) return;
        ins.table = [];
        ins.window.Object.Active = ins.isInitialised = false;
        CheatButton.RemoveButton(cheatButtonKey);
    }

    protected override void OnCreated()
    {
        var box = (RectTransform)Transform;
        box.LocalScale = Vector3.One;
        box.Stretch(default, new(1, 0));
        box.SizeDelta = new(0, 110);
        // Half the height is added for a centred pivot: the strip reaches from 80 to 190 above the
        // lower edge.
        box.AnchoredPosition = new(0, 80 + 110 / 2);
        window = ToolLook.Panel(box, "Window", ToolLook.Ink.WithAlpha(0.85f));
        window.Box.Stretch(new(0.12f, 0), new(0.88f, 1));
        window.TakesPointers = false;
        text = ToolLook.Label(window.Transform, "", 36, Color.White);
        text.Box.Fill(margin: 12);
        // The text ends 12 + 110 = 122 before the right edge, clear of the close button, which
        // reaches 62 + 50 = 112 inwards.
        text.Box.OffsetMax -= new Vector2(110, 0);
        var close = ToolLook.Panel(window.Transform, "关闭", ToolLook.Grey);
        close.Box.Place(new(1, 0.5f), new(-62, 0), new(100, 70));
        ToolLook.Label(close.Transform, close.Name, 28, Color.White).Box.Fill(margin: 8);
        close.Object.OnDown(() => close.Transform.PlayScale(() => window.Object.Active = false, 1.1f));
        window.Object.Active = false;
    }
}
