namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in its parent's space and what it sees.</summary>
public class LocalCameraInfo() : CameraInformation<LocalCameraInfo.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values =
    [
        Keep(ObjectValues.LocalPosition, static state => ref state.localPosition),
        Keep(ObjectValues.LocalEuler, static state => ref state.localEulerAngles),
    ];

    [Serializable]
    public class Information : CameraView
    {
        public Vector3 localPosition, localEulerAngles;
    }
}
