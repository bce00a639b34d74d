/*
 * Checks small helpers for texts, translation, animation, scrolling, touch, contacts and guides.
 * The tests stand apart from each other: a test builds its own few objects, lets game time pass
 * with Play and compares the outcome. Components that read their settings when they start are
 * added to an inactive object, set up and only then activated. Two tests share List, which builds
 * a scroller, and the tests for Arabic install the nested localization as the current language.
 */
using EditorTool;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Zorbly;
using GuideMask = Lumetto.CodingTools.GuideMask;

namespace App.Tests.Ui;

public class SmallPartsTests
{
    [GameFact]
    public void TextsThatAreTooLongEndWithDots()
    {
        var label = new SceneObject("Canvas").Add<Canvas>().Transform;
        var text = new SceneObject("Label", label).Add<RichTextLabel>();
        text.Box.SizeDelta = new(300, 100);
        text.FontSize = 30;
        const string Star = "The little star goes home tonight and comes again to the pond";
        // The method returns the text as it was cut to fit, the same that the label then shows.
        string cut = text.SetTextWithEllipsis(Star, onlyoneline: false);
        Assert.Equal((2, true, cut), (text.LineCount, cut.EndsWith("...", StringComparison.Ordinal), text.Text));

        // One line stays one, and its label takes no more room.
        string[] shown = [.. new[] { "A star", "one\ntwo\nthree", Star }.Select(line => text.SetTextWithEllipsis(line))];
        // In one-line mode the spaces become no-break spaces, so the line can't wrap, and what
        // follows the first line break gives way to dots.
        Assert.Equal(["A\u00a0star", "one..."], shown[..2]);
        Assert.StartsWith("The\u00a0little\u00a0star", shown[2]);
        // The box was 100 high for two lines and has shrunk to 60, while its width stays 300.
        Assert.Equal((1, new(300, 60)), (text.LineCount, text.Box.Size));
        // The cut line has to use most of the 300 units without passing them by more than
        // rounding.
        Assert.InRange(text.PreferredWidth, 250, 301);
    }

    /// <summary>
    /// German has no column in the table, so the Chinese key itself comes back, as it does for a
    /// text that isn't in the table.
    /// </summary>
    [GameTheory]
    [InlineData("en", "Fishing"), InlineData("zh", "钓鱼"), InlineData("ar", "صيد السمك"), InlineData("de", "钓鱼")]
    public void LabelsSpeakTheLanguageOrKeepTheirKey(string language, string expected)
    {
        GlobalAssetLoading.languageInfos.Add(new LanguageInfos { Chinese = "钓鱼", OtherLanguage = ["Fishing", "釣魚", "つり", "낚시", "صيد السمك"] });
        new SceneObject("Labels").Add<GlobalAssetLoading>()._test = language;
        Assert.Equal((expected, "没有"), (GlobalAssetLoading.GetChangeTextLabel("钓鱼"), GlobalAssetLoading.GetChangeTextLabel("没有")));
        Assert.Equal("nowhere", InternationalConfiguration.GetText("nowhere"));
    }

