namespace Studio;

/// <summary>What the app's own widgets are made of, where its code looks for them.</summary>
static class UiKit
{
    /// <summary>The usual faces of buttons, under the names by which scenes ask for them.</summary>
    static readonly (string Skin, string Picture)[] skins =
        [("暂停按钮", "Pause"), ("跳过按钮", "Skip"), ("返回按钮", "Back"), ("继续按钮", "Play"), ("确定按钮", "Ok")];

    public static void AddUiKit(this Pack pack, string recorded)
    {
        foreach (var (skin, picture) in skins) pack.Add("ReplaceBtn/" + skin, new Sprite(pack.Get<Sprite>("pictures/" + picture).Texture));
        pack.AddSound("Audios/Sound/sfxQVOX00001", Path.Combine(recorded, "sound/effects/click.ogg"));
        pack.AddSharedCurves();
        pack.AddCircleMask();
        pack.AddToast();
        pack.AddLabels(recorded);
        pack.AddGuide();
        pack.AddCoins();
        pack.AddAlertDialog();
        pack.AddBackButton();
        pack.AddGrownUpGate();
        pack.AddLoadingScreen();
        pack.AddDialogueStage();
    }

    /// <summary>A canvas that stays whole in every shape of window: the widest text still fits the narrowest one.</summary>
    public static RectTransform Screen(string name, int order)
    {
        var canvas = SceneObject.NewTemplate(name, isRect: true);
        canvas.Add<Canvas>().SortingOrder = order;
        canvas.Add<CanvasScaler>();
        return (RectTransform)canvas.Transform;
    }

    public static Image Panel(this Pack pack, string name, Transform parent, Vector2 anchor, Vector2 position, Vector2 size, string picture = "Panel")
    {
        var panel = new SceneObject(name, parent).Add(new Image { Sprite = pack.Get<Sprite>("pictures/" + picture) });
        if (panel.Sprite!.Border != default) panel.Kind = ImageKind.Sliced;
        panel.Box.Place(anchor, position, size);
        return panel;
    }

    /// <summary>
    /// Small fingers that land between a button and the screen's upper left corner mean the button, too. It reaches far
    /// beyond the screen, as some shapes of window move the button inwards.
    /// </summary>
    public static void ReachIntoCorner(this Image button)
    {
        const float margin = 25, beyond = 400;
        var size = new Vector2(beyond + button.Box.SizeDelta.X / 2 + margin);
        var corner = new SceneObject("Corner", button.Transform).Add(new Image { Color = default });
        corner.Box.Place(new(0.5f), new Vector2(-1, 1) * (beyond - size.X / 2), size);
    }

    public static RichTextLabel Label(string name, Transform parent, float size, int color = 0x6b4226, float margin = 0)
    {
        var label = new SceneObject(name, parent).Add(new RichTextLabel
        {
            FontSize = size, SmallestSize = size / 2, Color = Color.Hex(color), Bold = true, TakesPointers = false,
        });
        label.Box.Fill(margin);
        return label;
    }
}
