namespace Lumetto.CodingTools;

/// <summary>A clip that turns its object: the short way, or through all the degrees between two sets of angles.</summary>
public abstract class TurnBehaviour<TInfo> : InformationBehaviour<TInfo> where TInfo : InformationBase, new()
{
    [Authored] bool _updateRotation = true;
    [Authored] bool _updateEulerAngle;

    public bool UpdateRotation { get => _updateRotation; init => _updateRotation = value; }
    public bool UpdateEulerAngle { get => _updateEulerAngle; init => _updateEulerAngle = value; }
}
