/*
 * Takes six planes from a camera's clip matrix and tests boxes against them. A box fails only when
 * it lies wholly outside one plane, so an unseen box near a corner can still pass.
 */
namespace Engine;

/// <summary>The space a camera sees, to leave out what lies outside.</summary>
readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 toClip)
    {
        // With row vectors, clip coordinates come from the matrix's columns; transposing turns
        // these into rows to add.
        var m = Matrix4x4.Transpose(toClip);
        Vector4 x = new(m.M11, m.M12, m.M13, m.M14), y = new(m.M21, m.M22, m.M23, m.M24);
        Vector4 z = new(m.M31, m.M32, m.M33, m.M34), w = new(m.M41, m.M42, m.M43, m.M44);
        left = w + x;
        right = w - x;
        bottom = w + y;
        top = w - y;
        near = w + z;
        far = w - z;
    }

    public bool Sees(Bounds bounds)
    {
        var center = new Vector4(bounds.Center, 1);
        var half = new Vector4(bounds.Size / 2, 0);
        return IsInside(left) && IsInside(right) && IsInside(bottom) && IsInside(top) && IsInside(near) && IsInside(far);

        // The right side is the box's reach along the plane's normal, so a box that only touches
        // counts as inside.
        bool IsInside(Vector4 plane) => Vector4.Dot(plane, center) >= -Vector4.Dot(Vector4.Abs(plane), half);
    }
}
