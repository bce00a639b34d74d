namespace Studio;

/// <summary>
/// A lump of clay, told as a function of space: how far its surface is and which colour it has there.
/// Shapes never change; working them (<see cref="ShapeVerbs"/>) gives new ones.
/// </summary>
public abstract class Shape
{
    /// <summary>Corners of a box that holds the whole surface.</summary>
    public Vector3 Low { get; protected init; }
    public Vector3 High { get; protected init; }

    /// <summary>Roughly how far the surface is from a point, negative inside.</summary>
    public abstract float Distance(Vector3 point);

    public abstract Vector3 Color(Vector3 point);

    /// <summary>Hands out <paramref name="share"/> of a point to the bones that move it; <paramref name="bone"/> takes what no lump claims.</summary>
    public virtual void Weigh(Vector3 point, float share, string bone, Dictionary<string, float> bones) =>
        bones[bone] = bones.GetValueOrDefault(bone) + share;

    /// <summary>The least distance there can be: far lumps needn't be asked exactly.</summary>
    public float Gap(Vector3 point) =>
        Vector3.Max(Vector3.Max(Low - point, point - High), Vector3.Zero).Length();

    public Vector3 Slope(Vector3 point, float step)
    {
        Vector3 x = new(step, 0, 0), y = new(0, step, 0), z = new(0, 0, step);
        return new Vector3(
            Distance(point + x) - Distance(point - x),
            Distance(point + y) - Distance(point - y),
            Distance(point + z) - Distance(point - z)) / (2 * step);
    }

    /// <summary>The first surface point that a finger meets on its way.</summary>
    public Vector3 Touch(Vector3 from, Vector3 way)
    {
        way = Vector3.Normalize(way);
        for (int step = 0; step < 200; step++)
        {
            float distance = Distance(from);
            if (distance < 1e-4f) break;
            from += way * (distance * 0.7f);
        }
        return from;
    }
}
