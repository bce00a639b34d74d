using Gofishing;

namespace Zorbly.Fishing;

/// <summary>Food that a knife goes through, or a slice of it. All slices keep the space of the whole: so each knows where it was.</summary>
public sealed class Cuttable : Component
{
    public FruitColor ColorType;

    /// <summary>The colour of what a cut lays open.</summary>
    public Color Inside = Color.White;

    Mesh Mesh => Get<MeshRenderer>()!.Mesh!;

    /// <summary>Its middle, in the space of the whole.</summary>
    internal Vector3 Middle => (Mesh.Low + Mesh.High) / 2;

    /// <summary>From where to where it reaches in a direction.</summary>
    internal (float From, float To) Reach(Vector3 way)
    {
        float from = float.PositiveInfinity, to = float.NegativeInfinity;
        foreach (var corner in Mesh.Positions)
        {
            float far = Vector3.Dot(corner, way);
            from = MathF.Min(from, far);
            to = MathF.Max(to, far);
        }
        return (from, to);
    }

    /// <summary>Cuts across a direction, so far along it. The other half is returned; null if the knife only grazes it.</summary>
    internal Cuttable? Split(Vector3 way, float at)
    {
        if (Mesh.Cut(way * at, way, Inside) is not var (above, below)) return null;
        var other = Object.Copy(Transform.Parent);
        other.Name = Object.Name;
        var half = other.Get<Cuttable>()!;
        half.Become(above);
        Become(below);
        return half;
    }

    void Become(Mesh piece)
    {
        Get<MeshRenderer>()!.Mesh = piece;
        if (Get<MeshCollider>() is { } body) body.Mesh = piece;
    }
}
