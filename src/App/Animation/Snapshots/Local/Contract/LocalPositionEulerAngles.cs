namespace Lumetto.CodingTools;

/// <summary>Place and turn in the parent's space.</summary>
public class LocalPositionEulerAngles : AbstractInformation<LocalPositionEulerAngles.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        state.localPosition = Transform.LocalPosition;
        state.localEulerAngles = Transform.LocalEuler;
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Transform.LocalPosition = state.localPosition;
        Transform.LocalEuler = state.localEulerAngles;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles;
    }
}
