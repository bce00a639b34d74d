namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in the world and what it sees.</summary>
public class CameraInfo() : CameraInformation<CameraInfo.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values =
    [
        Keep(ObjectValues.Position, static state => ref state.position),
        Keep(ObjectValues.Euler, static state => ref state.eulerAngles),
    ];

    [Serializable]
    public class Information : CameraView
    {
        public Vector3 position, eulerAngles;
    }
}
