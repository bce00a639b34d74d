namespace Engine;

/// <summary>
/// One sound as the game sees it. What the game asks of its voices within a frame reaches the mixer together when the
/// frame ends, so voices started in one frame stay together to the sample; positions are read back at the same moment.
/// </summary>
public sealed class Voice(Mixer mixer)
{
    /// <summary>Seconds. No effect lasts as long as any piece of music.</summary>
    const float LongestEffect = 10;

    int number = mixer.NumberVoice();
    Playhead head;
    short[] samples = [];
    AudioClip? clip;
    double position;
    long delay;
    bool startsAtTime, starts, seeks;

    /// <summary>Another voice for what this one belongs to: they are silenced together.</summary>
    public Voice Another() => new(mixer) { number = number };

    /// <summary>Setting another clip stops the current sound.</summary>
    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (ReferenceEquals(clip, value)) return;
            Stop();
            clip = value;
        }
    }

    /// <summary>1 as recorded, 2 an octave higher; 0 holds the sound, which still counts as playing.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }

    /// <summary>Gains of the two speakers.</summary>
    public (float Left, float Right) Gains { get; set; } = (1, 1);

    /// <summary>True from the call to play until the end, also while it waits for a delayed start.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }

    /// <summary>In frames of the clip. Only a sound that is over or never began reads 0 while it doesn't play.</summary>
    public double Position
    {
        get => IsPaused ? Math.Max(position, 1) : position;
        set
        {
            if (clip == null || !double.IsFinite(value)) return;
            position = Math.Clamp(value, 0, clip.Frames);
            seeks = true;
        }
    }

    /// <summary>
    /// Starts, after a delay in frames of output. A paused voice goes on, one whose position was just set starts there,
    /// any other from the beginning.
    /// </summary>
    public void Play(long delay = 0) => Start(Math.Max(0, delay), atTime: false);

    /// <summary>Starts when the mixer's <see cref="Mixer.Time"/> is reached; at once if that is over.</summary>
    public void PlayAt(long time) => Start(time, atTime: true);

    void Start(long when, bool atTime)
    {
        if (clip == null) return;
        if (IsPlaying && !seeks) position = 0;
        if (IsOver) samples = clip.Join();
        delay = when;
        startsAtTime = atTime;
        starts = true;
        IsPlaying = true;
        IsPaused = false;
        mixer.Join(this);
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        IsPaused = true;
    }

    public void Unpause()
    {
        if (!IsPaused) return;
        IsPlaying = true;
        IsPaused = false;
    }

    public void Stop()
    {
        if (!IsOver) clip?.Leave();
        samples = [];
        IsPlaying = IsPaused = starts = seeks = false;
        position = 0;
    }

    /// <summary>See <see cref="Mixer.SilenceVoices"/>.</summary>
    internal bool IsSilent => mixer.IsSilent(number);

    internal bool IsOver => !IsPlaying && !IsPaused;
    internal bool InMixer { get; set; }

    /// <summary>How loud it was lately, for the mixer's <see cref="Crowd"/>.</summary>
    internal float Loudness { get; set; }

    internal bool IsSpeech { get; private set; }
    internal bool Speaks => IsSpeech && head.Sounds;

    /// <summary>Neither speech nor music.</summary>
    internal bool IsEffect { get; private set; }

    /// <summary>The mixer takes over what the game asked for. What is cut off fades in the mixer's tail.</summary>
    internal void Commit()
    {
        if (clip == null) Stop();
        bool holds = IsPaused || !(Pitch > 0);
        if (head.Sounds && (IsOver || starts || seeks || holds))
        {
            mixer.FadeOut(head);
            head.Rise();
        }
        if (IsOver)
        {
            head = default;
            return;
        }
        if (starts || seeks)
        {
            long wait = !starts ? head.Delay : startsAtTime ? Math.Max(0, delay - mixer.Time) : delay;
            head = new Playhead(samples, clip!.Channels, position, wait);
            IsSpeech = clip.IsSpeech;
            IsEffect = !IsSpeech && clip.Length <= LongestEffect;
            starts = seeks = false;
        }
        head.Paused = IsPaused;
        head.Loop = Loop;
        head.Step = (Pitch > 0 ? Pitch : 0d) * clip!.Rate / Mixer.Rate;
        if (IsSilent) head.SetGains(0, 0);
        else head.SetGains(Gains.Left, Gains.Right);
    }

    /// <summary>Tells the game how far the mixer came.</summary>
    internal void ReadBack()
    {
        if (IsOver) return;
        if (head.Ended && !IsPaused) Stop();
        else position = head.Position;
    }

    internal void Cut()
    {
        if (head.Sounds) mixer.FadeOut(head);
        head.Rise();
    }

    internal void Move(int frames, Span<float> output) => head.Move(frames, output);
}
