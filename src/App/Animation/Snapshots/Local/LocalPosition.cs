namespace Lumetto.CodingTools;

/// <summary>Where an object stands in its parent's space.</summary>
public class LocalPosition : AbstractInformation<LocalPosition.Information>
{
    public override void Save(int index) => _list[index].localPosition = Transform.LocalPosition;
    public override void Switch(int index) => Transform.LocalPosition = _list[index].localPosition;

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition;
    }
}
