namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in the world and what it sees.</summary>
public class CameraInfo : AbstractInformation<CameraInfo.Information>
{
    public override void Save(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        state.position = Transform.Position;
        state.eulerAngles = Transform.Euler;
        state.orthographic = camera.IsOrthographic;
        state.orthographicSize = camera.OrthographicSize;
        state.fieldofView = camera.FieldOfView;
    }

    public override void Switch(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        Transform.Position = state.position;
        Transform.Euler = state.eulerAngles;
        camera.IsOrthographic = state.orthographic;
        camera.OrthographicSize = state.orthographicSize;
        camera.FieldOfView = state.fieldofView;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position, eulerAngles;
        public bool orthographic;
        public float orthographicSize, fieldofView;
    }
}
