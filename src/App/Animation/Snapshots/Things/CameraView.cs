/*
 * Holds the projection settings that camera states share; CameraInformation fills or applies them
 * after the base class has handled the camera's place.
 */
namespace Lumetto.CodingTools;

/// <summary>What a camera sees, wherever it stands.</summary>
[Serializable]
public abstract class CameraView : InformationBase
{
    public bool orthographic;
    /// <summary>
    /// Both are stored and put back whichever projection is in use, so neither is lost when it
    /// changes.
    /// </summary>
    public float orthographicSize, fieldofView;

    internal void Read(Camera camera)
    {
        orthographic = camera.IsOrthographic;
        orthographicSize = camera.OrthographicSize;
        fieldofView = camera.FieldOfView;
    }

    internal void Apply(Camera camera)
    {
        camera.IsOrthographic = orthographic;
        camera.OrthographicSize = orthographicSize;
        camera.FieldOfView = fieldofView;
    }
}
