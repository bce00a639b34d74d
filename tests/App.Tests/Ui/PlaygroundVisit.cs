/*
 * Plays the gallery's playground scene in a hidden window as a finger would, and throws at the
 * first thing that doesn't answer. Run opens the window, loads the scene and takes the steps in a
 * fixed order, because later steps rely on what earlier ones left: the finch must be tickled
 * before the circle brings the rabbit. The steps find things by name, touch them, let time pass,
 * then check or take a picture. Between pictures the land is hidden, so a step that touches the
 * land must show it first.
 */
using Gallery;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.Lib;

namespace App.Tests.Ui;

/// <summary>One visit to the playground, in a window of its own. Anything that doesn't answer as it should ends it with an error.</summary>
static class PlaygroundVisit
{
    /// <summary>
    /// Run sets it before the first TakePicture reads it.
    /// </summary>
    static string folder = "";

    public static void Run(int width, int height, string pictures)
    {
        folder = pictures;
        Log.ToConsole = false;
        // The test that starts this process expects an empty error stream, so a single line logged
        // as an error fails the visit.
        Log.Written += static line => { if (line.Level >= LogLevel.Error) Console.Error.WriteLine(line.Text); };
        Window.Open("Playground", width, height, hidden: true);
        var scene = GalleryScene.All.Single(static scene => scene.Name == "Playground");
        Scenes.Build.Add(SceneSource.InCode(scene.Name, scene.Build));
        Scenes.Load(0);
        Play.Frames();
        ShowLand(false);
        Play.Seconds(1.5f);
        TakePicture("start");

        FillTheShelf();
        TickleAndMove();
        AskAndTell();
        OpenWindows();
        CloseTheCircle();
        MeasurePaint();
        TouchVisit.Run(folder);
        Window.Close();
    }

    static void FillTheShelf()
    {
        Vector2 shelf = PlaceOf("Shelf"), home = PlaceOf("SmallHeart");
        // The heart is let go away from the shelf and must come home by itself. Its home was
        // measured before the drag, to compare with afterwards.
        Fingers.Drag(home, PlaceOf("SmallHeart") + new Vector2(250, 60));
        Play.Seconds(0.3f);
        TakePicture("arc");
        Play.Until(() => Vector2.Distance(PlaceOf("SmallHeart"), home) < 1, "the heart is back where it was");

        foreach (string thing in (string[])["SmallStar", "SmallHeart", "SmallBubble"])
        {
            Fingers.Drag(PlaceOf(thing), shelf);
            Play.Seconds(0.6f);
        }
        Play.Seconds(0.6f);
        TakePicture("shelf");
        Tap("Done");
        Play.Until(() => SceneObject.Find("Done") == null && Vector2.Distance(PlaceOf("SmallHeart"), home) < 1, "the shelf is empty again");
    }

    static void TickleAndMove()
    {
        var finch = SceneObject.Find("Land/Finch")!;
        // The finch stands in the world, not on the canvas, so a point one unit above its position
        // is projected to the screen before a finger can aim at it.
        var face = Camera.Main!.WorldToScreen(finch.Transform.Position + Vector3.UnitY).AsVector2();
        ShowLand(true); // what a camera doesn't show can't be touched
        Fingers.Tap(face.X, face.Y);
        Play.Seconds(0.5f);
        TakePicture("hearts");
        Assert.Equal("happy", finch.Get<Animator>()!.PlayingClips()[0].Clip.Name);
        Tap("Drawer");
        Play.Seconds(0.9f);
        Tap("Left");
        Play.Seconds(0.8f);
        TakePicture("drawer");
        Assert.Equal(-2, finch.Transform.Position.X, 2);
        Tap("Middle");
        Play.Until(() => finch.Get<Animator>()!.PlayingClips()[0].Clip.Name == "idle", "the finch has calmed down");
        Assert.Empty(finch.Get<Animator>()!.Controller!.Clips.SelectMany(static clip => clip.Events));
    }

    static void AskAndTell()
    {
        Tap("Ask");
        Play.Seconds(0.5f);
        TakePicture("dialog");
        Tap("Confirm");
        Play.Seconds(1.5f);
        Assert.NotNull(SceneObject.Find("Stars"));
        Tap("Toast");
        Play.Seconds(0.6f);
        TakePicture("toast");
        Play.Until(static () => SceneObject.Find("Toast提示") == null, "the toast is gone", seconds: 3);
    }

    static void OpenWindows()
    {
        Tap("Windows");
        Play.Seconds(0.8f);
        Tap("More");
        Play.Seconds(0.8f);
        TakePicture("windows");
        // Two windows are open and an Escape closes one of them, so 1 is left and then 0.
        foreach (int left in (int[])[1, 0])
        {
            Fingers.Press(Key.Escape);
            Play.Seconds(0.4f);
            Assert.Equal(left, WindowSystem.Ins.WindowStack.Count);
        }
        Assert.Null(SceneObject.Find("First"));
    }

    /// <summary>The left three quarters are painted, and a mask has only the right half.</summary>
    static void MeasurePaint()
    {
        var painter = NoAlphaCoverPaintManager.Instance;
        var mask = new Texture2D(2, 1, [default, new(255, 255, 255, 255)]) { Filter = TextureFilter.Point };
        painter.Init("", mask, mask, mask, 1, Camera.Main, 64);
        painter.AreaPaint(Vector2.Zero, new(0.75f, 1), recordProgress: true);
        Assert.Equal(0.75f, painter.GetProgress(0.5f), 0.02f);
        Play.Seconds(0.3f); // it measures only now and then
        // Painted is 0 to 0.75 and the mask covers 0.5 to 1. They share 0.25, counted against the
        // whole width and not against the mask's half.
        Assert.Equal(0.25f, painter.GetProgress(0, 0, 1, 1, mask, 0.5f), 0.02f);
        painter.Destroy();
    }

    static void CloseTheCircle()
    {
        Tap("Circle");
        Play.Until(SceneTrans.IsRuning, "the circle begins to close");
        Play.Seconds(0.25f);
        TakePicture("circle");
        // The rabbit has to appear while the change is still running; only afterwards may the
        // circle be found open.
        Play.Until(static () => SceneObject.Find("Land/Rabbit") != null, "another animal stands behind the closed circle");
        Play.Seconds(0.3f);
        TakePicture("opening");
        Play.Until(static () => !SceneTrans.IsRuning(), "the circle is open");
        Play.Seconds(0.2f);
        TakePicture("rabbit");
    }

    /// <summary>
    /// The position is used as a screen point as it is, which fits widgets but not things on the
    /// land.
    /// </summary>
    static Vector2 PlaceOf(string name) => SceneObject.Find(name) is { } thing ? thing.Transform.Position.AsVector2() : throw new InvalidOperationException($"{name} can't be seen");

    static void Tap(string name)
    {
        var place = PlaceOf(name);
        Fingers.Tap(place.X, place.Y);
    }

    /// <summary>
    /// A frame has to pass between showing the land and capturing, or the picture would lack it.
    /// The land is hidden afterwards, even if the caller had shown it.
    /// </summary>
    static void TakePicture(string name)
    {
        ShowLand(true);
        Play.Frames();
        File.WriteAllBytes(Path.Combine(folder, name + ".png"), Screen.Capture()!.ToPng());
        ShowLand(false);
    }

    /// <summary>Without a graphics card the land takes most of the time, and only pictures need it.</summary>
    static void ShowLand(bool isSeen) => Camera.Main!.CullingMask = isSeen ? Layers.Everything : 0;
}
