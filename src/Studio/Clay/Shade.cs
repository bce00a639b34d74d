namespace Studio;

/// <summary>Soft shade in folds and under bellies, worked out once and kept in the vertices.</summary>
static class Shade
{
    static readonly Vector3[] directions = Directions();

    /// <summary>1 in the open, towards 0 where clay all around keeps the light away.</summary>
    public static float Openness(Shape shape, Shape? around, Vector3 point, Vector3 normal)
    {
        Vector3 side = Vector3.Normalize(MathF.Abs(normal.Y) < 0.9f ? Vector3.Cross(normal, Vector3.UnitY) : Vector3.Cross(normal, Vector3.UnitX));
        Vector3 other = Vector3.Cross(normal, side);
        float closed = 0;
        foreach (var direction in directions)
        {
            var ray = side * direction.X + other * direction.Y + normal * direction.Z;
            float blocked = 0, strength = 1;
            for (float reach = 0.05f; reach < 0.5f; reach *= 2.2f, strength *= 0.8f)
            {
                var at = point + ray * reach;
                float free = shape.Distance(at);
                if (around != null) free = MathF.Min(free, around.Distance(at));
                blocked = MathF.Max(blocked, strength * Math.Clamp(1 - free / (reach * direction.Z), 0, 1));
            }
            closed += blocked;
        }
        return Math.Clamp(1 - 0.95f * closed / directions.Length, 0.2f, 1);
    }

    /// <summary>Straight up and a wreath around it, in a space where z is the normal.</summary>
    static Vector3[] Directions()
    {
        var all = new Vector3[9];
        all[0] = Vector3.UnitZ;
        for (int i = 1; i < all.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (all.Length - 1));
            all[i] = Vector3.Normalize(new Vector3(cos, sin, i % 2 == 0 ? 0.7f : 1.4f));
        }
        return all;
    }
}
