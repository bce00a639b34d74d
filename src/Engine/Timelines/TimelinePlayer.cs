namespace Engine;

/// <summary>Plays a timeline in its scene, in game time. It stops when it is switched off.</summary>
public sealed class TimelinePlayer : Component
{
    static readonly List<TimelinePlayer> playing = [];

    public Timeline? Timeline;
    public TimelineBinding[] Bindings = [];
    public bool PlaysAtStart = true;
    public TimelineWrap Wrap;

    static TimelinePlayer() => Game.During(FramePhase.Timelines, Run);

    /// <summary>What plays or is paused; null when stopped.</summary>
    public TimelineGraph? Graph { get; private set; }
    public bool IsPlaying => Graph is not null && playing.Contains(this);

    /// <summary>It came to its end or was stopped.</summary>
    public event Action<TimelinePlayer>? Stopped;

    /// <summary>What a track acts on; null once that is destroyed.</summary>
    public EngineObject? GetBinding(TimelineTrack track)
    {
        foreach (var binding in Bindings)
            if (binding.Track == track.Name) return binding.Target is { IsDestroyed: false } target ? target : null;
        return null;
    }

    /// <summary>Binds a track by its name.</summary>
    public void SetBinding(string track, EngineObject? target)
    {
        if (Array.Find(Bindings, binding => binding.Track == track) is { } known) known.Target = target;
        else Bindings = [.. Bindings, new() { Track = track, Target = target }];
    }

    /// <summary>From its start, or on from where it was paused.</summary>
    public void Play()
    {
        if (Timeline == null || IsPlaying) return;
        Graph?.Pause(false);
        Graph ??= new(this, Timeline, 0);
        playing.Add(this);
    }

    public void Pause()
    {
        if (playing.Remove(this)) Graph?.Pause(true);
    }

    /// <summary>What it has changed stays so.</summary>
    public void Stop()
    {
        playing.Remove(this);
        if (Graph is not { } graph) return;
        Graph = null;
        graph.Stop();
        Stopped?.Invoke(this);
    }

    /// <summary>Shows a moment at once, without its markers.</summary>
    public void ShowAt(double time)
    {
        if (Timeline == null) return;
        Graph ??= new(this, Timeline, time);
        Graph.Show(time);
    }

    protected override void OnStarted() { if (PlaysAtStart) Play(); }
    protected override void OnDisabled() => Stop();

    static void Run()
    {
        for (int i = 0; i < playing.Count; i++)
        {
            var player = playing[i];
            try
            {
                if (!player.Graph!.Step(Time.Delta, player.Wrap)) player.Stop();
            }
            catch (Exception error)
            {
                Log.Exception(error);
                player.Stop();
            }
            if (i < playing.Count && !ReferenceEquals(playing[i], player)) i--;
        }
    }
}
