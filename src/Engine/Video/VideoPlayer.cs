namespace Engine;

/// <summary>
/// Plays a film into a texture, and before a camera's background if it has one. The film's sound runs through the mixer,
/// and its position is the clock that the pictures follow.
/// </summary>
/// <remarks>
/// Pictures are decoded only if there is a window, or once <see cref="Texture"/> is read.
/// </remarks>
public sealed class VideoPlayer : Component
{
    /// <summary>
    /// The game waits for films instead of leaving pictures out: for code that steps it by a clock of its own, and wants
    /// each run to be the same. Without a window it always does.
    /// </summary>
    public static bool AreWaitedFor { get => field || !Window.IsOpen; set; }

    /// <summary>False on machines that lack the tool which decodes films: there, none can be played.</summary>
    public static bool IsSupported => FilmTool.IsInstalled("ffmpeg");

    [Authored] string path = "";

    /// <summary>A file's path. Another one closes the film that is open.</summary>
    public string Path
    {
        get => path;
        set
        {
            if (path == value) return;
            path = value;
            Close();
        }
    }

    public bool Loop;
    public VideoFit Fit;

    [Authored] float volume = 1;
    [Authored] Camera? camera;

    /// <summary>Seconds after which a film that isn't open never will be.</summary>
    const float Patience = 10;

    readonly Voice voice = new(Audio.Mixer);
    Task<Film>? opening;
    Film? film;
    Texture2D? texture;
    long shown = -1, passes;   // the picture in the texture, counted on through all passes of the loop
    double last;               // position of the voice in the frame before
    float patience;
    bool wantsPlay, isNew, runs, hasEnded, shows;

    /// <summary>It is open and can start without further loading.</summary>
    public event Action<VideoPlayer>? Prepared;

    /// <summary>Its first picture after a call to play is there.</summary>
    public event Action<VideoPlayer>? Started;

    /// <summary>It came to its end, or began anew.</summary>
    public event Action<VideoPlayer>? LoopPointReached;

    /// <summary>It can't be read; the log says why.</summary>
    public event Action<VideoPlayer>? Failed;

    public bool IsPrepared => film is not null;
    public bool IsPlaying => voice.IsPlaying || wantsPlay;
    public bool HasFailed { get; private set; }

    /// <summary>Pictures, frames a second and seconds; 0 before it is prepared.</summary>
    public int FrameCount => film?.Facts.Frames ?? 0;
    public float FrameRate => (float)(film?.Facts.Rate ?? 0);
    public float Length => (float)(film?.Facts.Length ?? 0);

    public float Volume { get => volume; set { volume = Math.Clamp(value, 0, 1); voice.Gains = (volume, volume); } }

    /// <summary>Seconds into the film. At the end of a film without a loop it stays at its length.</summary>
    public float Position
    {
        get => film is null ? 0 : hasEnded ? Length : (float)(voice.Position / film.Sound.Rate);
        set { if (film is not null) Frame = (int)MathF.Round(value * FrameRate); }
    }

    /// <summary>The picture that belongs to <see cref="Position"/>, from 0 on. The last one stays after the end.</summary>
    public int Frame
    {
        get => film is null ? 0 : FrameAt(Position);
        set
        {
            if (film is null) return;
            int frame = Math.Clamp(value, 0, FrameCount - 1);
            voice.Position = last = frame / film.Facts.Rate * film.Sound.Rate;
            hasEnded = false;
            if (shows) film.ShowFrom(frame, Loop);
            (shown, passes) = (-1, 0);
        }
    }

    /// <summary>Shows the film behind everything that this camera sees.</summary>
    public Camera? Camera
    {
        get => camera;
        set
        {
            if (camera != null && ReferenceEquals(camera.Backdrop, this)) camera.Backdrop = null;
            camera = value;
            if (camera != null) camera.Backdrop = this;
        }
    }

    /// <summary>What it shows; null until it is prepared.</summary>
    public Texture? Texture
    {
        get
        {
            if (film is not null && !shows) Show(film);
            return texture;
        }
    }

    /// <summary>Opens the film in the background, so that it can start at once later on.</summary>
    public void Prepare()
    {
        if (film is not null || opening is not null || HasFailed) return;
        string path = Path;
        bool shows = Window.IsOpen, loops = Loop;
        patience = Patience;
        opening = Task.Run(() => new Film(path, shows, loops));
    }

