/*
 * Holds a clip's two sizes and whether it scales the object.
 */
namespace Lumetto.CodingTools;

public sealed class ScaleInfoBehaviour : InformationBehaviour<Scale.Information>
{
    [Authored] bool _updateScale = true;

    public bool UpdateScale { get => _updateScale; init => _updateScale = value; }
}
