namespace Lumetto.CodingTools;

/// <summary>Where an object stands in the world and how it is turned there.</summary>
public class PositionEulerAngles : AbstractInformation<PositionEulerAngles.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        state.position = Transform.Position;
        state.eulerAngles = Transform.Euler;
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Transform.Position = state.position;
        Transform.Euler = state.eulerAngles;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position, eulerAngles;
    }
}
