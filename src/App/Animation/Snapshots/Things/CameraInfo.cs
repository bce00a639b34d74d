namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in the world and what it sees.</summary>
public class CameraInfo : AbstractInformation<CameraInfo.Information>
{
    public override void Save(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        (state.position, state.eulerAngles) = (Transform.Position, Transform.Euler);
        (state.orthographic, state.orthographicSize, state.fieldofView) = (camera.IsOrthographic, camera.OrthographicSize, camera.FieldOfView);
    }

    public override void Switch(int index)
    {
        var (state, camera) = (_list[index], Get<Camera>()!);
        (Transform.Position, Transform.Euler) = (state.position, state.eulerAngles);
        (camera.IsOrthographic, camera.OrthographicSize, camera.FieldOfView) = (state.orthographic, state.orthographicSize, state.fieldofView);
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position, eulerAngles;
        public bool orthographic;
        public float orthographicSize, fieldofView;
    }
}
