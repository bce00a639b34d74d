namespace Lumetto.CodingTools;

/// <summary>Place, turn and size in the parent's space.</summary>
public class LocalTransformInfo : AbstractInformation<LocalTransformInfo.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        state.localPosition = Transform.LocalPosition;
        state.localEulerAngles = Transform.LocalEuler;
        state.localScale = Transform.LocalScale;
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Transform.LocalPosition = state.localPosition;
        Transform.LocalEuler = state.localEulerAngles;
        Transform.LocalScale = state.localScale;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles, localScale;
    }
}
