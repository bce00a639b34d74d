namespace Host.Screens;

/// <summary>The host's own screens, above everything that the app shows. Any thread may ask for one.</summary>
sealed class Stage(Words words, HostPause pause)
{
    const int AboveAll = 32_000;

    Canvas? canvas;
    Dialog? open;

    /// <summary>Seconds until a question has gone and the app can be heard again.</summary>
    const float closing = 0.3f;

    public Words Words => words;

    /// <summary>Lets the app ask aloud whether to leave, for those who can't read.</summary>
    public Action? Asking { get; set; }

    /// <summary>Lets the app say goodbye, and gives the seconds that this takes.</summary>
    public Func<float>? Farewell { get; set; }
    public Splash Splash => field ??= new(this);
    public ParentGate Gate => field ??= new(this);

    /// <summary>The question whether to leave is being shown.</summary>
    public bool IsAskingToLeave { get; private set; }

    /// <summary>Made when something is first shown.</summary>
    public RectTransform Floor
    {
        get
        {
            if (canvas != null) return (RectTransform)canvas.Transform;
            var thing = new SceneObject("Host");
            thing.Keep();
            canvas = thing.Add<Canvas>();
            canvas.SortingOrder = AboveAll;
            thing.Add<CanvasScaler>();
            thing.Add<WindowWatch>().HostPause = pause;
            return (RectTransform)canvas.Transform;
        }
    }

    public void ShowToast(string text, float seconds = 2) => OnMain(() => Toast.Show(Floor, text, seconds));

    /// <param name="title">Empty for none, like the texts of the buttons.</param>
    /// <param name="cancel">The second one, which the back key presses too.</param>
    /// <param name="answered">Gets the button's number, however the alert ends.</param>
    public void Alert(string title, string message, string ok, string cancel, Action<int> answered) => OnMain(() =>
    {
        int answer = cancel == "" ? 0 : 1;
        var dialog = Open(new(960, message == "" ? 440 : 600), () => answered(answer));
        if (title != "") dialog.Say(title, message == "" ? 85 : 170, 76);
        if (message != "") dialog.Say(message, title == "" ? 90 : 30, 50);
        float x = ok == "" || cancel == "" ? 0 : 200, y = 155 - dialog.Height / 2;
        if (ok != "") dialog.Add(ScreenParts.Yes, ok, new(x, y), () => { answer = 0; Close(); });
        if (cancel != "") dialog.Add(ScreenParts.No, cancel, new(-x, y), () => { answer = 1; Close(); });
    });

    /// <summary>The back key: closes what is open, else asks whether to leave.</summary>
    public void GoBack() => OnMain(() =>
    {
        if (open is null) AskToLeave();
        else Close();
    });

    public void AskToLeave() => OnMain(() =>
    {
        var dialog = Open(new(960, 760), () => IsAskingToLeave = false);
        IsAskingToLeave = true;
        dialog.CloseWhenAbandoned(Close);
        dialog.Say(words.LeaveTitle, 260, 80);
        Offer(-200, "Leave", ScreenParts.No, words.Leave, () => Gate.Show(passed => { if (passed) Leave(); }));
        Offer(200, "PlayOn", ScreenParts.Yes, words.Stay, Close);
        if (Asking is { } asking) pause.Then(asking); // the app's pause silences all that sounds by then

        void Offer(float x, string picture, string button, string text, Action pressed)
        {
            ScreenParts.Button(dialog.Panel, picture, "", new(x, 55), new(300), pressed);
            dialog.Add(button, text, new(x, -200), pressed);
        }
    });

    void Leave()
    {
        if (Farewell is not { } farewell)
        {
            Game.Quit();
            return;
        }
        IsAskingToLeave = true; // closing the window now ends the app at once
        Tweens.DelayedCall(closing, () => Tweens.DelayedCall(farewell(), Game.Quit).InHostTime()).InHostTime();
    }

    /// <summary>Opens a panel over the dimmed app, which pauses. There is one at a time: a newer one closes the older.</summary>
    internal Dialog Open(Vector2 size, Action closed)
    {
        Close();
        pause.IsCovered = true;
        return open = new(Floor, size, closed);
    }

    internal void Close()
    {
        if (open is not { } closing) return;
        open = null;
        pause.IsCovered = false;
        closing.Close();
    }

    internal static void OnMain(Action show)
    {
        if (MainThread.IsCurrent) show();
        else MainThread.Post(show);
    }
}
