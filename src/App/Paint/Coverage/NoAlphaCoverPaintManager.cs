/*
 * Gives the base painter a shader and a square mark, and shares one instance until Destroy.
 */
using Zorbly.Paint;

namespace Lumetto.CodingTools;

/// <summary>Reveals a solid picture on a model, with square marks.</summary>
public class NoAlphaCoverPaintManager : CoverPaintBase
{
    static NoAlphaCoverPaintManager? _instance;

    public static NoAlphaCoverPaintManager Instance => _instance ??= new();

    public override void CreateMaterials() => MakeMaterials("Lumetto/Tamsary/TextureBrushNoAlpha");
    public override void OnDrawEachCoord(float x, float y) => PaintMarks.Square(Batch, new(x, y), Half);

    public override void Destroy()
    {
        base.Destroy();
        // The next use of Instance makes a new painter, which needs Init before painting.
        _instance = null;
    }
}
