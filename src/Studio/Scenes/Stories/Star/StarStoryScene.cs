using Lumetto.CodingTools;
using Zorbly.Stories;

namespace Studio.Stars;

/// <summary>The story of the little star: films, three things to do, a game with fireflies, and one thing to say.</summary>
sealed class StarStoryScene : StoryScene
{
    public const string Title = "小星星回家";

    /// <summary>What is seen over the star that sits before the film is so much nearer to the eye, in units of the film.</summary>
    static readonly Vector3 beforeTheStar = new(0, 0, -260);

    public override string Name => Title;
    protected override string Project => "LittleStar";

    protected override string[] GamePictures => ["SlotFirefly"];

    protected override InteractiveParameter[] Clips()
    {
        var answers = new FilmAnswers(this, Frame);
        answers.Add("video_2_idle.mp4",
            new("Finch", new(1365, 525), new(420, 660)),
            new("Tree", new(420, 720), new(440, 460)),
            new("Pond", new(495, 75), new(960, 150)));
        answers.Add("video_4_idle.mp4",
            new("Finch", new(1365, 690), new(460, 740)),
            new("Tree", new(150, 800), new(300, 560)),
            new("Pond", new(260, 40), new(520, 110)));
        foreach (string launch in (string[])["video_7_idle.mp4", "video_9_idle.mp4"])
            answers.Add(launch,
                new("Finch", new(550, 375), new(400, 600)),
                new("Rabbit", new(1385, 405), new(330, 660)),
                new("Tree", new(190, 600), new(340, 420)),
                new("Pond", new(240, 45), new(480, 110)));
        return
        [
            Film(), Wait(TapTheBush()), Film(), Wait(RubTheStar()), Film(then: FirefliesScene.Title),
            Film(), Wait(SeatTheStar()), Film(), Wait(CallOut()), Film(),
        ];
    }

    /// <summary>A lullaby until all hold their breath, a fanfare for the heart of stars, and the lullaby again for the night.</summary>
    protected override StoryBgmManager.BgmOption[] Music() =>
    [
        new() { Bgm = Sound("music/stars"), VideoIndex = 0, IsLoop = true, AppearDuration = 2, DisappearDuration = 1.2f, DisappearVideoIndex = 8 },
        new() { Bgm = Sound("music/fanfare"), VideoIndex = 9, Time = 6.3 },
        new()
        {
            Bgm = Sound("music/stars"), VideoIndex = 9, Time = 12.6, IsLoop = true,
            AppearDuration = 1.5f, DisappearDuration = 0.6f, DisappearVideoIndex = 99,
        },
    ];

    ClickInteractive TapTheBush()
    {
        var task = Task<ClickInteractive>("Bush", new(760, 420), new(860, 620));
        task.Add<Image>().Color = default;
        task.ClickEffect = Template("TapHint", hint => Hint(hint.Transform, new(70, -120), new(-20, 50), 0.4f), isRect: true);
        task.TipVoiceKey = "star_tap";
        task.ClickSound = Effect("pop");
        return task;
    }

