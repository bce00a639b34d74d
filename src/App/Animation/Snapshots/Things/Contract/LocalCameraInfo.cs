namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in its parent's space and what it sees.</summary>
public class LocalCameraInfo : AbstractInformation<LocalCameraInfo.Information>
{
    public override void Save(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        state.localPosition = Transform.LocalPosition;
        state.localEulerAngles = Transform.LocalEuler;
        state.orthographic = camera.IsOrthographic;
        state.orthographicSize = camera.OrthographicSize;
        state.fieldofView = camera.FieldOfView;
    }

    public override void Switch(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        Transform.LocalPosition = state.localPosition;
        Transform.LocalEuler = state.localEulerAngles;
        camera.IsOrthographic = state.orthographic;
        camera.OrthographicSize = state.orthographicSize;
        camera.FieldOfView = state.fieldofView;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles;
        public bool orthographic;
        public float orthographicSize, fieldofView;
    }
}
