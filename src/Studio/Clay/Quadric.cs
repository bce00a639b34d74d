/*
 * Keeps the ten distinct numbers of a symmetric quadratic form, so that adding two quadrics adds
 * their error functions. Thinner builds them from planes, sums them at vertices, and asks for the
 * error at a point or the best point.
 */
namespace Studio;

/// <summary>Sum of squared distances to many planes, as a function of a point.</summary>
readonly record struct Quadric(double Xx, double Xy, double Xz, double Yy, double Yz, double Zz, double X, double Y, double Z, double One)
{
    /// <summary>
    /// Expects a normal of length one; otherwise the distances are scaled by its length.
    /// </summary>
    public static Quadric Plane(Vector3 normal, Vector3 point, double weight)
    {
        double a = normal.X, b = normal.Y, c = normal.Z, d = -Vector3.Dot(normal, point), w = weight;
        return new(w * a * a, w * a * b, w * a * c, w * b * b, w * b * c, w * c * c, w * a * d, w * b * d, w * c * d, w * d * d);
    }

    public static Quadric operator +(Quadric p, Quadric q) => new(p.Xx + q.Xx, p.Xy + q.Xy, p.Xz + q.Xz, p.Yy + q.Yy, p.Yz + q.Yz, p.Zz + q.Zz,
        p.X + q.X, p.Y + q.Y, p.Z + q.Z, p.One + q.One);

    public double At(Vector3 p) =>
        p.X * (Xx * p.X + 2 * (Xy * p.Y + Xz * p.Z + X)) + p.Y * (Yy * p.Y + 2 * (Yz * p.Z + Y)) + p.Z * (Zz * p.Z + 2 * Z) + One;

    /// <summary>The point with the smallest sum, unless the planes leave it open.</summary>
    public Vector3? Lowest()
    {
        double a = Yy * Zz - Yz * Yz, b = Xz * Yz - Xy * Zz, c = Xy * Yz - Xz * Yy;
        double volume = Xx * a + Xy * b + Xz * c, size = Xx + Yy + Zz;
        // Measured against the cubed trace, the test doesn't depend on weight. Three perpendicular
        // planes of weight 1 give 1 against 0.0027 and pass; a single plane gives 0 and returns
        // null.
        if (Math.Abs(volume) < 1e-4 * size * size * size) return null;
        double d = Xx * Zz - Xz * Xz, e = Xy * Xz - Xx * Yz, f = Xx * Yy - Xy * Xy;
        double x = a * X + b * Y + c * Z, y = b * X + d * Y + e * Z, z = c * X + e * Y + f * Z;
        return new Vector3((float)(-x / volume), (float)(-y / volume), (float)(-z / volume));
    }
}
