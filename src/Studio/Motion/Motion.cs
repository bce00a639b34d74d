namespace Studio;

/// <summary>
/// A named motion of a model as plain data: tracks of absolute local values. Authors write offsets from the rest pose,
/// each key as (seconds, x, y, z).
/// </summary>
public sealed class Motion(string name, float length, bool loops, Func<string, Vector3?> restPlace)
{
    readonly List<Track> tracks = [];

    public string Name => name;
    public float Length => length;
    public bool Loops => loops;
    public IReadOnlyList<Track> Tracks => tracks;

    public Motion Move(string joint, params (float, float, float, float)[] keys) => Add(joint, Channel.Position, Rest(joint), keys);

    public Motion Turn(string joint, params (float, float, float, float)[] keys) => Add(joint, Channel.Rotation, default, keys);

    public Motion Scale(string joint, params (float, float, float, float)[] keys) => Add(joint, Channel.Scale, default, keys);

    public bool Has(string joint) => restPlace(joint) != null;

    /// <summary>Where a joint sits in its parent at rest.</summary>
    public Vector3 Rest(string joint) => restPlace(joint) ?? throw new ArgumentException($"{name}: no joint {joint}");

    /// <summary>Turns the right joint so and the left one as its mirror image.</summary>
    public Motion TurnBoth(string joint, params (float, float, float, float)[] keys)
    {
        Turn(joint + "R", keys);
        return Turn(joint + "L", [.. keys.Select(key => (key.Item1, key.Item2, -key.Item3, -key.Item4))]);
    }

    public Motion MoveBoth(string joint, params (float, float, float, float)[] keys)
    {
        Move(joint + "R", keys);
        return Move(joint + "L", [.. keys.Select(key => (key.Item1, -key.Item2, key.Item3, key.Item4))]);
    }

    public Motion ScaleBoth(string joint, params (float, float, float, float)[] keys) => Scale(joint + "R", keys).Scale(joint + "L", keys);

    /// <summary>Swings evenly around a middle. Parts that lag behind each other get a later <paramref name="phase"/>, in turns.</summary>
    public Motion Sway(string joint, Channel channel, Vector3 middle, Vector3 reach, float phase = 0, int cycles = 1)
    {
        const int steps = 8;
        var keys = new (float, float, float, float)[cycles * steps + 1];
        for (int i = 0; i < keys.Length; i++)
        {
            var value = middle + reach * MathF.Sin((i / (float)steps - phase) * MathF.Tau);
            keys[i] = (length * i / (keys.Length - 1), value.X, value.Y, value.Z);
        }
        return Add(joint, channel, channel == Channel.Position ? Rest(joint) : default, keys);
    }

    /// <summary>Rolls forward at an even speed.</summary>
    public Motion Spin(string joint, float degrees)
    {
        var slope = new Vector3(degrees / length, 0, 0);
        tracks.Add(new(joint, Channel.Rotation, [new(0, default, slope), new(length, new(degrees, 0, 0), slope)]));
        return this;
    }

    /// <summary>Local places, turns and scales of all joints that this motion moves.</summary>
    public void Sample(float time, Action<string, Channel, Vector3> set)
    {
        time = loops ? time % length : MathF.Min(time, length);
        foreach (var track in tracks) set(track.Joint, track.Channel, track.At(time));
    }

    Motion Add(string joint, Channel channel, Vector3 rest, (float, float, float, float)[] keys)
    {
        Rest(joint);
        tracks.Add(new(joint, channel, Track.Eased([.. keys.Select(key => (key.Item1, rest + new Vector3(key.Item2, key.Item3, key.Item4)))], loops)));
        return this;
    }
}
