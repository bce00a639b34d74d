/*
 * Builds the scene of a story told in films and leaves to subclasses what differs between stories:
 * the project's name, the clips, the pictures of the games and the music. Build makes the camera
 * and the canvas first, then the film's frame with the theatre around it and the buttons, and only
 * after that calls Clips, so that a subclass can hang its tasks into Frame with Task and Hint. The
 * finished clips go to the player, and their names to the statistics.
 */
using Lumetto.CodingTools;
using Lumetto.Zorbly.Mellowby;
using Zorbly.Stories;
using Zorbly.Street;

namespace Studio;

/// <summary>What every story needs around its films: the player, its buttons, and a frame for things to do.</summary>
abstract class StoryScene : SceneDesign
{
    /// <summary>Names the folder of films and the save file.</summary>
    protected abstract string Project { get; }

    /// <summary>Seen beside the film on screens of other shapes.</summary>
    protected virtual int Background => 0x2a2d78;

    /// <summary>As large as the film, with 1920 by 1080 units.</summary>
    protected RectTransform Frame { get; private set; } = null!;
    /// <summary>
    /// Null until Build has made it, like Frame; Clips and Music are called late enough to use
    /// both.
    /// </summary>
    protected Camera Camera { get; private set; } = null!;

    /// <summary>
    /// Called once, while the player is being set up. Its order counts: the statistics number the
    /// clips by their place in it.
    /// </summary>
    protected abstract InteractiveParameter[] Clips();

    /// <summary>For the progress bar, one for each game in the story's order.</summary>
    protected abstract string[] GamePictures { get; }
    protected abstract StoryBgmManager.BgmOption[] Music();

    /// <summary>
    /// An override has to call this before it touches Frame or Camera.
    /// </summary>
    protected override void Build()
    {
        var stage = Root("Stage");
        stage.Add<StoryStage>().Street = StreetScene.Title;
        // Name must be spelled exactly like a member of StoryType, or Parse throws and the scene
        // isn't built.
        stage.Add<StoryVisit>().Story = Enum.Parse<StoryType>(Name);
        stage.Add<UMEventVideoPhase>()._eventName = Name;
        Root("Events").Add<StoryVideoPlayerEvent>();
        var story = Root("Story");
        var pool = new SceneObject("VideoPlayer", story.Transform).Add<VideoPlayerManager>();
        // One camera serves three: the pool of players, the canvas below, and subclasses through
        // the property.
        Camera = pool.VideoPlayerCamera = new SceneObject("VideoPlayerCamera", pool.Transform).Add<Camera>();
        Camera.Object.Tag = Camera.MainTag;
        Camera.Background = Color.Hex(Background);
        Camera.FieldOfView = 40;

        var canvas = SceneObject.NewTemplate("Canvas", isRect: true);
        canvas.Transform.SetParent(story.Transform, keepWorldPlace: false);
        canvas.Add(new Canvas { Place = CanvasPlace.Camera, Camera = Camera, Distance = 10 });
        canvas.Add<CanvasScaler>();
        Frame = (RectTransform)new SceneObject("Film", canvas.Transform).Transform;
        Frame.Place(new(0.5f), default, new(1920, 1080));
        Frame.Add<FilmFrame>();
        AddTheatre();
        AddButtons(canvas);

        var player = story.Add(new StoryVideoPlayerManager
        {
            ProjectName = Project, InteractiveParameters = [.. Clips()],
            SubTitleInfo = new() { TextAssetName = ContentBuild.LinesSheet, contentColumnIndex = 1 },
        });
        Root("Music").Add<StoryBgmManager>().BgmOptions = [.. Music()];
        // Reads the names from the player's own list, so it has to follow the player's creation.
        AddStatistics(player.InteractiveParameters);
    }

    // ---- things to do ----

    /// <summary>A template of something to do, somewhere over the film.</summary>
    protected T Task<T>(string name, Vector2 place, Vector2 size) where T : LittleInteractivBase, new()
    {
        // Inactive, so that it stays out of sight until its moment in the film. The place is
        // counted from the film's lower left corner and turned into an offset from the middle:
        // (1200, 300) becomes (240, -240).
        var task = new SceneObject(name, Frame) { Active = false };
        ((RectTransform)task.Transform).Place(new(0.5f), place - new Vector2(960, 540), size);
        return task.Add<T>();
    }

