namespace Studio;

/// <summary>Makes blend shapes: each point of a mesh goes to the nearest place on the surface of other clay.</summary>
static class Kneading
{
    const int steps = 12;

    /// <param name="mesh">In the clay's space.</param>
    /// <param name="first">The first vertex that takes part, up to <paramref name="end"/>.</param>
    public static BlendShape Knead(string name, Mesh mesh, Shape into, int first, int end)
    {
        var (moves, turns) = (new Vector3[mesh.Positions.Length], new Vector3[mesh.Positions.Length]);
        float step = (into.High - into.Low).Length() * 1e-3f;
        for (int i = first; i < end; i++)
        {
            var place = mesh.Positions[i];
            for (int go = 0; go < steps; go++) place -= Unit(into.Slope(place, step)) * into.Distance(place);
            moves[i] = place - mesh.Positions[i];
            turns[i] = Unit(into.Slope(place, step)) - mesh.Normals[i];
        }
        return new(name, moves, turns);
    }

    static Vector3 Unit(Vector3 way) => way.LengthSquared() > 1e-12f ? Vector3.Normalize(way) : Vector3.UnitY;
}
