namespace Studio;

/// <summary>
/// A named motion of a model as plain data: tracks of absolute local values. Authors write offsets from the rest pose,
/// each key as (seconds, x, y, z).
/// </summary>
public sealed class Motion(string name, float length, bool loops, Func<string, Vector3?> restPlace)
{
    readonly List<Track> tracks = [];

    public string Name => name;
    public float Length { get; private set; } = length;
    public bool Loops => loops;
    public IReadOnlyList<Track> Tracks => tracks;

    public Motion Move(string joint, params KeyPose[] keys) => Add(joint, Channel.Position, Rest(joint), keys);

    public Motion Turn(string joint, params KeyPose[] keys) => Add(joint, Channel.Rotation, default, keys);

    public Motion Scale(string joint, params KeyPose[] keys) => Add(joint, Channel.Scale, default, keys);

    public bool Has(string joint) => restPlace(joint) != null;

    /// <summary>Where a joint sits in its parent at rest.</summary>
    public Vector3 Rest(string joint) => restPlace(joint) ?? throw new ArgumentException($"{name}: no joint {joint}");

    /// <summary>Turns the right joint so and the left one as its mirror image.</summary>
    public Motion TurnBoth(string joint, params KeyPose[] keys)
    {
        Turn(joint + "R", keys);
        return Turn(joint + "L", [.. keys.Select(key => key with { Y = -key.Y, Z = -key.Z })]);
    }

    public Motion ScaleBoth(string joint, params KeyPose[] keys) => Scale(joint + "R", keys).Scale(joint + "L", keys);

    /// <summary>Swings evenly around a middle. Parts that lag behind each other get a later <paramref name="phase"/>, in turns.</summary>
    public Motion Sway(string joint, Channel channel, Vector3 middle, Vector3 reach, float phase = 0, int cycles = 1) =>
        Repeat(joint, channel, cycles, at => middle + reach * MathF.Sin((at - phase) * MathF.Tau));

    /// <summary>A foot's way: half of the time it stands while the body passes over it, then it is lifted to the front.</summary>
    public Motion Step(string joint, Vector3 stride, float lift, float phase = 0, int cycles = 1) => Repeat(joint, Channel.Position, cycles, at =>
    {
        at = (at + phase) % 1;
        if (at < 0.5f) return stride * (0.5f - 2 * at);
        var (sin, cos) = MathF.SinCos((at * 2 - 1) * MathF.PI);
        return stride * (-0.5f * cos) + new Vector3(0, lift * sin, 0);
    });

    /// <summary>Turns on and on at an even speed.</summary>
    public Motion Spin(string joint, Vector3 degrees)
    {
        var slope = degrees / Length;
        return Add(new(joint, Channel.Rotation, [new(0, default, slope), new(Length, degrees, slope)]));
    }

    /// <summary>Takes so many times as long: the heavy do everything slowly.</summary>
    public Motion Stretch(float times)
    {
        Length *= times;
        for (int i = 0; i < tracks.Count; i++)
            tracks[i] = tracks[i] with { Keys = [.. tracks[i].Keys.Select(key => new Key(key.Time * times, key.Value, key.Slope / times))] };
        return this;
    }

    /// <summary>Local places, turns and scales of all joints that this motion moves.</summary>
    public void Sample(float time, Action<string, Channel, Vector3> set)
    {
        time = loops ? time % Length : MathF.Min(time, Length);
        foreach (var track in tracks) set(track.Joint, track.Channel, track.At(time));
    }

    Motion Repeat(string joint, Channel channel, int cycles, Func<float, Vector3> valueAt)
    {
        const int steps = 8;
        var keys = new KeyPose[cycles * steps + 1];
        for (int i = 0; i < keys.Length; i++)
        {
            var value = valueAt(i % steps / (float)steps);
            keys[i] = (Length * i / (keys.Length - 1), value.X, value.Y, value.Z);
        }
        return Add(joint, channel, channel == Channel.Position ? Rest(joint) : default, keys);
    }

    Motion Add(string joint, Channel channel, Vector3 rest, KeyPose[] keys)
    {
        Rest(joint);
        return Add(new(joint, channel, Track.Eased([.. keys.Select(key => (key.Time, rest + new Vector3(key.X, key.Y, key.Z)))], loops)));
    }

    /// <summary>The last word counts, so that one animal can do a shared motion its own way.</summary>
    Motion Add(Track track)
    {
        tracks.RemoveAll(other => other.Joint == track.Joint && other.Channel == track.Channel);
        tracks.Add(track);
        return this;
    }
}
