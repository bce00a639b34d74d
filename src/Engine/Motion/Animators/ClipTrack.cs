namespace Engine;

/// <summary>One value of one object over time.</summary>
public sealed class ClipTrack
{
    public const string Position = "Position", Rotation = "Rotation", Scale = "Scale", Active = "Active";

    /// <summary>Stands before the name of a blend shape ("Shape:Smile"), whose weight runs from 0 to 100.</summary>
    public const string Shape = "Shape:";

    /// <summary>From the animated object down ("Body/Head"); empty for itself.</summary>
    public string Path = "";

    /// <summary>
    /// Local position, rotation as Euler angles, scale, the active switch, a blend shape, or a member of a
    /// component ("SpriteRenderer.Color").
    /// </summary>
    public string Property = Position;

    /// <summary>In order of their times.</summary>
    public ClipKey[] Keys = [];

    public Vector4 At(float time)
    {
        var keys = Keys;
        if (time <= keys[0].Time) return keys[0].Value;
        int next = 1;
        while (next < keys.Length && keys[next].Time <= time) next++;
        if (next == keys.Length) return keys[^1].Value;
        ref readonly var a = ref keys[next - 1];
        ref readonly var b = ref keys[next];
        if (float.IsInfinity(a.OutSlope.X)) return a.Value;
        float span = b.Time - a.Time, t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.OutSlope
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.InSlope;
    }
}
