/*
 * Keeps a camera's local place and its projection in one state, copying both groups in Save and
 * putting them back in Switch. It needs a Camera on the object, and place comes from the
 * Transform.
 */
namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in its parent's space and what it sees.</summary>
public class LocalCameraInfo : AbstractInformation<LocalCameraInfo.Information>
{
    public override void Save(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        (state.localPosition, state.localEulerAngles) = (Transform.LocalPosition, Transform.LocalEuler);
        (state.orthographic, state.orthographicSize, state.fieldofView) = (camera.IsOrthographic, camera.OrthographicSize, camera.FieldOfView);
    }

    /// <summary>
    /// Because the place is local, the same state puts the camera elsewhere in the world once its
    /// parent has moved.
    /// </summary>
    public override void Switch(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        (Transform.LocalPosition, Transform.LocalEuler) = (state.localPosition, state.localEulerAngles);
        (camera.IsOrthographic, camera.OrthographicSize, camera.FieldOfView) = (state.orthographic, state.orthographicSize, state.fieldofView);
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles;
        public bool orthographic;
        /// <summary>
        /// Both are kept whatever orthographic says.
        /// </summary>
        public float orthographicSize, fieldofView;
    }
}
