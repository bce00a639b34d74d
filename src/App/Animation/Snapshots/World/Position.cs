namespace Lumetto.CodingTools;

/// <summary>Where an object stands in the world.</summary>
public class Position : AbstractInformation<Position.Information>
{
    public override void Save(int index) => _list[index].position = Transform.Position;
    public override void Switch(int index) => Transform.Position = _list[index].position;

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position;
    }
}
