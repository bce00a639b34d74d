/*
 * Varies the base painter with its own single instance, a preferred shader and a larger brush.
 */
namespace Lumetto.JypTools;

/// <summary>Paints with a brush of its full size.</summary>
public class PaintManager : CodingTools.PaintManager
{
    static PaintManager? _instance;

    public static new PaintManager Instance => _instance ??= new();

    private protected override bool IsOfKit => true;
    /// <summary>
    /// Falls back to the base painter's material when the shader isn't found.
    /// </summary>
    private protected override Material MakeMaterial() =>
        Resources.Load<Shader>("Shader/EasyPaint-Unlit-TransparentColorTexture") is { } shader ? new(shader) : base.MakeMaterial();

    public override void Init(string modelName, Texture brush, Color color, int renderTextureSize, Camera? camera = null)
    {
        base.Init(modelName, brush, color, renderTextureSize, camera);
        // Must follow base.Init, which sets the scale to 0.1.
        SetBrushScale(1);
    }

    public new void Destroy()
    {
        base.Destroy();
        // The base clears only its own class's instance.
        _instance = null;
    }
}
