/*
 * Holds a clip's two local positions and whether it moves the object at all.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionInfoBehaviour : InformationBehaviour<LocalPosition.Information>
{
    [Authored] bool _updatePosition = true;

    public bool UpdatePosition { get => _updatePosition; init => _updatePosition = value; }
}
