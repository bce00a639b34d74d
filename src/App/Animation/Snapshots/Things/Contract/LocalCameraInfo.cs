namespace Lumetto.CodingTools;

/// <summary>Where a camera stands in its parent's space and what it sees.</summary>
public class LocalCameraInfo : AbstractInformation<LocalCameraInfo.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        state.localPosition = Transform.LocalPosition;
        state.localEulerAngles = Transform.LocalEuler;
        state.Read(Get<Camera>()!);
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Transform.LocalPosition = state.localPosition;
        Transform.LocalEuler = state.localEulerAngles;
        state.Apply(Get<Camera>()!);
    }

    [Serializable]
    public class Information : CameraView
    {
        public Vector3 localPosition, localEulerAngles;
    }
}
