/*
 * Builds one run of a timeline: a mixer node for each track that makes one, with the nodes of its
 * clips as inputs. Step moves the time, Show passes weights and times to the nodes, and Tell then
 * hands the passed markers to what their tracks are bound to. As Show comes first, a listener
 * finds the scene at the new time, and it may set Time or stop the player. The first Step adds no
 * time: it only shows and tells the start.
 */
namespace Engine;

/// <summary>A timeline that plays. Its time and speed can be changed from within.</summary>
public sealed class TimelineGraph
{
    readonly List<(TimelineTrack Track, TimelineNode Mixer)> rows = [];
    readonly List<(TimelineTrack Track, TimelineMarker Marker)> markers;
    readonly HashSet<TimelineMarker> told = [];
    bool hasStarted;

    internal TimelineGraph(TimelinePlayer player, Timeline timeline, double time)
    {
        Player = player;
        Length = timeline.End;
        Time = time;
        foreach (var track in timeline.All)
        {
            // Without a mixer a track gets no row and its clips don't act, but its markers are
            // still gathered below.
            if (track.CreateTrackMixer(this, player.Object, track.Clips.Length) is not { } mixer) continue;
            for (int i = 0; i < track.Clips.Length; i++)
            {
                var clip = track.Clips[i];
                var node = clip.Content?.CreateNode(this, player.Object) ?? throw new InvalidDataException($"{timeline.Name}/{track.Name}: clip {i} has no content");
                node.Length = clip.Length;
                mixer.Inputs[i] = node;
            }
            rows.Add((track, mixer));
        }
        // The sort is stable: markers of equal time keep the order of their tracks.
        markers = [.. timeline.All.SelectMany(static track => track.Markers.Select(marker => (track, marker))).OrderBy(static pair => pair.marker.Time)];
        foreach (var (_, mixer) in rows)
        {
            foreach (var clip in mixer.Inputs) clip.Behaviour.OnGraphStart(clip);
            mixer.Behaviour.OnGraphStart(mixer);
        }
    }

    public TimelinePlayer Player { get; }

    /// <summary>In seconds. Markers between here and a time that is set are left out.</summary>
    public double Time { get; set; }
    public double Length { get; }
    public float Speed { get; set; } = 1;

    public T? FindMarker<T>(Predicate<T> isWanted) where T : TimelineMarker
    {
        foreach (var (_, marker) in markers)
            if (marker is T wanted && isWanted(wanted)) return wanted;
        return null;
    }

    /// <summary>Moves on; false at the end, unless it is repeated.</summary>
    internal bool Step(double seconds, TimelineWrap wrap)
    {
        if (!hasStarted) return Begin();
        double from = Time, time = from + seconds * Speed;
        // With a length of 10, a step from 9.5 to 10.5 shows 10, tells the markers after 9.5 up to
        // 10, then goes on at 0.5.
        if (wrap == TimelineWrap.Loop && time >= Length && Length > 0)
        {
            Show(Length);
            if (!Tell(from, Length) || !Player.IsPlaying) return true;
            // Below zero, so that markers at 0 are told again in the new round.
            from = -1;
            time %= Length;
        }
        time = Math.Clamp(time, 0, Length);
        Show(time);
        // A marker that jumped or ended this run also gives true, so the player doesn't stop on
        // account of the old time.
        return !Tell(from, time) || time < Length || wrap != TimelineWrap.Stop;
    }

    bool Begin()
    {
        hasStarted = true;
        double start = Time;
        Show(start);
        // Markers exactly at the start are told here, because later steps leave out their lower
        // bound.
        foreach (var (track, marker) in markers)
            if (marker.Time == start || marker.Time < start && marker.IsRetroactive) Tell(track, marker);
        return true;
    }

    internal void Show(double time)
    {
        Time = time;
        foreach (var (track, mixer) in rows)
        {
            var bound = Player.GetBinding(track);
            for (int i = 0; i < mixer.Inputs.Length; i++)
            {
                var (clip, node) = (track.Clips[i], mixer.Inputs[i]);
                node.Weight = clip.WeightAt(track.Clips, time);
                node.Time = Math.Clamp(time - clip.Start, 0, clip.Length);
                if (node.Weight > 0) node.Behaviour.OnFrame(node, bound);
            }
            // Runs even when no clip has weight: that is how CueMixer notices that a cue must end.
            mixer.Behaviour.OnFrame(mixer, bound);
        }
    }

    internal void Stop()
    {
        foreach (var (_, mixer) in rows)
        {
            foreach (var clip in mixer.Inputs) clip.Behaviour.OnGraphStop(clip);
            mixer.Behaviour.OnGraphStop(mixer);
        }
    }

    internal void Pause(bool paused)
    {
        foreach (var (_, mixer) in rows) mixer.Behaviour.OnGraphPause(mixer, paused);
    }

    /// <summary>Tells the markers after one time up to another. False when one of them led elsewhere, or ended this run.</summary>
    bool Tell(double from, double to)
    {
        foreach (var (track, marker) in markers)
        {
            if (marker.Time <= from || marker.Time > to) continue;
            Tell(track, marker);
            // The remaining markers belong to a stretch of time that no longer applies.
            if (Time != to || !ReferenceEquals(Player.Graph, this)) return false;
        }
        return true;
    }

    void Tell(TimelineTrack track, TimelineMarker marker)
    {
        // Counts as told even if nothing listens at that moment, and stays so through all rounds
        // of a loop.
        if (marker.IsToldOnce && !told.Add(marker)) return;
        if (Player.GetBinding(track) is not ITimelineListener listener) return;
        try { listener.OnMarker(this, marker); }
        catch (Exception error) { Log.Exception(error); }
    }
}