    TouchInteractive RubTheStar()
    {
        var task = Task<TouchInteractive>("Rub", new(880, 300), new(1300, 1000));
        task.TipVoiceKey = "star_rub";
        task.Camera = Camera;
        task.Disctance = 300; // fingers that only tremble come so far, too
        task.Add(new BoxCollider { Size = new(1300, 1000, 20) });
        task.IsAreaLimit = true;
        task.Area = task.Object;
        task.FingerTip = new SceneObject("Hint", task.Transform);
        task.FingerTip.Transform.LocalPosition = beforeTheStar;
        Hint(task.FingerTip.Transform, new(-130, -130), new(260, 60), 0.55f);

        var foam = Content.AddEffect("Foam", task.Transform, "SmallBubble", new()
        {
            PlayOnStart = false, Rate = 36, Bursts = [new(0, 7)], Shape = ParticleShape.Ball, ShapeSize = new(0.35f), Life = new(0.6f, 1.3f),
            Speed = new(0.2f, 0.9f), Size = new(0.18f, 0.5f), Pull = new(0, 0.7f, 0), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.2f),
        });
        foam.Transform.LocalPosition = beforeTheStar;
        task.FollowEffect = foam.Object;
        var shine = EveningGarden.Glow(this, task.Transform, default, 900, Color.Hex(0xffe680, 0));
        task.Add(new RubbedShine { Rub = task, Shine = shine, Star = SitBeforeTheFilm() });
        return task;
    }

    /// <summary>The star that is rubbed is no film: it laughs, and its dust goes where the finger was.</summary>
    DustyStar SitBeforeTheFilm()
    {
        var (feet, unit) = RubFilm.StarPlaceOnFilm;
        var place = new SceneObject("Before the film", Frame);
        place.Add<WithFilm>().Film = "video_4_idle.mp4";
        ((RectTransform)place.Transform).Place(new(0.5f), feet - new Vector2(960, 540), default);
        var star = Put("LittleStar", place.Transform, default, unit, 180);
        var dusty = star.Add(new DustyStar { Body = star.Get<Animator>()!, Giggle = Sound("effects/bubbles"), Wiped = Sound("effects/star") });
        var body = star.Transform.Find("Root/Body")!;
        Speck[] dust =
        [
            new(0.3f, 0.26f, 0.2f), new(-0.36f, 0.12f, 0.17f), new(-0.3f, -0.38f, 0.19f),
            new(0.06f, 0.46f, 0.14f), new(0.36f, -0.36f, 0.17f), new(0.02f, -0.3f, 0.12f),
        ];
        foreach (var (x, y, size) in dust)
        {
            var spot = EveningGarden.Picture(this, "Glow", body, new(x, y + 0.56f, 0.42f), size * 4.6f);
            spot.Color = Color.Hex(0x8a6a4e);
            spot.SortingOrder = -1; // below the hand that shows how to rub
            dusty.Dust.Add(spot);
        }
        dusty.Sparks = FilmAnswers.Bits(this, place.Transform, "SmallStar", new(0, 0.6f, 0));
        return dusty;
    }

    DragInteractive SeatTheStar()
    {
        var task = Task<DragInteractive>("Seat", new(960, 540), new(1920, 1080));
        task.Camera = Camera;
        task.TipVoiceKey = "star_put";
        task.MoveSound = Effect("whoosh");
        task.ClickSound = Effect("pop");
        var place = new Vector2(750, -330);
        var tray = Picture("ButtonRound", task.Transform, new(0.5f), place, 380);
        tray.TakesPointers = false;
        task.Prop = Picture("LittleStar", task.Transform, new(0.5f), place, 300).Object;
        task.Hit = new SceneObject("Seat", task.Transform);
        // Nearly the whole picture, but for the tray: a child that lets go on the way has done it.
        ((RectTransform)task.Hit.Transform).Place(new(0.5f), new(-210, 0), default);
        // Behind all pictures, so that it keeps no finger from them, or from the way back.
        task.Hit.Add(new BoxCollider { Center = new(0, 0, 40), Size = new(1500, 1060, 40) });
        var hand = Hint(task.Transform, place + new Vector2(-40, -100), new(-680, 580), 1.4f);
        hand.GoesOneWay = true;
        task.Hint = hand.Object;
        return task;
    }

    StoryVoiceRecognizer CallOut()
    {
        var task = Task<StoryVoiceRecognizer>("Say", new(960, 540), new(1920, 1080));
        var microphone = Picture("Listening", task.Transform, new(0.5f, 0), new(0, 170), 300);
        microphone.Sprite = null; // the material shows it, and whether the child was understood
        task.Material = microphone.Material = Content.Get<Material>("materials/Listening");
        task.YellowTexture = Content.Get<Sprite>("pictures/Listening").Texture;
        task.RedTexture = Content.Get<Sprite>("pictures/Misheard").Texture;
        task.WrongSound = Effect("boing");
        microphone.TakesPointers = false;
        microphone.Add<HintFinger>().Way = new(0, 26);
        Picture("Microphone", microphone.Transform, new(0.5f), default, 230).TakesPointers = false;
        task.Microphone = microphone.Object;
        microphone.Object.Active = false;
        AskForMicrophone(task);
        task.Add(new SpokenLine { Chinese = Line("zh", "飞吧，小星星！"), English = Line("en", "Fly, little star!") });
        return task;

        SpokenLine.Version Line(string language, string text) =>
            new() { Text = text, Prompt = Sound($"stories/voice/{language}/star_fly"), Praise = Sound($"voice/{language}/praise_wow") };
    }

    /// <summary>For a device that doesn't let the app listen: one button leads to its settings, the other goes on without.</summary>
    void AskForMicrophone(StoryVoiceRecognizer task)
    {
        var tip = Picture("Panel", task.Transform, new(0.5f), default, 460);
        tip.Kind = ImageKind.Sliced;
        tip.Box.SizeDelta = new(760, 460);
        Picture("Microphone", tip.Transform, new(0.5f), new(0, 95), 200).TakesPointers = false;
        task.SetButtonTrigger = Picture("Ok", tip.Transform, new(0.5f), new(-150, -110), 170).Object;
        task.CloseButtonTrigger = Picture("Play", tip.Transform, new(0.5f), new(150, -110), 170).Object;
        task.PermissionOpenTip = tip.Object;
        tip.Object.Active = false;
    }

    static InteractiveParameter Film(string then = "") => new() { IsIdle = false, BigInteractiveName = then };
    static InteractiveParameter Wait(LittleInteractivBase task) => new() { LittleInteractive = task.Object };
}
