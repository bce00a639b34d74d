namespace Lumetto.CodingTools;

/// <summary>A clip that also moves its object.</summary>
public abstract class MoveAndTurnBehaviour<TInfo> : TurnBehaviour<TInfo> where TInfo : InformationBase, new()
{
    [Authored] bool _updatePosition = true;

    public bool UpdatePosition { get => _updatePosition; init => _updatePosition = value; }
}