    /// <summary>A hand that shows the gesture.</summary>
    protected HintFinger Hint(Transform parent, Vector2 place, Vector2 way, float seconds)
    {
        // Unlike a task's, this place is counted from the middle of the parent. The hand lets
        // touches through, or it would block the very thing that it points at.
        var hand = Picture("Hand", parent, new(0.5f), place, 190);
        hand.TakesPointers = false;
        var hint = hand.Add(new HintFinger { Way = way, Seconds = seconds });
        return hint;
    }

    void AddStatistics(List<InteractiveParameter> clips)
    {
        // Each clip gets an event, numbered from 1, whether or not it has a game. Clips with an
        // empty BigInteractiveName are left out of the list of games below.
        var events = Root("Statistics").Add(new StoryEventCollectManager
        {
            ID = "故事播放", Desc = Name, ClickID = "故事进度条", ClickDesc = Name,
            VideoEvents = [.. clips.Select((_, clip) => $"{Name}_片段{clip + 1}")],
        });
        // Both properties get the same collection, so whoever changes it through one changes it
        // for the other.
        events.BigInteractiveEvents = events.ClickBigInteractiveEvents =
        [
            .. from clip in clips
               where clip.BigInteractiveName.Length > 0
               select new StoryEventCollectManager.BigInteractiveEvent
               {
                   Name = clip.BigInteractiveName, Event = $"{Name}_{clip.BigInteractiveName}",
               },
        ];
    }

    /// <summary>
    /// The film plays in a theatre. Screens of its own shape show nothing of that, others have curtains at its sides, or over it
    /// and a stage below.
    /// </summary>
    void AddTheatre()
    {
        // Places are counted from the middle of the film, whose edges are at 960 and 540 either
        // way. A side curtain thus has its middle at (1920 + 420) / 2 = 1170 and covers 960 to
        // 1380, just outside the picture.
        const float width = 1920;
        const float height = 1080;
        const float depth = 420;   // of what can be seen beside the film
        const float hem = 16;
        const int gold = 0xffc850;
        foreach (int side in (int[])[-1, 1])
        {
            Piece("Curtain", new((width + depth) / 2 * side, 0), new(depth, height), 0xffffff, "Folds");
            // Made after its curtain, because it lies on the curtain's innermost 16 units.
            Piece("Hem", new((width + hem) / 2 * side, 0), new(hem, height), gold);
        }
        // Four pieces of 480 instead of one of 1920, so that the folds are about as wide as those
        // of the side curtains, which are 420.
        for (int i = 0; i < 4; i++) Piece("Valance", new((i - 1.5f) * width / 4, (height + depth) / 2), new(width / 4, depth), 0xffffff, "Folds");
        Piece("Hem", new(0, (height + hem) / 2), new(width, hem), gold);
        Piece("Stage", new(0, -(height + depth) / 2), new(width, depth), 0x9a5f58);
        // The gaps lie 26, 104 and 234 below the film and are 4, 5 and 6 thick: growing towards
        // the viewer, they make the boards seem to come nearer.
        for (int i = 1; i < 4; i++) Piece("Gap", new(0, -height / 2 - i * i * 26), new(width, 3 + i), 0x7d4850);
        Piece("Edge", new(0, -(height + hem) / 2), new(width, hem), gold);
        for (int i = -3; i <= 3; i++) Piece("Footlight", new(i * 270, -height / 2 - 78), new(76), 0xffffff, "SmallStar");

        // Without a picture the piece is a plain rectangle of its colour. None takes pointers, so
        // the scenery can't catch touches.
        void Piece(string name, Vector2 place, Vector2 size, int color, string? picture = null)
        {
            var piece = new SceneObject(name, Frame).Add(new Image { Color = Color.Hex(color), TakesPointers = false });
            if (picture != null) piece.Sprite = Content.Get<Sprite>("pictures/" + picture);
            piece.Box.Place(new(0.5f), place, size);
        }
    }

