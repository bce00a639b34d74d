/*
 * Carries a clip's position record and a flag for whether it moves the object.
 */
namespace Lumetto.CodingTools;

public sealed class PositionInfoBehaviour : InformationBehaviour<Position.Information>
{
    /// <summary>
    /// On unless a clip clears it; PositionInfoMixerBehaviour reads it as the condition for
    /// blending.
    /// </summary>
    [Authored] bool _updatePosition = true;

    public bool UpdatePosition { get => _updatePosition; init => _updatePosition = value; }
}