    [GameFact]
    public void LabelsAreTranslatedOnceWhenTheyAreShown()
    {
        GlobalAssetLoading.languageInfos.Add(new LanguageInfos { Chinese = "钓鱼", OtherLanguage = ["Fishing", "釣魚", "つり", "낚시", "صيد السمك"] });
        Localizer.SetLocalier(new Arabic());
        var panel = new SceneObject("Panel", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        var label = new SceneObject("Label", panel.Transform).Add<RichTextLabel>();
        label.Text = "钓鱼";
        panel.Add(new TextLabelChange { isOnlyTextChange = true, text = label });
        var pictures = new SceneObject("Pictures", panel.Transform);
        foreach (string language in (string[])["en", "ar"]) new SceneObject(language, pictures.Transform) { Active = false };
        // No text is given here, so the component works on its children: the one named like the
        // current language is switched on and the other stays off.
        pictures.Add<TextLabelChange>();
        // Showing the panel twice must not spoil a label that was translated the first time.
        for (int showing = 0; showing < 2; showing++)
        {
            panel.Active = true;
            panel.Active = false;
        }
        Assert.Equal("صيد السمك", label.Text);
        Assert.Equal([false, true], pictures.Transform.Children.Select(static picture => picture.Object.Active));
        GlobalAssetLoading.ChangeTextLabel(label, "没有", isNeedEllipsis: false, onlyoneline: true);
        Assert.Equal("没有", label.Text);
    }

    /// <summary>From right to left, in as many lines as it needs; a word is never torn.</summary>
    [GameFact]
    public void ArabicLabelsKeepTheirWordsWhole()
    {
        Localizer.SetLocalier(new Arabic());
        var label = new SceneObject("Label", new SceneObject("Canvas").Add<Canvas>().Transform).Add<RichTextLabel>();
        label.Align = TextAlign.MiddleLeft;
        label.Box.Size = new(900, 50);
        var support = label.Object.Add<LumoArabianTextSupport>();
        support.text = "مرحبا بكم في عالمنا";
        // Setting the text also turns the alignment from left to right.
        Assert.Equal((TextAlign.MiddleRight, 1), (label.Align, label.LineCount));
        // Seven tenths of the width the text would like can't hold it in one line, so it breaks
        // between words into two.
        label.Box.Size = new(label.PreferredWidth * 0.7f, 50);
        Assert.Equal(2, label.LineCount);
        label.Box.Size = new(60, 50);
        support.text = "مستشفياتكم";
        // A single word wider than its box stays in one line, since there is no place to break it.
        Assert.Equal(1, label.LineCount);

        var later = new SceneObject("Later", label.Transform.Parent) { Active = false };
        // The text is set before the component has started and must still reach the label on
        // activation.
        later.Add<LumoArabianTextSupport>().text = "صيد السمك";
        later.Active = true;
        Assert.Equal("صيد السمك", later.Get<RichTextLabel>()!.Text);

        support.text = "سلام 12";
        Assert.Equal("12 \uFEE1\uFEFC\uFEB3", support.text); // as it is seen: sin, lam with alef, mim
        // Takes the text in the order it is seen and gives the label the order it is read, with
        // plain letters again.
        InternationalTool.ArabicMultiLine(label, support.text);
        Assert.Equal("سلام 12", label.Text);
        support.autoTextFix = false;
        // The letters are typed backwards here while the digits keep their order. Without the
        // automatic fix the component takes this for the seen order and turns it round.
        support.text = "12 مالس";
        Assert.Equal("سلام 12", label.Text);
    }

    /// <summary>
    /// Makes "ar" the current language whatever the machine is set to.
    /// </summary>
    sealed class Arabic : ILocalization
    {
        public string GetLanguageString() => "ar";
        public bool IsLanguageSupported(string language) => true;
    }

    [GameFact]
    public void PicturesPlayAsOftenAsTheyShall()
    {
        var player = new SceneObject("Canvas").Add<Canvas>().Transform;
        var shown = new SceneObject("Film", player) { Active = false };
        var image = shown.Add<Image>();
        var film = shown.Add<ImageAnimation>();
        film.frames = [.. Enumerable.Range(0, 4).Select(static _ => new Sprite(new Texture2D(1, 1)))];
        // Four pictures played twice are eight steps. The third shows at 0.12 s, the film still
        // runs at 0.34 s and has ended by 0.44 s.
        film.loop = 2;
        int ended = 0;
        film.onFinished.Listen(() => ended++);
        shown.Active = true;
        Play.Seconds(0.12f);
        Assert.Same(film.frames[2], image.Sprite);
        Play.Seconds(0.22f);
        Assert.True(film.isPlaying);
        Play.Seconds(0.1f);
        // The end is told once, not once for each round, and the film rests on its first picture.
        Assert.Equal((1, false, film.frames[0]), (ended, film.isPlaying, image.Sprite));
    }

    [GameFact]
    public void FastTapsCountOnce()
    {
        var button = new SceneObject("Button", new SceneObject("Canvas").Add<Canvas>().Transform);
        button.Add<Image>();
        int clicks = 0;
        button.Add<AntiSpamClicker>().Click += (_, _) => clicks++;
        // The five touches wander by 0 to 40 units and come quickly after each other, so together
        // they count as one click. The tap a second later is the other.
        for (int i = 0; i < 5; i++) Fingers.Drag(new(960, 540), new(960 + 10 * i, 540)); // small fingers wander
        Play.Seconds(1);
        Fingers.Tap(960, 540);
        Assert.Equal(2, clicks);
    }

    [GameFact]
    public void ARowGoesToAndFroUntilAThingIsPressed()
    {
        var view = new SceneObject("View", new SceneObject("Canvas").Add<Canvas>().Transform);
        ((RectTransform)view.Transform).SizeDelta = new(300, 100);
        var scroll = view.Add<ScrollView>();
        scroll.MovesX = true;
        var row = new SceneObject("Row", view.Transform);
        row.Add<GridLayout>();
        for (int i = 0; i < 6; i++) new SceneObject("Thing", row.Transform).Add<Image>();
        row.Add<ItemRoll>().Init();
        row.Transform[0].Object.Add<ItemClickScale>();
        Play.Seconds(2);
        float there = scroll.Position.X;
        // Position runs from 0 to 1 along the row, so after two seconds it has clearly left the
        // start.
        Assert.InRange(there, 0.1f, 1);
        Play.Seconds(3);
        Play.Until(() => scroll.Position.X < 0.1f, "it comes back", 5);
        // The handler is called directly and has to manage without an event.
        row.Transform[0].Get<ItemClickScale>()!.OnPointerDown(null!);
        float held = scroll.Position.X;
        Play.Seconds(1);
        // Pressing a thing stops the row where it is and enlarges the thing by half.
        Assert.Equal((held, 1.5f), (scroll.Position.X, row.Transform[0].LocalScale.X));
    }

    [GameFact]
    public void ButtonsTakeAListByThirdsAndRound()
    {
        var list = List();
        list.ChangeLabelList(true, 0);
        var seen = new List<float>();
        foreach (var press in (Action[])[list.btnUpMethod, list.btnUpMethod, list.btnUpMethod, list.btnUpMethod, list.btnDownMethod, list.btnDownMethod])
        {
            press();
            seen.Add(MathF.Round(list.scrollbar!.Position.Y, 2));
        }
        // The stops are 0, 0.33, 0.66 and 1, the same in both directions. Up from 1 goes round to
        // 0, and down from 0 goes round to 1.
        Assert.Equal([0.33f, 0.66f, 1, 0, 1, 0.66f], seen);
    }

    /// <summary>In ten seconds, then from the top again. A tap marks one thing and holds the list for a second; a drag stops it.</summary>
    [GameFact]
    public void AListRunsDownByItself()
    {
        var list = List();
        list.ChangeLabelList(true, 1);
        var runner = list.Object.Add<X_TOOLS.Slider_Slider_Auto>();
        SceneObject[] things = [new("Star"), new("Moon")];
        foreach (var thing in things) new SceneObject("Mark", thing.Transform).Active = false;
        Play.Seconds(4);
        // A full run takes ten seconds, so four seconds bring it from 1 to 0.6.
        Assert.Equal(0.6f, Place(), 0.01f);

        runner.OnButtonClick(things[0]);
        Play.Seconds(0.8f);
        runner.OnButtonClick(things[1]);
        Play.Seconds(0.8f);
        // The second tap comes 0.8 s after the first and starts the second of holding anew, so 1.6
        // s after the first tap the list still hasn't moved.
        Assert.Equal(0.6f, Place(), 0.01f);
        // The mark moves on with the tap: the first shrinks to nothing and the second has its full
        // size.
        Assert.Equal((0, 1), (things[0].Transform[0].LocalScale.X, things[1].Transform[0].LocalScale.X));
        Play.Seconds(7.2f);
        // The hold lasts 0.2 s more, which leaves 7 s of running. Six of them go from 0.6 down to
        // 0, and the last one from 1 to 0.9.
        Assert.Equal(0.9f, Place(), 0.02f);

        var content = list.scrollbar!.Content!.Object;
        // The image gives the finger a surface to hit.
        content.Add<Image>();
        content.Add(new X_TOOLS.Slider_Check { SliderAuto = runner });
        Fingers.Drag(new(960, 500), new(960, 600));
        Play.Seconds(3);
        float left = Place();
        // Of 900 units 300 are seen and 600 can scroll, so a drag of 100 is about 0.17 and takes
        // the list from 0.9 to below 0.8.
        Assert.InRange(left, 0, 0.8f);
        Play.Seconds(1);
        Assert.Equal(left, Place(), 0.001f);

        float Place() => list.scrollbar!.Position.Y;
    }

    /// <summary>Three times as long as what is seen of it.</summary>
    static X_UI.UIScrollerBase List()
    {
        var view = new SceneObject("View", new SceneObject("Canvas").Add<Canvas>().Transform);
        ((RectTransform)view.Transform).SizeDelta = new(100, 300);
        var list = view.Add<X_UI.UIScrollerBase>();
        list.scrollbar = view.Add<ScrollView>();
        list.scrollbar.Content = (RectTransform)new SceneObject("Content", view.Transform).Transform;
        list.scrollbar.Content.SizeDelta = new(100, 900);
        return list;
    }

    [GameFact]
    public void AHintWaitsUntilAChildIsIdle()
    {
        var hint = new SceneObject("Hint");
        var reminder = new SceneObject("Reminder") { Active = false }.Add<Reminder>();
        reminder.targetObj = hint;
        reminder.InitDelay = 1;
        reminder.ActivateDelay = 2;
        reminder.Object.Active = true;
        reminder.StartReminder();
        // The hint is hidden as soon as the reminder starts. It shows after the first delay of 1
        // s, is hidden by Suppress and returns after the second delay of 2 s: still hidden at 1.9
        // s, there again at 2.1 s.
        var seen = new List<bool> { hint.Active };
        Play.Seconds(1.1f);
        seen.Add(hint.Active);
        reminder.Suppress();
        Play.Seconds(1.9f);
        seen.Add(hint.Active);
        Play.Seconds(0.2f);
        seen.Add(hint.Active);
        Assert.Equal([false, true, false, true], seen);
    }

    [GameFact]
    public void AHeadTurnsAsFarAsItsNeckLetsIt()
    {
        var head = new SceneObject("Head") { Active = false };
        var look = head.Add<SceneObjectLookAt>();
        look.target = new SceneObject("Fly").Transform;
        // The fly is almost 89 degrees to the side, far more than the 30 degrees the head may
        // turn.
        look.target.Position = new(5, 0, 0.1f);
        head.Active = true;
        Play.Seconds(1);
        Assert.Equal(30, head.Transform.Euler.Y, 0.5f);
        look.target.Position = new(0, 1, 10);
        Play.Seconds(1);
        // Now the fly is within reach, about 6 degrees up. A dot product above 0.999 means the
        // head points to it within 2.6 degrees.
        Assert.True(Vector3.Dot(head.Transform.Forward, Vector3.Normalize(look.target.Position)) > 0.999f);
    }

    enum Told { Score, Age }

    [GameFact]
    public void EventsReachAllInTheirOrder()
    {
        var centre = Lumetto.JypTools.NotificationManager<Told, int>.Instance;
        var heard = new List<string>();
        Action<Told, int> twice = (key, data) => heard.Add($"{key} {data}");
        centre.AddEventListener(Told.Score, (_, _) => heard.Add("first"));
        centre.AddEventListener(Told.Score, twice);
        // Registers the listener for Age and a second time for Score, so it hears "Score 3" twice.
        centre.AddEventListenerAll(twice);
        centre.DispatchEvent(Told.Score, 3);
        centre.DispatchEvent(Told.Age, 5);
        // Takes away both registrations for Score, the one made for all keys too, so only "first"
        // answers the last event.
        centre.RemoveEventListener(Told.Score, twice);
        centre.DispatchEvent(Told.Score, 4);
        Assert.Equal(["first", "Score 3", "Score 3", "Age 5", "first"], heard);
    }

    [GameFact]
    public void FlatAndSolidContactsAreHeardBesideEachOther()
    {
        _ = new SceneObject("Floor").Add<BoxCollider>();
        var ball = new SceneObject("Ball");
        ball.Transform.Position = new(0, 3, 0);
        ball.Add<BoxCollider>();
        ball.Add<Body>().Velocity = new(0, -3, 0);
        // A set, because the contacts may be told more than once; being sorted, it doesn't depend
        // on which kind comes first.
        var heard = new SortedSet<string>();
        ball.OnCollision2D(_ => heard.Add("flat"), null, null);
        ball.OnCollision(_ => heard.Add("solid"), null, null);
        Play.Seconds(1.5f);
        Assert.Equal(["flat", "solid"], heard);
        // The flat and the solid listeners are separate objects, so one kind doesn't replace the
        // other.
        Assert.NotSame(ball.OnTrigger2D(null, null, null), (object)ball.OnTrigger(null, null, null));
    }

    [GameFact]
    public void ACopyIsHeldWhereItWasPut()
    {
        var template = SceneObject.NewTemplate("Sign");
        template.Add<AnimationLock>().LockPosition = true;
        var sign = template.Copy().Transform;
        // The copy is moved before its first frame, and the lock must hold this place and not the
        // template's.
        sign.Position = Vector3.One;
        Play.Frames();
        sign.Position = Vector3.Zero;
        Play.Frames();
        Assert.Equal(Vector3.One, sign.Position);
    }

    /// <summary>On a canvas of 2160 by 1080 units: 216 and 108 are a tenth.</summary>
    [GameTheory]
    [InlineData(RectType.LeftBottom, 216, 108, 216, 108, 0.1f, 0.1f, 0.2f, 0.2f)]
    [InlineData(RectType.CenterMiddle, 216, 0, 216, 108, 0.6f, 0.5f, 0.7f, 0.6f)]
    [InlineData(RectType.StretchStretch, 216, 108, 432, 216, 0.1f, 0.2f, 0.8f, 0.9f)]
    [InlineData(RectType.RightTop, -216, -108, 216, 108, 0.9f, 0.9f, 1, 1)]
    [InlineData(RectType.RightTop, 216, 108, 216, 108, 0.1f, 0.1f, 0.2f, 0.2f)]
    public void AMaskLeavesTheMeantRectangleFree(RectType type, float x, float y, float width, float height, float left, float bottom, float right, float top)
    {
        // The canvas has to be 2160 by 1080 for the numbers above to be tenths. From the centre,
        // 216 to the right is 0.5 + 0.1 = 0.6. A stretched rectangle takes its four numbers as
        // margins from left, top, right and bottom: 0.1, 0.1, 0.2 and 0.2 leave 0.1 to 0.8 across
        // and 0.2 to 0.9 upwards. Positive offsets with RightTop give the same as LeftBottom.
        Screen.Resize(2160, 1080);
        var mask = new SceneObject("Mask", new SceneObject("Canvas").Add<Canvas>().Transform).Add<Image>().Add<RectMask>();
        mask.ShowMask(new MRect(x, y, width, height, type), Color.White);
        // The distance between the two vectors compares the four edges at once, in the order left,
        // bottom, right, top.
        Assert.Equal(0, Vector4.Distance(new(left, bottom, right, top), mask.image!.Material!.GetVector("_Rect")), 0.001f);
    }

    [GameFact]
    public void OneGuideLeadsToTheNext()
    {
        string heard = "";
        GuideMask.Ins.Focus(new(500, 500), () =>
        {
            heard += "first ";
            // A guide is begun inside the callback of the one before, while that one is just
            // finishing. The third starts only when the second has spread, so both ways of
            // following on are tried.
            GuideMask.Ins.Focus(new(900, 500), () => heard += "second ").OnSpreadComplete(() => GuideMask.Ins.Focus(new(700, 500), () => heard += "third"));
        });
        foreach (int x in (int[])[500, 900, 700])
        {
            // Gives the focus time to close in before the tap; a tap is meant for the guide that
            // is current by then.
            Play.Seconds(1);
            Fingers.Tap(x, 500);
        }
        Play.Seconds(1);
        // After the last guide the mask itself must be gone, or it would go on covering the
        // screen.
        Assert.Equal(("first second third", null), (heard, SceneObject.First<GuideMask>()));
    }

    [GameFact]
    public void AGuideFreesTheScreenWhateverItsCallbacksDo()
    {
        Action fail = static () => throw new InvalidOperationException("on purpose");
        // The callbacks for the tap, the focus and the spread throw, and none of them may keep the
        // mask from being removed.
        GuideMask.Ins.Focus(new(500, 500), fail).OnFocusComplete(fail).OnSpreadComplete(fail);
        Play.Seconds(1);
        Fingers.Tap(500, 500);
        Play.Seconds(1);
        Assert.Null(SceneObject.First<GuideMask>());
    }
}