    // ---- buttons ----

    void AddButtons(SceneObject canvas)
    {
        const float size = 150;
        const float edge = 120;   // from the sides of the screen to a button's middle
        var ui = canvas.Add<StoryVideoPlayerUI>();
        var group = Layer("Buttons", canvas.Transform);
        // Pause, one way back and the progress bar are under this group and can be faded as one;
        // what is made with canvas.Transform below is independent of it.
        ui.CanvasGroup = group.Add<CanvasGroup>();
        ui.PauseButton = Button("Pause", group.Transform, new(1, 1), new(-edge, -edge));
        ui.BackButton2 = WayBack(group.Transform);
        AddProgress(group.Transform);
        ui.BackButton1 = WayBack(canvas.Transform);
        // It lies exactly over the way back in the group, so only one of them starts out active.
        ui.BackButton1.Active = false;
        ui.ReenterButton = Button("Play", canvas.Transform, new(0.5f), default, 260);
        ui.BackAndPlayContainer = Layer("Paused", canvas.Transform);
        ui.BackAndPlayContainer.Active = false;
        // Tints the whole screen behind the play button, which is made afterwards as a child of
        // the same layer.
        ui.BackAndPlayContainer.Add(new Image { Color = new(0.1f, 0.1f, 0.35f, 0.45f) });
        ui.PlayButton = Button("Play", ui.BackAndPlayContainer.Transform, new(0.5f), default, 320);

        SceneObject Button(string picture, Transform parent, Vector2 anchor, Vector2 place, float height = size) =>
            Picture(picture, parent, anchor, place, height).Object;

        SceneObject WayBack(Transform parent)
        {
            var back = Button("Back", parent, new(0, 1), new(edge, -edge));
            back.Get<Image>()!.ReachIntoCorner();
            return back;
        }
    }

    /// <summary>The way back to games that the child has reached.</summary>
    void AddProgress(Transform parent)
    {
        const float size = 170;
        const float step = 230;   // from one to the next
        var bar = new SceneObject("Progress", parent);
        ((RectTransform)bar.Transform).Place(new(0.5f, 0), new(0, 130), new(step * GamePictures.Length, size));
        bar.Add(new StoryProgressBar
        {
            InteractiveLightSprites = [.. GamePictures.Select(picture => Content.Get<Sprite>("pictures/" + picture))],
        });
        var row = new SceneObject("InteractiveNodes", bar.Transform).Transform;
        for (int i = 0; i < GamePictures.Length; i++)
        {
            // Centres the row for any number of games: four stand at -345, -115, 115 and 345.
            // Dividing by 2f matters, since whole numbers would shift an even row by half a step.
            var node = Picture("ButtonRound", row, new(0.5f), new((i - (GamePictures.Length - 1) / 2f) * step, 0), size);
            // Fully transparent, yet it stays an image that can be touched.
            node.Color = default; // takes the finger for all its looks
            var looks = node.Add(new StoryInteractiveNode
            {
                Grey = Look("Grey", 0.55f), Light = Look("Light", 1), Chosed = Layer("Chosed", node.Transform),
            });
            // Only the chosen and the light look get an icon; the grey one stays a bare button.
            // The icons have no sprite yet, as the sprites were given to the bar.
            Icon(Look("Scale", 1, looks.Chosed.Transform).Transform);
            Icon(looks.Light.Transform);

            SceneObject Look(string name, float light, Transform? inside = null)
            {
                var look = Picture("ButtonRound", inside ?? node.Transform, new(0.5f), default, size);
                look.Name = name;
                look.Color = new(light, light, light);
                look.TakesPointers = false;
                return look.Object;
            }
        }

        static void Icon(Transform look) => new SceneObject("Icon", look).Add<Image>().TakesPointers = false;
    }

    static SceneObject Layer(string name, Transform parent)
    {
        // The cast holds only for a parent inside the canvas, where new objects get a
        // RectTransform.
        var layer = new SceneObject(name, parent);
        ((RectTransform)layer.Transform).Fill();
        return layer;
    }
}
