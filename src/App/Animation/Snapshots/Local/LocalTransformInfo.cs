namespace Lumetto.CodingTools;

/// <summary>Place, turn and size in the parent's space.</summary>
public class LocalTransformInfo : AbstractInformation<LocalTransformInfo.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        (state.localPosition, state.localEulerAngles, state.localScale) = (Transform.LocalPosition, Transform.LocalEuler, Transform.LocalScale);
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        (Transform.LocalPosition, Transform.LocalEuler, Transform.LocalScale) = (state.localPosition, state.localEulerAngles, state.localScale);
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles, localScale;
    }
}
