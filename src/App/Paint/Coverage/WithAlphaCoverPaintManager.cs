using Zorbly.Paint;

namespace Lumetto.CodingTools;

/// <summary>Reveals a picture on a model, with round marks; where the picture is clear, the model stays as it is.</summary>
public class WithAlphaCoverPaintManager : CoverPaintBase
{
    static WithAlphaCoverPaintManager? _instance;

    public static WithAlphaCoverPaintManager Instance => _instance ??= new();

    public override void CreateMaterials() => MakeMaterials("Lumetto/Tamsary/TextureBrushWithAlpha");
    public override void OnDrawEachCoord(float x, float y) => PaintMarks.Disc(Batch, new(x, y), Half);

    public override void Destroy()
    {
        base.Destroy();
        _instance = null;
    }
}
