/*
 * Tells which parts of an element's layout a clip blends; the switches for turning are inherited.
 * The mixer skips a part that is switched off, so this clip adds no weight to it.
 */
namespace Lumetto.CodingTools;

public sealed class RectTransformInfoBehaviour : TurnBehaviour<RectTransformInfo.Information>
{
    [Authored] bool _updateAnchorPosition = true;
    [Authored] bool _updateScale = true;
    /// <summary>
    /// Size, anchors and pivot are off by default, so a clip leaves them alone until they are
    /// switched on.
    /// </summary>
    [Authored] bool _updateSizeDleta;
    [Authored] bool _updateAnchorMin;
    [Authored] bool _updateAnchorMax;
    [Authored] bool _updatePivot;

    public bool UpdateAnchorPosition { get => _updateAnchorPosition; init => _updateAnchorPosition = value; }
    public bool UpdateScale { get => _updateScale; init => _updateScale = value; }
    public bool UpdateSizeDleta { get => _updateSizeDleta; init => _updateSizeDleta = value; }
    public bool UpdateAnchorMin { get => _updateAnchorMin; init => _updateAnchorMin = value; }
    public bool UpdateAnchorMax { get => _updateAnchorMax; init => _updateAnchorMax = value; }
    public bool UpdatePivot { get => _updatePivot; init => _updatePivot = value; }
}
