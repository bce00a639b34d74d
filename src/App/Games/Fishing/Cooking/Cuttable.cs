using Gofishing;

namespace Zorbly.Fishing;

/// <summary>Food that a knife goes through, or a piece of it. All pieces keep the space of the whole.</summary>
public sealed class Cuttable : Component
{
    public FruitColor ColorType;

    /// <summary>The colour of what a cut lays open.</summary>
    public Color Inside = Color.White;

    /// <summary>How far around a piece that is cut small a finger still takes it, in its own units: none slips through the gaps.</summary>
    public float Reach = 0.04f;

    Mesh Mesh => Get<MeshRenderer>()!.Mesh!;

    /// <summary>Its middle, in the space of the whole.</summary>
    internal Vector3 Middle => (Mesh.Low + Mesh.High) / 2;

    /// <summary>Cuts through a point of the world, across a direction. Returns the part that lies there; null if the knife only grazes it.</summary>
    internal Cuttable? Split(Vector3 point, Vector3 across)
    {
        if (Mesh.Cut(Transform.ToLocal(point), Transform.DirectionToLocal(across), Inside) is not var (above, below)) return null;
        var other = Object.Copy(Transform.Parent);
        other.Name = Object.Name;
        var half = other.Get<Cuttable>()!;
        half.Become(above);
        Become(below);
        return half;
    }

    /// <summary>Lets it fall onto the board. Only falling food is solid: what is held over others, or cut beside them, pushes none.</summary>
    internal void Fall()
    {
        Get<Body>()!.IsKinematic = false;
        Get<MeshCollider>()!.IsTrigger = false;
    }

    /// <summary>From now on it is taken, and no longer cut.</summary>
    internal void Offer() { if (Get<BoxCollider>() is { } body) body.Size += new Vector3(2 * Reach); }

    void Become(Mesh piece)
    {
        Get<MeshRenderer>()!.Mesh = piece;
        Get<Body>()!.IsKinematic = true;
        Get<MeshCollider>()?.DestroyNow();
        var body = Object.GetOrAdd<BoxCollider>();
        body.IsTrigger = true;
        body.Center = Middle;
        body.Size = piece.High - piece.Low;
    }
}
