// Curves, places under the finger and faces.
public partial class Utility
{
    /// <param name="p1">The curve leaves towards this one, and arrives from <paramref name="p2"/>.</param>
    public static Vector3 CalculateBezierPoint(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) => Vector3.Bezier(p0, p1, p2, p3, t);

    /// <summary>About the length of the curve, measured in so many straight steps.</summary>
    public static float CalculateBezierLength(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, int steps)
    {
        float length = 0;
        var previous = p0;
        for (int i = 1; i <= steps; i++)
        {
            var point = CalculateBezierPoint(p0, p1, p2, p3, i / (float)steps);
            length += Vector3.Distance(previous, point);
            previous = point;
        }
        return length;
    }

    public static Vector3 GetWorldPositionOnPlane(Vector3 screenPosition, float z) => GetWorldPositionOnPlane(screenPosition, z, Camera.Main!);

    /// <summary>Where the ray through a point of the screen meets the plane with this z. A ray that never does gives its own start.</summary>
    public static Vector3 GetWorldPositionOnPlane(Vector3 screenPosition, float z, Camera camera)
    {
        var (origin, direction) = camera.ScreenRay(new(screenPosition.X, screenPosition.Y));
        return direction.Z == 0 ? origin : origin + direction * ((z - origin.Z) / direction.Z);
    }

    /// <summary>Only for faces, which can say "er".</summary>
    public static void SetBlendShapeWeight(SkinnedMeshRenderer? renderer, string blendShapeName, float value)
    {
        if (renderer?.Mesh is { } mesh && Array.Exists(mesh.BlendShapes, static shape => shape.Name == "er_no")) renderer.SetBlendShape(blendShapeName, value);
    }

    public static bool IsPointerOverUIObject() => Pointers.Cast(Input.MousePosition).Object != null;

    public bool IsPointerOverUIObject(Canvas canvas, Vector2 screenPosition) =>
        Pointers.CastAll(screenPosition).Exists(hit => hit.Object?.Get<Graphic>() != null && hit.Object.GetInParents<Canvas>()?.Root == canvas.Root);
}