    /// <summary>Plays from where it was paused or put, or from the beginning; as soon as it is prepared.</summary>
    public void Play()
    {
        if (!IsActiveAndEnabled || HasFailed) return;
        Prepare();
        if (voice.IsPlaying) return;
        if (hasEnded) Frame = 0;
        wantsPlay = isNew = true;
        if (film is not null) Begin();
    }

    public void Pause()
    {
        wantsPlay = runs = false;
        voice.Pause();
    }

    /// <summary>Pauses at the beginning.</summary>
    public void Stop()
    {
        wantsPlay = runs = false;
        voice.Stop();
        Frame = 0;
    }

    protected override void OnEnabled() => Camera = camera;

    protected override void OnDisabled() => Pause();

    protected override void OnFrame()
    {
        if (opening is not null && (opening.IsCompleted || AreWaitedFor || (patience -= Time.RealDelta) < 0)) Open(opening);
        if (film is null) return;
        if (runs) Follow();
        if (shows) Refresh(film);
        if (isNew && voice.IsPlaying && (shown >= 0 || !shows))
        {
            isNew = false;
            Started.Tell(this);
        }
    }

    protected override void OnDestroyed()
    {
        Camera = null;
        Close();
    }

    void Close()
    {
        voice.Stop();
        Forget(opening);
        film?.Dispose();
        texture?.Unload();
        opening = null;
        film = null;
        texture = null;
        shown = -1;
        passes = 0;
        last = 0;
        wantsPlay = runs = hasEnded = shows = HasFailed = false;
    }

    void Open(Task<Film> opening)
    {
        try
        {
            if (!opening.IsCompleted && (patience < 0 || !opening.Wait(TimeSpan.FromSeconds(Patience)))) throw new TimeoutException("it doesn't open");
            film = opening.GetAwaiter().GetResult();
        }
        catch (Exception error)
        {
            Forget(opening);
            Log.Error($"The film {Path} can't be played: {error.GetBaseException().Message}");
            (HasFailed, wantsPlay) = (true, false);
        }
        this.opening = null;
        if (film is null)
        {
            Failed.Tell(this);
            return;
        }
        voice.Clip = film.Sound;
        if (Window.IsOpen) Show(film);
        Prepared.Tell(this);
        if (wantsPlay) Begin();
    }

    /// <summary>It was called off, but it may still open.</summary>
    static void Forget(Task<Film>? opening) =>
        opening?.ContinueWith(static opened => { if (opened.IsCompletedSuccessfully) opened.Result.Dispose(); }, TaskScheduler.Default);

    void Show(Film film)
    {
        shows = true;
        texture = new(film.Facts.Width, film.Facts.Height) { IsPremultiplied = true };
        film.ShowFrom(Frame, Loop);
        Refresh(film);
    }

    void Begin()
    {
        wantsPlay = false;
        voice.Loop = Loop;
        voice.Gains = (volume, volume);
        voice.Play();
        runs = true;
    }

    /// <summary>Notices ends and new passes of the loop.</summary>
    void Follow()
    {
        bool isOver = !voice.IsPlaying, isAnew = voice.Position < last;
        last = voice.Position;
        if (!isOver && !isAnew) return;
        if (isOver) (runs, hasEnded) = (false, true);
        else passes++;
        LoopPointReached.Tell(this);
    }

    void Refresh(Film film)
    {
        long wanted = passes * FrameCount + Frame;
        if (wanted <= shown || film.Take(wanted, texture!.Pixels, waits: AreWaitedFor) is not { } taken) return;
        shown = taken;
        texture.MarkChanged();
    }

    int FrameAt(float position) => Math.Min(FrameCount - 1, (int)(position * FrameRate + 0.01f));

    /// <summary>Draws it behind everything else in a camera's view.</summary>
    internal void DrawBehind(QuadBatch batch, float viewShape)
    {
        if (shown < 0) return;
        float width = (float)texture!.Width / texture.Height / viewShape, height = 1;
        if (Fit == VideoFit.Width) (width, height) = (1, height / width);
        float left = (1 - width) / 2, right = left + width, bottom = (1 - height) / 2, top = bottom + height;
        batch.Quad(texture, new(left, bottom, 0), new(left, top, 0), new(right, top, 0), new(right, bottom, 0), new(0, 0, 1, 1), Color.White);
    }
}
