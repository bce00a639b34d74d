using DressingHouse;

namespace Studio.Tailor;

/// <summary>A piece of clothing as it is cut.</summary>
/// <param name="Place">Where it is worn. Only one thing is worn at each place.</param>
/// <param name="Sound">What is heard during its trick.</param>
sealed record Garment(string Name, string Place, Shape Clay, Trick Trick, string Sound)
{
    /// <summary>A joint of its own for what moves on it. A name that ends with R has a twin on the other side.</summary>
    public (string Joint, Vector3 Pivot)? Moving { get; init; }

    /// <summary>More for small details.</summary>
    public int Triangles { get; init; } = 1500;

    /// <summary>Colours of details that no paint covers, so that one knows the piece whatever a child makes of it.</summary>
    public int[] Trims { get; init; } = [];

    /// <summary>From where a child knows it at once, in degrees: how far it is turned aside, and how far it is seen from above.</summary>
    public Vector2 Lying { get; init; } = Place switch
    {
        Cut.Face => new(0, 4),
        Cut.Hat => new(-24, 24),
        Cut.Feet => new(-42, 18),
        Cut.Back => new(160, 12),
        _ => new(-20, 22),
    };

    public ModelDesign Sew()
    {
        var dummy = Cut.Dummy();
        List<string> joints = Place switch
        {
            Cut.Feet => ["FootR", "FootL"],
            Cut.Chest => [Place, "SleeveR", "SleeveL"],
            _ => [Place],
        };
        if (Moving is var (name, pivot))
        {
            dummy.Joint(name, Place, pivot.X, pivot.Y, pivot.Z);
            joints.Add(name);
            if (name.EndsWith('R'))
            {
                dummy.Joint(name[..^1] + 'L', Place, -pivot.X, pivot.Y, pivot.Z);
                joints.Add(name[..^1] + 'L');
            }
        }
        return dummy.Garment(Name, Place, Clay, Triangles, [.. joints]);
    }

    /// <summary>As it lies white on the paint table: like the app's shader does it.</summary>
    public IEnumerable<PosedMesh> Bleached() => Posing.Pose(Sew()).Select(part =>
    {
        var white = part.Mesh.Copy();
        white.Colors = Array.ConvertAll(white.Colors, color => IsTrim(color.AsVector3()) ? color : new(1, 0.99f, 0.96f, color.W));
        return part with { Mesh = white };
    });

    bool IsTrim(Vector3 color) => color.X + color.Y + color.Z < 0.9f || Array.Exists(Trims, trim => Vector3.Distance(Paint.Rgb(trim), color) < 0.02f);
}
