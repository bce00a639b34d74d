/*
 * Gives the sprite painter a separate single instance, which Destroy clears so that the next use
 * starts afresh.
 */
namespace Lumetto.JypTools;

/// <inheritdoc/>
public class PaintManager2 : CodingTools.PaintManager2
{
    static PaintManager2? _instance;

    public static new PaintManager2 Instance => _instance ??= new();

    private protected override bool IsOfKit => true;

    public new void Destroy(bool all)
    {
        base.Destroy(all);
        _instance = null;
    }
}
