using DressingHouse;

namespace Studio.Tailor;

/// <summary>A piece of clothing as it is cut.</summary>
/// <param name="Place">Where it is worn. Only one thing is worn at each place.</param>
/// <param name="Sound">What is heard during its trick.</param>
sealed record Garment(string Name, string Place, Shape Clay, Trick Trick, string Sound)
{
    /// <summary>A joint of its own for what moves on it. A name that ends with R has a twin on the other side.</summary>
    public (string Joint, Vector3 Pivot)? Moving { get; init; }

    public ModelDesign Sew()
    {
        var dummy = Cut.Dummy();
        List<string> joints = Place == Cut.Feet ? ["FootR", "FootL"] : [Place];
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
        return dummy.Garment(Name, Place, Clay, 1500, [.. joints]);
    }
}
