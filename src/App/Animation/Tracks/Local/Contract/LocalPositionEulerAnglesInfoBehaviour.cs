namespace Lumetto.CodingTools;

public sealed class LocalPositionEulerAnglesInfoBehaviour : InformationBehaviour<LocalPositionEulerAngles.Information>
{
    [Authored] bool _updatePosition = true;
    [Authored] bool _updateRotation = true;
    [Authored] bool _updateEulerAngle;

    public bool UpdatePosition { get => _updatePosition; init => _updatePosition = value; }
    public bool UpdateRotation { get => _updateRotation; init => _updateRotation = value; }
    public bool UpdateEulerAngle { get => _updateEulerAngle; init => _updateEulerAngle = value; }
}
