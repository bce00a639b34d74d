namespace Lumetto.CodingTools;

/// <summary>Place and turn in the world, and size.</summary>
public class TransformInfo : AbstractInformation<TransformInfo.Information>
{
    public override void Save(int index)
    {
        var state = _list[index];
        state.position = Transform.Position;
        state.eulerAngles = Transform.Euler;
        state.localScale = Transform.LocalScale;
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Transform.Position = state.position;
        Transform.Euler = state.eulerAngles;
        Transform.LocalScale = state.localScale;
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position, eulerAngles, localScale;
    }
}
