namespace Lumetto.CodingTools;

public sealed class EulerAnglesInfoBehaviour : InformationBehaviour<EulerAngles.Information>
{
    [Authored] bool _updateRotation = true;
    [Authored] bool _updateEulerAngle;

    public bool UpdateRotation { get => _updateRotation; init => _updateRotation = value; }
    public bool UpdateEulerAngle { get => _updateEulerAngle; init => _updateEulerAngle = value; }
}
