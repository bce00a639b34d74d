/*
 * Offers the same lookup from a Transform or a Camera, each asking its own Get for the CameraInfo
 * list.
 */
namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="CameraInfo"/> by their names.</summary>
public static class CameraInfoExtension
{
    public static CameraInfo.Information? GetCameraInformation(this Transform transform, string desc) => transform.Get<CameraInfo>()?.Find(desc);
    public static CameraInfo.Information? GetCameraInformation(this Camera camera, string desc) => camera.Get<CameraInfo>()?.Find(desc);
    /// <summary>
    /// Without the list or the name, neither the place nor the view changes.
    /// </summary>
    public static void SetCameraInfo(this Transform transform, string desc) => transform.Get<CameraInfo>()?.Set(desc);
    public static void SetCameraInfo(this Camera camera, string desc) => camera.Get<CameraInfo>()?.Set(desc);
}
