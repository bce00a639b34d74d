using Lumetto.CodingTools;

namespace Studio;

/// <summary>
/// What happens when in a scene, as short to write as a motion: a line for each thing, with keys as (seconds, x, y, z).
/// <c>new TimelineDesign("Hello").Move(ball, (0, 0, 0, 0), (1, 0, 2, 0)).State(finch, (1, "wave")).AddTo(scene, pack);</c>
/// </summary>
public sealed class TimelineDesign(string name)
{
    /// <summary>Seconds of a clip that only has to begin: longer than any frame.</summary>
    const float moment = 0.3f;

    readonly List<(TimelineTrack Track, EngineObject Target)> tracks = [];
    UntilTapped? gate;

    /// <summary>Moves something in its parent's space. It waits between two equal keys.</summary>
    public TimelineDesign Move(Transform thing, params KeyPose[] keys) => Lead(thing, Channel.Position, keys);

    /// <summary>Turns something, the short way.</summary>
    public TimelineDesign Turn(Transform thing, params KeyPose[] keys) => Lead(thing, Channel.Rotation, keys);
    public TimelineDesign Scale(Transform thing, params KeyPose[] keys) => Lead(thing, Channel.Scale, keys);

    /// <summary>Lets an animator go from state to state, each at its moment.</summary>
    public TimelineDesign State(Animator who, params (float At, string State)[] states) =>
        Add(new CueTrack(), who, [.. states.Select(static state => Cue(state.At, moment, new StateCue { State = state.State }))]);

    public TimelineDesign Sound(AudioSource source, params (float At, AudioClip Sound)[] sounds) =>
        Add(new CueTrack(), source, [.. sounds.Select(static sound => Cue(sound.At, sound.Sound.Length, new SoundCue { Sound = sound.Sound }))]);

    /// <summary>Something is only there in these times.</summary>
    public TimelineDesign Show(SceneObject thing, params (float From, float To)[] times) =>
        Add(new CueTrack(), thing, [.. times.Select(static time => Cue(time.From, time.To - time.From, new ShowCue()))]);

    /// <summary>Repeats a part until the child taps something with a collider.</summary>
    public TimelineDesign Until(SceneObject tapped, float from, float to)
    {
        gate = tapped.Add<UntilTapped>();
        gate.From = from;
        gate.To = to;
        tracks.Add((new EventMarkerTrack { Markers = [new EventMarker { Time = to }] }, gate));
        return this;
    }

    /// <summary>Packs the timeline, and gives an object the player for it.</summary>
    public TimelinePlayer AddTo(SceneObject stage, Pack pack, TimelineWrap wrap = TimelineWrap.Stop)
    {
        var player = stage.Add<TimelinePlayer>();
        for (int i = 0; i < tracks.Count; i++) tracks[i].Track.Name = $"{i} {tracks[i].Target.Name}";
        player.Timeline = pack.Add("timelines/" + name, new Timeline { Name = name, Tracks = [.. tracks.Select(static row => row.Track)] });
        player.Bindings = [.. tracks.Select(static row => new TimelineBinding { Track = row.Track.Name, Target = row.Target })];
        player.Wrap = wrap;
        if (gate is not null) gate.Player = player;
        return player;
    }

    TimelineDesign Add(TimelineTrack track, EngineObject target, TimelineClip[] clips)
    {
        track.Clips = clips;
        tracks.Add((track, target));
        return this;
    }

    static TimelineClip Cue(float start, float length, TimelineCue cue) =>
        new() { Start = start, Length = length, Content = new CueClip { Cue = cue } };

    /// <summary>From key to key; only the channel's part of each state counts.</summary>
    TimelineDesign Lead(Transform thing, Channel channel, KeyPose[] keys) =>
        Add(new LocalTransformInfoTrack(), thing, [.. keys.Zip(keys.Skip(1), (from, to) =>
        {
            var template = new LocalTransformInfoBehaviour
            {
                UpdatePosition = channel == Channel.Position,
                UpdateRotation = channel == Channel.Rotation,
                UpdateScale = channel == Channel.Scale,
                Curve = new(Ease.InOutSine),
            };
            template.SetStartValue(State(from.X, from.Y, from.Z));
            template.SetEndValue(State(to.X, to.Y, to.Z));
            return new TimelineClip { Start = from.Time, Length = to.Time - from.Time, Content = new LocalTransformInfoClip { template = template } };
        })]);

    static LocalTransformInfo.Information State(float x, float y, float z) => new()
    {
        localPosition = new(x, y, z),
        localEulerAngles = new(x, y, z),
        localScale = new(x, y, z),
    };
}
