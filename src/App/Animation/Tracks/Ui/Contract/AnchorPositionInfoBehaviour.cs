/*
 * Adds to the inherited settings whether a clip blends the anchored position, which it does by
 * default.
 */
namespace Lumetto.CodingTools;

public sealed class AnchorPositionInfoBehaviour : InformationBehaviour<AnchoredPosition.Information>
{
    [Authored] bool _updateAnchorPosition = true;

    public bool UpdateAnchorPosition { get => _updateAnchorPosition; init => _updateAnchorPosition = value; }
}
