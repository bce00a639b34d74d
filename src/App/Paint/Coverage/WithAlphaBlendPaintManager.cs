/*
 * Keeps two textures, the cache with the finished layers and the result, and a blend material that
 * lays the present picture over the cache by way of the painter's record. Painting calls write to
 * that record through the chosen painter, then Render composes the result from the cache.
 * SaveToCache ends a layer by copying the result to the cache and emptying the record. Init must
 * come first, since it makes the textures and the material.
 */
namespace Lumetto.CodingTools;

/// <summary>
/// Paints one colour or pattern over another. The strokes of a layer are a mask, through which its picture lies on what was
/// painted before. Another brush or picture begins a new layer.
/// </summary>
public class WithAlphaBlendPaintManager
{
    static WithAlphaBlendPaintManager? _instance;

    PaintType _paintType;
    Color _backgroundColor;
    Material? _blendMaterial;
    RenderTexture? _resultRenderTexture, _cacheRenderTexture;

    public static WithAlphaBlendPaintManager Instance => _instance ??= new();

    public CoverPaintBase CoverPaintManager => _paintType == PaintType.UI ? UIPaintManager.Instance : NoAlphaCoverPaintManager.Instance;
    public Vector2 TextureCoord => CoverPaintManager.TextureCoord;

    public RenderTexture? GetResultRenderTexture() => _resultRenderTexture;
    /// <summary>
    /// Calls go to the other painter from here on, but the blend material still reads the record of
    /// the painter that Init set up, so Init has to follow.
    /// </summary>
    public void ChangePaintType(PaintType paintType) => _paintType = paintType;
    public void SetUVIndex(int uvIndex) => CoverPaintManager.SetUVIndex(uvIndex);
    public void SetBrushScale(float brushScale) => CoverPaintManager.SetBrushScale(brushScale);

    /// <summary>Begins a new picture. A model may go on showing the one before, which is the scene's from now on.</summary>
    public void Init(string modelName, Texture brushTexture, Texture? pictureTexture, Texture? originTexture, Color backgroundColor, PaintType paintType,
        float brushScale, Camera? camera, int renderTextureSize)
    {
        // Set first, since the other Init picks its painter by it.
        _paintType = paintType;
        Init(modelName, brushTexture, pictureTexture, originTexture, backgroundColor, brushScale, camera, renderTextureSize);
    }

    public void Init(string modelName, Texture brushTexture, Texture? pictureTexture, Texture? originTexture, Color backgroundColor,
        float brushScale, Camera? camera, int renderTextureSize)
    {
        var painter = CoverPaintManager;
        // Makes a new record each time, so it must run before the blend material takes that as
        // _ColorTex.
        painter.Init(modelName, brushTexture, pictureTexture, originTexture, brushScale, camera, renderTextureSize);
        // With alpha 0, Render(true) starts from a see-through background.
        _backgroundColor = backgroundColor.WithAlpha(0);
        _resultRenderTexture = painter.CreateRenderTexture(renderTextureSize);
        _cacheRenderTexture = painter.CreateRenderTexture(renderTextureSize);
        Blit(originTexture, _cacheRenderTexture, true);
        _blendMaterial = new("Lumetto/GlossmereBlendColor");
        _blendMaterial.SetTexture("_ColorTex", painter.GetProgressTexture());
        _blendMaterial.MainTexture = _cacheRenderTexture;
        _blendMaterial.SetTexture("_MainTex2", pictureTexture);
        Render(true);
        SaveToCache();
    }

    public void Painting(Vector2 screenPosition, bool lerp)
    {
        // Marks go only to the record; the painter's own picture stays as it is.
        CoverPaintManager.PaintingProgress(screenPosition, lerp);
        Render(false);
    }

    public void PaintingByUV(Vector2 UV, bool lerp)
    {
        CoverPaintManager.PaintingProgressByUV(UV, lerp);
        Render(false);
    }

    public void AreaPaint(Vector2 uvStartPos, Vector2 uvEndPos)
    {
        CoverPaintManager.AreaPaint(uvStartPos, uvEndPos, true);
        Render(false);
    }

    public void EndPaint() => CoverPaintManager.EndPaint();

    /// <summary>Begins a new layer.</summary>
    public void SetBrushTexture(Texture brushTexture, Texture? pictureTexture, bool changeBrushSize)
    {
        // Must come before the new picture is set: it renders once more, and the strokes so far
        // would otherwise take on the next picture.
        SaveToCache();
        CoverPaintManager.SetBrushTexture(brushTexture, pictureTexture, changeBrushSize);
        _blendMaterial!.SetTexture("_MainTex2", pictureTexture);
    }

    /// <summary>Ends the layer: what it shows is what the next one lies on.</summary>
    public void SaveToCache()
    {
        // The result has to be up to date before it is copied, and the record may be emptied only
        // after that, or the layer's strokes would be lost.
        Render(false);
        Blit(_resultRenderTexture, _cacheRenderTexture!, true);
        CoverPaintManager.ResetProgressTexture();
    }

    /// <summary>Starts over.</summary>
    public void ResetPaint(Texture? originTexture)
    {
        CoverPaintManager.ResetProgressTexture();
        Blit(originTexture, _cacheRenderTexture!, true);
        Render(true);
    }

    public void Render(bool clearColor) => Blit(_cacheRenderTexture, _resultRenderTexture!, _blendMaterial!, clearColor);

    public void Blit(Texture? origin, RenderTexture target, bool clearColor)
    {
        if (clearColor) ClearRenderTexture(target, Color.Clear);
        if (origin != null) Picture.Copy(origin, target);
    }

    public void Blit(Texture? origin, RenderTexture target, Material material, bool clearColor)
    {
        if (clearColor) ClearRenderTexture(target, _backgroundColor);
        if (origin != null) Picture.Copy(origin, target, material);
    }

    /// <summary>Frees all that it and its painter made: for scenes that end.</summary>
    public void Destroy()
    {
        foreach (var made in (Asset?[])[_resultRenderTexture, _cacheRenderTexture, _blendMaterial]) made?.Unload();
        CoverPaintManager.Destroy();
        // Another instance can be made with new, and its end must not drop the shared one.
        if (ReferenceEquals(_instance, this)) _instance = null;
    }

    public void ClearRenderTexture(RenderTexture target, Color color) => Picture.DrawInto(target, static _ => { }, color);

    /// <summary>How much the present layer covers. Only full strokes count, whatever is asked.</summary>
    public float GetProgress(float minWhiteValue) => CoverPaintManager.GetProgress(0.999f);

    /// <summary>
    /// Here minWhiteValue does count. The block is given in shares of the record's side: on 512
    /// pixels, xPercent 0.25 and blockWidthPercent 0.5 read columns 128 to 383.
    /// </summary>
    public float GetProgress(float xPercent, float yPercent, float blockWidthPercent, float blockHeightPercent, float minWhiteValue) =>
        CoverPaintManager.GetProgress(xPercent, yPercent, blockWidthPercent, blockHeightPercent, minWhiteValue);

    /// <summary>
    /// Covered pixels under the mask are divided by the whole block, so a mask over half of it
    /// gives 0.5 at most.
    /// </summary>
    public float GetProgress(float xPercent, float yPercent, float blockWidthPercent, float blockHeightPercent, Texture? limitTexture, float minWhiteValue) =>
        CoverPaintManager.GetProgress(xPercent, yPercent, blockWidthPercent, blockHeightPercent, limitTexture, minWhiteValue);
}
