namespace Lumetto.CodingTools;

/// <summary>A clip that also scales its object.</summary>
public abstract class WholeTransformBehaviour<TInfo> : MoveAndTurnBehaviour<TInfo> where TInfo : InformationBase, new()
{
    [Authored] bool _updateScale = true;

    public bool UpdateScale { get => _updateScale; init => _updateScale = value; }
}
