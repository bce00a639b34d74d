namespace Engine;

/// <summary>
/// The game's sound as a whole.
/// <para>
/// One rule ties sound to the game's clock: <b>sound moves between frames</b>. All that a frame asks for begins on one
/// sample when the frame ends; then positions are read back, and stand still during the next frame. With a device they
/// say what it has fetched by then. Without one, the mixer moves on by the frame's real time, so that sounds last as
/// long, and end in the same frames on every run.
/// </para>
/// </summary>
public static class Audio
{
    const float Patience = 2;        // seconds of silence after which a device is taken for gone
    const float TimeBetweenLooks = 5;  // seconds, for signs of another one
    const float LongestWait = 600;     // seconds until a search without a new sign: each one leaves memory and a handle behind in the system's library

    static readonly float[] block = new float[2 * 1024];
    static readonly List<Voice> shots = [];
    static AudioDevice? device;
    static double owed;
    static long lastPlayed;
    static float stalled, sinceLook, sinceTry, untilTry;
    static bool isLost;
    static string? knownSigns;
    static Task<bool>? search;

    static Audio()
    {
        Game.During(FramePhase.Sound, EndFrame);
        Game.PauseChanged += Hold;
    }

    public static Mixer Mixer { get; } = new();

    /// <summary>Above all sources, 0 to 1.</summary>
    public static float Volume { get => Mixer.Volume; set => Mixer.Volume = Math.Clamp(value, 0, 1); }

    /// <summary>Silences everything; all sources go on and keep their volumes.</summary>
    public static bool Mute { get => Mixer.Mute; set => Mixer.Mute = value; }

    /// <summary>
    /// Silences all sources, films and clips that there are, or ends that. They go on and keep their volumes. Sources and films
    /// that are made meanwhile can be heard, and so can clips that <see cref="Play"/> begins.
    /// </summary>
    public static void SilencePresent(bool silent) => Mixer.SilenceVoices(silent);

    /// <summary>Holds all sounds where they are. They still count as playing.</summary>
    public static bool Paused { get; set { field = value; Mixer.Paused = value || Game.IsPaused; } }

    /// <summary>Seconds of sound since the start, for starts at a set time. It stands still while paused.</summary>
    public static double Time => (double)Mixer.Time / Mixer.Rate;

    /// <summary>The loudspeaker went away, and sound now moves by the game's clock; or there is one again. What played goes on.</summary>
    public static event Action? DeviceChanged;

    /// <summary>Gets the samples of each frame, left and right in turn, as long as no device is open.</summary>
    public static event Action<ReadOnlySpan<float>>? Rendered;

    /// <summary>Plays a clip once, on no object and at no place.</summary>
    public static void Play(AudioClip? clip, float volume = 1)
    {
        if (clip == null) return;
        var voice = shots.Find(shot => !shot.IsPlaying && !shot.IsSilent);
        if (voice is null) shots.Add(voice = new Voice(Mixer));
        voice.Clip = clip;
        voice.Gains = (volume, volume);
        voice.Play();
    }

    /// <summary>Opens the loudspeaker. A machine without one gets a line in the log, and a game that works.</summary>
    public static void Open()
    {
        if (device is null && AudioDevice.Find()) device = AudioDevice.Start(Mixer);
        if (device is not null) return;
        isLost = true;
        Log.Warning("No sound device was found: the game goes on in silence until there is one.");
    }

    public static void Close()
    {
        isLost = false;
        device?.Close();
        device = null;
    }

    /// <summary>A paused game runs no frames, but its loudspeaker would play on.</summary>
    static void Hold()
    {
        Mixer.Paused = Paused || Game.IsPaused;
        Mixer.Commit();
    }

    static void EndFrame()
    {
        float seconds = Engine.Time.RealDelta;
        Mixer.Commit();
        if (isLost) LookForAnother(seconds);
        if (device is null) MoveByClock(seconds);
        else WatchDevice(device, seconds);
        Mixer.ReadBack();
    }

    static void MoveByClock(float seconds)
    {
        owed += (double)seconds * Mixer.Rate;
        // A frame of 1/60 s as a float isn't exactly 800 samples.
        int frames = (int)(owed + 0.01);
        owed -= frames;
        if (Rendered is null)
        {
            Mixer.Skip(frames);
            return;
        }
        for (; frames > 0; frames -= block.Length / 2)
        {
            var part = block.AsSpan(0, Math.Min(block.Length, frames * 2));
            Mixer.Render(part);
            Rendered(part);
        }
    }

    static void WatchDevice(AudioDevice device, float seconds)
    {
        long played = device.Played;
        stalled = played == lastPlayed ? stalled + seconds : 0;
        lastPlayed = played;
        if (stalled < Patience) return;
        Close();
        isLost = true;
        sinceTry = untilTry = stalled = 0;
        Log.Warning("The sound device is gone: the game goes on in silence.");
        DeviceChanged?.Invoke();
    }

    /// <summary>Headphones are plugged in, a machine wakes up.</summary>
    static void LookForAnother(float seconds)
    {
        sinceTry += seconds;
        sinceLook += seconds;
        if (search is null && sinceLook >= TimeBetweenLooks)
        {
            sinceLook = 0;
            string signs = AudioDevice.Signs();
            if (signs != knownSigns) (knownSigns, untilTry) = (signs, 0);
            if (sinceTry >= untilTry) search = Task.Run(AudioDevice.Find);
        }
        if (search is not { IsCompleted: true }) return;
        bool isFound = search.Result;
        search = null;
        sinceTry = 0;
        untilTry = Math.Clamp(untilTry * 2, TimeBetweenLooks, LongestWait);
        if (!isFound) return;
        isLost = false;
        device = AudioDevice.Start(Mixer);
        Log.Info("There is a sound device now.");
        DeviceChanged?.Invoke();
    }
}
