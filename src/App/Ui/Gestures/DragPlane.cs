namespace Lumetto.CodingTools;

/// <summary>The plane in a scene along which a finger drags something. It stays where it was made.</summary>
readonly struct DragPlane
{
    readonly Plane plane;

    /// <param name="through">Where the dragged thing is.</param>
    /// <param name="facing">What the plane faces; the camera if it is zero.</param>
    public DragPlane(Vector3 through, Vector3 facing, Camera? camera)
    {
        var normal = facing != default ? Vector3.Normalize(facing) : camera == null ? Vector3.UnitZ : camera.Transform.Forward;
        plane = new(normal, -Vector3.Dot(normal, through));
    }

    /// <summary>Where a ray meets it, also behind the ray's beginning; a parallel one never gets further than that.</summary>
    public Vector3 Meet((Vector3 Origin, Vector3 Direction) ray)
    {
        float slope = Vector3.Dot(plane.Normal, ray.Direction);
        return MathF.Abs(slope) < 1e-6f ? ray.Origin : ray.Origin - ray.Direction * (Plane.DotCoordinate(plane, ray.Origin) / slope);
    }
}
