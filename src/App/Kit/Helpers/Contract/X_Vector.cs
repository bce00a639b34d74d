namespace Lumetto.Zorbly.X_SYS;

public static class X_Vector
{
    public static Vector3 ScreenToWorldPos(Vector2 screen, Camera camera, float z) => XUtility.ScreenToWorldPos(screen, camera, z);

    /// <param name="component">For callers.</param>
    /// <param name="transform">Lies on the screen: its place is a point there, and its depth the distance from the camera.</param>
    /// <param name="camera">Looks there.</param>
    public static Vector3 ScreenToWorldPos(this Component component, Transform transform, Camera camera) => camera.ScreenToWorld(transform.Position);
    public static Vector2 WorldToScreenPos(this Component component, Vector3 world, Camera camera) => XUtility.WorldToScreenPos(world, camera);
}
