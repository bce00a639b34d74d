namespace Host.Screens;

/// <summary>The first picture, until the app has one of its own.</summary>
sealed class Splash(Stage stage)
{
    const float FadeTime = 0.3f;

    CanvasGroup? cover;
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

    public void Hide() => Stage.OnMain(() =>
    {
        if (cover is not { } going) return;
        cover = null;
        going.TakesPointers = false;
        going.FadeTo(0, FadeTime).InRealTime().OnEnd(() => going.Object.Destroy());
    });

    void EndAfterFrame()
    {
        if (shownIn == 0 || Time.Frame < shownIn) return;
        if (Time.Frame == shownIn)
        {
            then!();
            return;
        }
        // Not before: the frame that built the scene took so long that nobody would see the splash fade.
        shownIn = 0;
        Hide();
    }

    void Build()
    {
        var sky = new SceneObject("Splash", stage.Floor).Add<Image>();
        sky.Color = new(0.47f, 0.8f, 0.98f); // the sky of every scene
        sky.Box.Fill();
        cover = sky.Add<CanvasGroup>();
        var title = new SceneObject("Title", sky.Transform).Add<Image>();
        title.Sprite = Looks.Picture("Title");
        title.KeepsShape = true;
        title.Box.Place(new(0.5f, 0.755f), new(0, 110), new(900, 230)); // where the first scene has it, too
        title.Enabled = title.Sprite != null;
    }
}
