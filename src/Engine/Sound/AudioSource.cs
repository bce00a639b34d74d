namespace Engine;

/// <summary>
/// Plays a clip, and single shots beside it, from its object. It is silent while inactive: deactivating it stops it.
/// </summary>
public sealed class AudioSource : Component, ITweenTarget<AudioSource>
{
    const float SpeedOfSound = 343;   // units per second

    [Authored] AudioClip? clip;
    [Authored] float volume = 1, pitch = 1;
    [Authored] bool loop, mute;

    /// <summary>Plays its clip by itself whenever it becomes active.</summary>
    public bool PlayOnStart;

    /// <summary>0 sounds the same everywhere, 1 comes wholly from its place.</summary>
    public float SpatialBlend;
    public Falloff Falloff;

    /// <summary>Loudness from 0 to 1 over the distance as a share of the largest one, for <see cref="Falloff.Custom"/>.</summary>
    public AnimationCurve FalloffCurve = AnimationCurve.Linear(0, 1, 1, 0);

    /// <summary>Up to here it is at its loudest.</summary>
    public float MinDistance = 1;

    /// <summary>From here on it grows no quieter.</summary>
    public float MaxDistance = 500;

    /// <summary>How wide it sounds, in degrees: 0 a point, 180 all around.</summary>
    public float Spread;

    /// <summary>How much speed towards the listener raises its pitch: 0 not at all, 1 as in nature.</summary>
    public float DopplerLevel;

    readonly Voice voice = new(Audio.Mixer);
    readonly List<(Voice Voice, float Volume)> shots = [];
    float lastDistance = -1, doppler = 1;

    /// <summary>Setting another clip stops the current sound.</summary>
    public AudioClip? Clip { get => clip; set => voice.Clip = clip = value; }

    /// <summary>0 to 1.</summary>
    public float Volume { get => volume; set { volume = Math.Clamp(value, 0, 1); Shape(); } }

    /// <summary>1 as recorded, 2 an octave higher; 0 holds the sound, which still counts as playing.</summary>
    public float Pitch { get => pitch; set { pitch = Math.Max(0, value); Shape(); } }
    public bool Loop { get => loop; set => voice.Loop = loop = value; }
    public bool Mute { get => mute; set { mute = value; Shape(); } }

    /// <summary>True from the call to play until the end, also during a delay; false while paused.</summary>
    public bool IsPlaying => voice.IsPlaying || shots.Exists(static shot => shot.Voice.IsPlaying);
    public bool IsPaused => voice.IsPaused;

    /// <summary>Seconds into the clip. Exactly 0 when it ended or was stopped, never while paused.</summary>
    public float Position
    {
        get => clip == null ? 0 : (float)(voice.Position / clip.Rate);
        set { if (clip != null) voice.Position = (double)value * clip.Rate; }
    }

    /// <summary>The same in samples of one channel.</summary>
    public int PositionInSamples { get => (int)voice.Position; set => voice.Position = value; }

    /// <summary>
    /// Plays after some seconds, exact to the sample. A paused clip goes on, one whose position was just set starts
    /// there, any other from the beginning. Sources started in one frame sound together.
    /// </summary>
    public void Play(float delay = 0) => PlayAfterSamples((long)Math.Round((double)delay * Mixer.Rate));

    /// <summary>The same with the delay in samples of the output, <see cref="Mixer.Rate"/> a second.</summary>
    public void PlayAfterSamples(long delay)
    {
        if (!IsActiveAndEnabled) return;
        Prepare();
        voice.Play(delay);
    }

    /// <summary>Plays when <see cref="Audio.Time"/> gets there.</summary>
    public void PlayAt(double time)
    {
        if (!IsActiveAndEnabled) return;
        Prepare();
        voice.PlayAt((long)Math.Round(time * Mixer.Rate));
    }

