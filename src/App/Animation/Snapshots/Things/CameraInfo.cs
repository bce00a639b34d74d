namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in the world and what it sees.</summary>
public class CameraInfo : AbstractInformation<CameraInfo.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        state.position = Transform.Position;
        state.eulerAngles = Transform.Euler;
        state.Read(Get<Camera>()!);
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Transform.Position = state.position;
        Transform.Euler = state.eulerAngles;
        state.Apply(Get<Camera>()!);
    }

    [Serializable]
    public class Information : CameraView
    {
        public Vector3 position, eulerAngles;
    }
}
