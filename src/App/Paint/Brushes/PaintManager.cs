using Zorbly.Paint;

namespace Lumetto.CodingTools;

/// <summary>Paints in one colour: each call stamps the brush once.</summary>
public class PaintManager : PaintBase
{
    static PaintManager? _instance;

    RenderTexture? _renderTexture;
    Material? _material;
    int _renderTextureSize, _brushSize;
    QuadBatch? batch;

    public static PaintManager Instance => _instance ??= new();

    private protected virtual Material MakeMaterial() => new("Custom/Painting");

    /// <summary>Begins a new picture. A model may go on showing the one before, which is the scene's from now on.</summary>
    public virtual void Init(string modelName, Texture brush, Color color, int renderTextureSize, Camera? camera = null)
    {
        _camera = camera ?? Camera.Main;
        (_modelName, _renderTextureSize) = (modelName, renderTextureSize);
        _renderTexture = CreateRenderTexture(renderTextureSize);
        InitRenderTexture(color);
        _material = MakeMaterial();
        _brushScale = 0.1f;
        SetBrushTexture(brush);
        UseSHV(true, 0.95f);
    }

    public void InitRenderTexture(Color color) => Picture.DrawInto(_renderTexture, static _ => { }, color);

    public void SetBrushTexture(Texture brush)
    {
        _material!.MainTexture = brush;
        _brushSize = brush.Width;
    }

    public void SetBrushColor(Color color) => _material!.Color = color;
    public RenderTexture? GetRenderTexture() => _renderTexture;

    public override void OldPainting(Vector2 screenPosition)
    {
        _screenPosition = screenPosition;
        if (!HitUVPosition()) return;
        Picture.DrawInto(_renderTexture, drawn =>
        {
            batch = drawn;
            batch.Material = _material;
            OnDrawEachCoord(_textureCoord.X, _textureCoord.Y);
        });
    }

    /// <summary>Draws the brush with its middle at a point of the texture.</summary>
    public virtual void OnDrawEachCoord(float x, float y) => PaintMarks.Square(batch!, new(x, y), Half);

    public void Destroy()
    {
        _renderTexture?.Unload();
        _material?.Unload();
        if (ReferenceEquals(_instance, this)) _instance = null;
    }

    float Half => _brushScale * _brushSize * 0.5f / _renderTextureSize;
}