    /// <summary>Plays a clip once beside all that this source plays already.</summary>
    public void PlayOnce(AudioClip? shot, float volumeScale = 1)
    {
        if (shot == null || !IsActiveAndEnabled) return;
        int free = shots.FindIndex(static old => !old.Voice.IsPlaying && !old.Voice.IsPaused);
        var own = free < 0 ? voice.Another() : shots[free].Voice;
        if (free < 0) shots.Add((own, volumeScale));
        else shots[free] = (own, volumeScale);
        own.Clip = shot;
        Shape();
        own.Play();
    }

    public void Pause()
    {
        voice.Pause();
        foreach (var shot in shots) shot.Voice.Pause();
    }

    public void Unpause()
    {
        voice.Unpause();
        foreach (var shot in shots) shot.Voice.Unpause();
    }

    public void Stop()
    {
        voice.Stop();
        foreach (var shot in shots) shot.Voice.Stop();
    }

    protected override void OnAuthored()
    {
        voice.Clip = clip;
        voice.Loop = loop;
    }

    protected override void OnStarted() => PlayByItself();
    protected override void OnEnabled() { if (HasStarted) PlayByItself(); }
    protected override void OnDisabled() => Stop();

    /// <summary>What has a place may have moved, and so may the listener.</summary>
    protected override void OnLateFrame()
    {
        if (SpatialBlend <= 0 || !IsPlaying) return;
        if (DopplerLevel > 0) FollowSpeed();
        Shape();
    }

    void PlayByItself() { if (PlayOnStart && !voice.IsPlaying) Play(); }

    void Prepare()
    {
        (lastDistance, doppler) = (-1, 1);
        Shape();
    }

    /// <summary>Gives its voices their loudness left and right, and their pitch, as the listener hears them.</summary>
    void Shape()
    {
        float left = mute ? 0 : volume, right = left, heardPitch = pitch;
        if (SpatialBlend > 0 && AudioListener.Current is { } listener)
        {
            var way = listener.Transform.DirectionToLocal(Transform.Position - listener.Transform.Position);
            float distance = way.Length();
            float near = Math.Max(MinDistance, 0.001f);
            // Divided by at least the near distance, so that a sound passing through the head doesn't jump across.
            float side = way.X / Math.Max(distance, near) * MathF.Cos(Spread * MathF.PI / 360);
            float loudness = Loudness(distance, near);
            left *= Blend(loudness * MathF.Cos(Math.Max(0, side) * MathF.PI / 2));
            right *= Blend(loudness * MathF.Cos(Math.Min(0, side) * MathF.PI / 2));
            heardPitch *= doppler;
        }
        voice.Gains = (left, right);
        voice.Pitch = heardPitch;
        foreach (var (shot, scale) in shots)
        {
            shot.Gains = (left * scale, right * scale);
            shot.Pitch = heardPitch;
        }
    }

    float Blend(float inSpace) => 1 + (inSpace - 1) * Math.Min(1, SpatialBlend);

    float Loudness(float distance, float near)
    {
        float far = Math.Max(near, MaxDistance);
        if (Falloff == Falloff.Custom) return Math.Clamp(FalloffCurve.At(Math.Min(1, distance / far)), 0, 1);
        distance = Math.Clamp(distance, near, far);
        if (Falloff == Falloff.Natural) return near / distance;
        return far > near ? (far - distance) / (far - near) : 1;
    }

    void FollowSpeed()
    {
        if (AudioListener.Current is not { } listener) return;
        float distance = Vector3.Distance(Transform.Position, listener.Transform.Position);
        float speed = lastDistance < 0 || Time.Delta <= 0 ? 0 : (distance - lastDistance) / Time.Delta;
        lastDistance = distance;
        // An object that is put elsewhere has no speed: the bounds keep its sound from shrieking.
        doppler = Math.Clamp(SpeedOfSound / Math.Max(1, SpeedOfSound + speed * DopplerLevel), 0.5f, 2);
    }
}
