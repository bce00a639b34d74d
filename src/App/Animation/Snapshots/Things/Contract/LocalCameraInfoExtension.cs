/*
 * Offers the same lookup from a Transform or a Camera, each asking its own Get for the
 * LocalCameraInfo list.
 */
namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="LocalCameraInfo"/> by their names.</summary>
public static class LocalCameraInfoExtension
{
    /// <summary>
    /// Null means that either the list or the name is missing; the two cases look the same to the
    /// caller.
    /// </summary>
    public static LocalCameraInfo.Information? GetLocalCameraInformation(this Transform transform, string desc) => transform.Get<LocalCameraInfo>()?.Find(desc);
    public static LocalCameraInfo.Information? GetLocalCameraInformation(this Camera camera, string desc) => camera.Get<LocalCameraInfo>()?.Find(desc);
    public static void SetLocalCameraInfo(this Transform transform, string desc) => transform.Get<LocalCameraInfo>()?.Set(desc);
    public static void SetLocalCameraInfo(this Camera camera, string desc) => camera.Get<LocalCameraInfo>()?.Set(desc);
}
