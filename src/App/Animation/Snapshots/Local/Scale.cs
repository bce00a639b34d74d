namespace Lumetto.CodingTools;

/// <summary>How big an object is in its parent's space.</summary>
public class Scale : AbstractInformation<Scale.Information>
{
    public override void Save(int index) => _list[index].scale = Transform.LocalScale;
    public override void Switch(int index) => Transform.LocalScale = _list[index].scale;

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 scale;
    }
}
