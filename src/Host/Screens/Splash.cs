namespace Host.Screens;

/// <summary>The first picture, until the app has one of its own.</summary>
sealed class Splash(Stage stage)
{
    const float FadeTime = 0.3f;   // seconds
    const float HopTime = 0.25f;   // seconds

    Image? cover, title;
    Action? then;
    int shownIn;

    /// <param name="then">Runs when the app's first scene has drawn a frame behind it; then it goes.</param>
    public void Show(Action? then = null) => Stage.OnMain(() =>
    {
        if (cover == null) Build();
        if (then is null) return;
        if (this.then is null) Game.During(FramePhase.Present, EndAfterFrame);
        this.then = then;
        shownIn = Time.Frame;
    });

    /// <summary>The title hops out of the picture: at home it drops in again, in the same game time, and both look like one jump.</summary>
    public void Hide() => Stage.OnMain(() =>
    {
        Uncover();
        if (title is not { } going) return;
        title = null;
        going.Box.AnchorYTo(450, HopTime).OnEnd(() => going.Object.Destroy());
    });

    void Uncover()
    {
        if (cover is not { } going) return;
        cover = null;
        going.TakesPointers = false;
        going.FadeTo(0, FadeTime).InHostTime().OnEnd(() => going.Object.Destroy());
    }

    void EndAfterFrame()
    {
        if (shownIn == 0 || Time.Frame < shownIn) return;
        if (Time.Frame == shownIn)
        {
            then!();
            return;
        }
        // Not before: the frame that built the scene took so long that the splash would fade unseen.
        shownIn = 0;
        Uncover();
    }

    void Build()
    {
        cover = new SceneObject("Splash", stage.Floor).Add<Image>();
        cover.Color = new(0.47f, 0.8f, 0.98f); // the sky of every scene
        cover.Box.Fill();
        title?.Object.Destroy();
        title = new SceneObject("Title", stage.Floor).Add<Image>();
        title.TakesPointers = false;
        title.Sprite = ScreenParts.Picture("Title");
        title.KeepsShape = true;
        title.Box.Place(new(0.5f, 0.755f), new(0, 110), new(900, 230)); // where home has it, too
        title.Enabled = title.Sprite != null;
    }
}
