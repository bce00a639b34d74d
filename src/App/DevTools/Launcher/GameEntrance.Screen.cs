/*
 * Builds the launcher's view in one go and ties it to the handlers of the class. Build makes the
 * labels, fields, lists and buttons, and keeps in fields those that are needed later; Put and
 * AddList place them by shares of the screen's width. Choices in the lists and presses of the
 * buttons run methods of the class, which answer through Tip and by filling the next list. Build
 * must run before anything else here, since the fields are null until then.
 */
using Lumetto.Yiro;
using Zorbly.DevTools;
using Zorbly.Testers;

namespace Lumetto.CodingTools;

// The screen: three lists beside each other, what is said below them, and the buttons.
public sealed partial class GameEntrance
{
    /// <summary>
    /// In units. The lists leave room for what stands around them: the tip has its middle at 216
    /// and is 84 high, so it ends at 258, just under bottom.
    /// </summary>
    const float edge = 40, gap = 20, top = 190, bottom = 264;

    PickList projects = null!, games = null!, modules = null!;
    InputField server = null!, options = null!;
    RichTextLabel tip = null!, pathMode = null!;

    void Tip(string text)
    {
        // Launch hands this method on as a delegate, so it may be called when the launcher and its
        // label are gone.
        if (!IsDestroyed) tip.Text = text;
    }

    void Build()
    {
        Object.Add<Canvas>();
        Object.Add<CanvasScaler>();
        var ground = new SceneObject("Ground", Transform).Add(new Image { Color = ToolLook.Ground }).Box;
        ground.Fill();

        Put(ToolLook.Label(ground, "启动器 · Launcher", 48, ToolLook.Ink, TextAlign.MiddleLeft), 0, 0.24f, 1, -70, 70);
        Put(ToolLook.Label(ground, "包名：" + Device.Identifier, 26, ToolLook.Faint, TextAlign.MiddleLeft), 0, 0.24f, 1, -125, 40);
        server = ToolLook.Field(ground, "Server", "服务器 · folder or server");
        Put(server, 0.42f, 0.74f, 1, -95, 66);
        server.Finished.Listen(ServerChanged);
        options = ToolLook.Field(ground, "Options", "启动参数 · for scripts");
        Put(options, 0.74f, 1, 1, -95, 66);

        projects = AddList(ground, "项目 · Project", 0, 0.26f);
        games = AddList(ground, "游戏 · Game", 0.26f, 0.64f);
        modules = AddList(ground, "场景 · Scene", 0.64f, 1);
        // Attached before any list is filled, because Show raises Chosen at once.
        projects.Chosen += ProjectNameChanged;
        games.Chosen += GameNameChanged;
        modules.Chosen += ModuleNameChanged;

        tip = ToolLook.Label(ground, "", 26, ToolLook.Ink, TextAlign.MiddleLeft);
        tip.Name = "Tip";
        Put(tip, 0, 1, 0, 216, 84);
        Put(AddButton(ground, "进入 · Start", ToolLook.Green, Enter, 44), 0.72f, 1, 0, 116, 104);
        (string Text, Action Press)[] tools =
        [
            ("下载 · Download", DownloadResourceConfig), ("正式路径", DownModelButton), ("更新 · Update", UpdatePackage),
            ("清空 · Clear", ClearData), ("日志 · Log", ShowLog), ("回家 · Home", Road.Home),
        ];
        // Each tool takes a tenth of the width: the first begins at 0.105, the sixth ends at
        // 0.705, just before Start at 0.72.
        for (int i = 0; i < tools.Length; i++)
        {
            var button = AddButton(ground, tools[i].Text, ToolLook.Grey, tools[i].Press, 28);
            Put(button, 0.105f + i * 0.1f, 0.105f + (i + 1) * 0.1f, 0, 96, 64); // beside the folded panel of short cuts
            // Delegates of the same method on the same object are equal, so this finds the one
            // button whose label is kept.
            if (tools[i].Press == DownModelButton) pathMode = button.GetInChildren<RichTextLabel>()!;
        }
    }

    /// <summary>It swells, and then does its work.</summary>
    static Button AddButton(Transform ground, string text, Color color, Action press, float size)
    {
        Button button = null!;
        // The action needs the button that is only being made here. It reads the variable when
        // pressed, and by then it is set.
        return button = ToolLook.Button(ground, text, color, () => button.Transform.PlayScale(press), size);
    }

    /// <param name="thing">Gets a place that follows the width of the screen.</param>
    /// <param name="from">Share of the width at its left end.</param>
    /// <param name="to">The same at its right end.</param>
    /// <param name="anchor">0 for the screen's lower edge, 1 for the upper one.</param>
    /// <param name="y">Its middle from there.</param>
    /// <param name="height">In units.</param>
    static void Put(Component thing, float from, float to, float anchor, float y, float height)
    {
        var box = (RectTransform)thing.Transform;
        box.Stretch(new(from, anchor), new(to, anchor));
        // Neighbours give half the gap each. The server's field, with y -95 and height 66, reaches
        // from -128 to -62 below the upper edge.
        box.OffsetMin = new(from == 0 ? edge : gap / 2, y - height / 2);
        box.OffsetMax = new(to == 1 ? -edge : -gap / 2, y + height / 2);
    }

    static PickList AddList(Transform ground, string title, float from, float to)
    {
        var card = ToolLook.Panel(ground, title, ToolLook.Paper);
        card.Box.Stretch(new(from, 0), new(to, 1));
        card.Box.OffsetMin = new(from == 0 ? edge : gap / 2, bottom);
        card.Box.OffsetMax = new(to == 1 ? -edge : -gap / 2, -top);
        var heading = ToolLook.Label(card.Transform, title, 30, ToolLook.Faint, TextAlign.MiddleLeft);
        heading.Box.Stretch(new(0, 1), Vector2.One);
        heading.Box.OffsetMin = new(24, -66);
        var list = new SceneObject("List", card.Transform).Add<PickList>();
        var place = (RectTransform)list.Transform;
        place.Fill(margin: 14);
        // Fill has set all four sides; the upper one is moved down again to clear the heading,
        // which is 66 high.
        place.OffsetMax = new(-14, -70);
        return list;
    }
}
