using Zorbly.Paint;

namespace Lumetto.CodingTools;

/// <summary>
/// Reveals a picture where the finger passes, and keeps a record of what is covered, which tells how much of an area is done.
/// Each call is one sample of a stroke; <see cref="EndPaint"/> when the finger lifts.
/// </summary>
public abstract class CoverPaintBase : PaintBase
{
    const float measureInterval = 0.2f; // real seconds

    /// <summary>Of a brush: nothing is cut off there.</summary>
    static readonly Rect middle = new(0.5f, 0.5f, 0, 0);

    readonly PaintStroke stroke = new();
    readonly List<Mark> marks = [];

    /// <summary>Of the pictures before this one. Scenes may go on showing them as masks, until the painter goes.</summary>
    readonly List<RenderTexture> olderRecords = [];

    /// <summary>The record starts light and gets dark. Set it before <see cref="Init"/>.</summary>
    public bool progressAntiColor;

    /// <summary>The longest gap that a stroke leaves between two marks, in texture units. An even line needs less than half a mark.</summary>
    public float PaintMaxDistance = 0.2f;

    /// <summary>Half the side, in world units, of marks that stand upright before the camera. With 0 they follow the texture, and so does their size.</summary>
    public float UprightSize;

    Texture2D? _progressReaderTex, _limitProgressReaderTex;
    RenderTexture? _progressTexture, _whiteBrushTexture, _colorTexture, _renderTexture;
    protected Material? _material, _progressMat, _areaPaintMat, _areaPaintProgressMat;
    int _renderTextureSize, _brushSize;
    Vector2 _lastUVPos = Missed;
    float _lastGetProgressTime = -1, _lastProgress;
    Texture2D? point; // for one pixel
    QuadBatch? batch;

    // ---- set-up ----

    /// <summary>Begins a new picture. A model may go on showing the one before, which is the scene's from now on.</summary>
    /// <param name="brushTexture">Its clear parts leave what they cover as it is.</param>
    /// <param name="pictureTexture">What is revealed.</param>
    /// <param name="originTexture">What is seen before.</param>
    public void Init(string modelName, Texture brushTexture, Texture? pictureTexture, Texture? originTexture, float brushScale, Camera? camera, int renderTextureSize)
    {
        EndPaint();
        _camera = camera ?? Camera.Main;
        if (_whiteBrushTexture == null) _whiteBrushTexture = Plain(progressAntiColor ? Color.Black : Color.White);
        InitRenderTexture(modelName, originTexture, renderTextureSize);
        if (_progressTexture != null) olderRecords.Add(_progressTexture);
        _progressTexture = CreateRenderTexture(renderTextureSize);
        ResetProgressTexture();
        FreeMaterials();
        CreateMaterials();
        _brushScale = brushScale;
        SetBrushTexture(brushTexture, pictureTexture, true);
    }

    /// <summary>Goes on with another model. The one before may go on showing its texture, which is the scene's from now on.</summary>
    public void ChangePaintTarget(string modelName, Texture? originTexture, int renderTextureSize) => InitRenderTexture(modelName, originTexture, renderTextureSize);

    public virtual void SetBrushTexture(Texture brushTexture, Texture? pictureTexture, bool changeBrushSize)
    {
        _material!.SetTexture("_Brush", brushTexture);
        _material.MainTexture = pictureTexture;
        _progressMat!.SetTexture("_Brush", brushTexture);
        _progressMat.MainTexture = _whiteBrushTexture;
        _areaPaintMat!.MainTexture = pictureTexture;
        _areaPaintProgressMat!.MainTexture = _whiteBrushTexture;
        if (changeBrushSize) _brushSize = brushTexture.Width;
    }

    /// <summary>Paints one colour in place of a picture.</summary>
    public void SetPaintColor(Texture brushTexture, Color color, bool changeBrushSize)
    {
        if (_colorTexture == null) _colorTexture = Plain(color);
        else Fill(_colorTexture, color);
        SetBrushTexture(brushTexture, _colorTexture, changeBrushSize);
    }

    /// <summary>Makes the four materials.</summary>
    public abstract void CreateMaterials();

    private protected void MakeMaterials(string shader)
    {
        _material = new(shader);
        _progressMat = new(shader);
        _areaPaintMat = new(shader);
        _areaPaintProgressMat = new(shader);
    }

    public virtual Texture? GetPaintTexture() => _material?.MainTexture;
    public RenderTexture? GetRenderTexture() => _renderTexture;
    public RenderTexture? GetProgressTexture() => _progressTexture;

    /// <summary>Brings back a record that was kept.</summary>
    public void SetProgressTexture(Texture target) => Fill(_progressTexture, Color.Black, target);
    public void ResetProgressTexture() => Fill(_progressTexture, progressAntiColor ? Color.White : Color.Black);

    /// <summary>Frees all that the painter made.</summary>
    public virtual void Destroy()
    {
        foreach (var texture in (Texture?[])[_progressReaderTex, _limitProgressReaderTex, _progressTexture, _whiteBrushTexture, _colorTexture, _renderTexture, point, .. olderRecords]) texture?.Unload();
        FreeMaterials();
    }

    // ---- painting ----

    /// <param name="recordProgress">What is painted counts as covered.</param>
    /// <param name="lerp">Fills the way since the last sample.</param>
    public void Painting(Vector2 screenPosition, bool recordProgress, bool lerp) => Paint(screenPosition, true, recordProgress, lerp);
    public void PaintingWithoutProgress(Vector2 screenPosition, bool lerp) => Paint(screenPosition, true, false, lerp);
    public void PaintingProgress(Vector2 screenPosition, bool lerp) => Paint(screenPosition, false, true, lerp);

    public void PaintingByUV(Vector2 UV, bool recordProgress, bool lerp) => PaintAt(UV, true, recordProgress, lerp);
    public void PaintingByUVWithoutProgress(Vector2 UV, bool lerp) => PaintAt(UV, true, false, lerp);
    public void PaintingProgressByUV(Vector2 UV, bool lerp) => PaintAt(UV, false, true, lerp);

    /// <summary>The next sample begins a new stroke.</summary>
    public void EndPaint()
    {
        _textureCoord = _lastUVPos = Missed;
        stroke.End();
    }

    public void RenderToRenderTexture(Vector2 textureCoord)
    {
        UpdateBrushData(textureCoord);
        Draw(_renderTexture, _material, () => OnDrawEachCoord(textureCoord.X, textureCoord.Y));
    }

    public void RenderToProgressTexture(Vector2 textureCoord)
    {
        UpdateBrushData(textureCoord);
        Draw(_progressTexture, _progressMat, () => OnDrawEachCoord(textureCoord.X, textureCoord.Y));
    }

    /// <summary>Tells the material which part of the picture lies under the brush.</summary>
    public void UpdateBrushData(Vector2 textureCoord)
    {
        _material!.SetTextureScale("_MainTex", new(2 * Half));
        _material.SetTextureOffset("_MainTex", textureCoord - new Vector2(Half));
    }

    /// <summary>Stamps between the last two samples of a stroke, if they lie further apart than <see cref="PaintMaxDistance"/>.</summary>
    public void UVLerpPaint(Action<Vector2> action)
    {
        if (!IsInside(_lastUVPos)) return;
        var way = _textureCoord - _lastUVPos;
        int between = way.Length() <= Step ? 0 : (int)(way.Length() / Step);
        for (int i = 1; i <= between; i++) action(_lastUVPos + way * (i / (between + 1f)));
    }

    /// <summary>Reveals all between two corners.</summary>
    public void AreaPaint(Vector2 uvStartPos, Vector2 uvEndPos, bool recordProgress)
    {
        Draw(_renderTexture, _areaPaintMat, Area);
        if (recordProgress) Draw(_progressTexture, _areaPaintProgressMat, Area);

        void Area() => batch!.Quad(null, new(uvStartPos, 0), new(uvStartPos.X, uvEndPos.Y, 0), new(uvEndPos, 0), new(uvEndPos.X, uvStartPos.Y, 0), middle, Color.White);
    }

    /// <summary>Draws a mark with its middle at a point of the texture.</summary>
    public abstract void OnDrawEachCoord(float x, float y);

    /// <summary>The batch that a mark goes to, and half its side in texture units.</summary>
    private protected QuadBatch Batch => batch!;
    private protected float Half => _brushScale * _brushSize * 0.5f / _renderTextureSize;

    // ---- how much is covered ----

    public float GetProgress(float minWhiteValue) => GetProgress(0, 0, 1, 1, minWhiteValue);

    /// <summary>The share of a block's pixels that are covered. Asked again within 0.2 s, the answer is the same, whatever is asked.</summary>
    public float GetProgress(float xPercent, float yPercent, float blockWidthPercent, float blockHeightPercent, float minWhiteValue) =>
        GetProgress(xPercent, yPercent, blockWidthPercent, blockHeightPercent, null, minWhiteValue);

    /// <summary>The same, counting only pixels that a mask has.</summary>
    public float GetProgress(float xPercent, float yPercent, float blockWidthPercent, float blockHeightPercent, Texture? limitTexture, float minWhiteValue)
    {
        if (_lastGetProgressTime > 0 && Time.RealNow - _lastGetProgressTime < measureInterval) return _lastProgress;
        _lastGetProgressTime = MathF.Max(Time.RealNow, 1e-6f);
        float side = _progressTexture!.Width;
        var block = new RectInt((int)(side * xPercent), (int)(side * yPercent), (int)(side * blockWidthPercent), (int)(side * blockHeightPercent));
        if (block.Width <= 0 || block.Height <= 0) return _lastProgress = 0;

        var covered = Read(_progressTexture, ref _progressReaderTex, block);
        Pixel[]? limit = null;
        if (limitTexture != null)
        {
            var mask = RenderTexture.Borrow(_progressTexture.Width, _progressTexture.Height);
            Fill(mask, Color.Clear, limitTexture);
            limit = Read(mask, ref _limitProgressReaderTex, block);
            mask.Return();
        }
        int count = 0;
        for (int i = 0; i < covered.Length; i++)
        {
            float red = covered[i].R / 255f;
            if ((progressAntiColor ? red < 1 - minWhiteValue : red > minWhiteValue) && (limit is null || limit[i].A / 255f > minWhiteValue)) count++;
        }
        return _lastProgress = (float)count / covered.Length;
    }

    /// <summary>How light the record is at one point.</summary>
    public float GetProgressTextureRValue(Vector2 uv)
    {
        int side = _progressTexture!.Width;
        point ??= new(1, 1);
        _progressTexture.Read(point, new(Math.Clamp((int)(uv.X * side), 0, side - 1), Math.Clamp((int)(uv.Y * side), 0, side - 1), 1, 1));
        return point.Pixels[0].R / 255f;
    }

    // ---- details ----

    /// <summary>Half a pixel at least.</summary>
    float Step => MathF.Max(PaintMaxDistance, 0.5f / _renderTextureSize);

    Vector2? Find(Vector2 screen) => ScreenPosToUV(screen) is var found && found == Missed ? null : found;

    void Paint(Vector2 screenPosition, bool image, bool progress, bool lerp)
    {
        _screenPosition = screenPosition;
        if (!HitUVPosition())
        {
            EndPaint();
            return;
        }
        var place = _textureCoord;
        marks.Clear();
        marks.Add(new(place, _meshCollider, Triangle));
        if (lerp) stroke.Go(screenPosition, place, Step, Find, at => marks.Add(new(at, _meshCollider, Triangle)));
        else stroke.Begin(screenPosition, place);
        if (image) Draw(_renderTexture, _material, StampMarks);
        if (progress) Draw(_progressTexture, _progressMat, StampMarks);
        _textureCoord = _lastUVPos = place;
    }

    void PaintAt(Vector2 uv, bool image, bool progress, bool lerp)
    {
        _textureCoord = uv;
        stroke.End();
        if (IsInside(uv))
        {
            _paintSuccessAction?.Invoke();
            marks.Clear();
            marks.Add(new(uv, null, -1));
            if (lerp) UVLerpPaint(at => marks.Add(new(at, null, -1)));
            if (image) Draw(_renderTexture, _material, StampMarks);
            if (progress) Draw(_progressTexture, _progressMat, StampMarks);
        }
        _lastUVPos = uv;
    }

    /// <summary>A point of the texture, and where on a model it lies, if that is known.</summary>
    readonly record struct Mark(Vector2 At, MeshCollider? Model, int Triangle);

    void StampMarks()
    {
        foreach (var mark in marks)
        {
            if (mark.Triangle >= 0 && mark.Model?.Mesh is { } mesh && SurfaceStamp.On(mesh, _uvIndex == 2) is { } surface)
                Lay(surface, mark, mark.Model.Transform);
            else OnDrawEachCoord(mark.At.X, mark.At.Y);
        }
    }

    void Lay(SurfaceStamp surface, Mark mark, Transform model)
    {
        if (UprightSize == 0)
        {
            surface.Draw(Batch, mark.Triangle, mark.At, Half, _renderTextureSize);
            return;
        }
        var above = model.DirectionToLocal(_camera!.Transform.DirectionToWorld(Vector3.UnitY));
        float scale = Vector3.Distance(model.ToWorld(Vector3.UnitY), model.ToWorld(Vector3.Zero));
        surface.Draw(Batch, mark.Triangle, mark.At, Half, _renderTextureSize, above, UprightSize / scale);
    }

    void Draw(RenderTexture? target, Material? material, Action draw) => Picture.DrawInto(target, drawn =>
    {
        batch = drawn;
        batch.Material = material;
        draw();
    });

    void InitRenderTexture(string modelName, Texture? originTexture, int renderTextureSize)
    {
        (_modelName, _renderTextureSize) = (modelName, renderTextureSize);
        _renderTexture = CreateRenderTexture(renderTextureSize);
        Fill(_renderTexture, Color.Black, originTexture);
    }

    RenderTexture Plain(Color color)
    {
        var plain = CreateRenderTexture(8);
        Fill(plain, color);
        return plain;
    }

    static void Fill(RenderTexture? target, Color color, Texture? picture = null)
    {
        Picture.DrawInto(target, static _ => { }, color);
        if (picture != null) Picture.Copy(picture, target);
    }

    static Pixel[] Read(RenderTexture from, ref Texture2D? into, RectInt block)
    {
        if (into == null || into.Width != block.Width || into.Height != block.Height)
        {
            into?.Unload();
            into = new(block.Width, block.Height);
        }
        from.Read(into, block);
        return into.Pixels;
    }

    void FreeMaterials()
    {
        foreach (var material in (Material?[])[_material, _progressMat, _areaPaintMat, _areaPaintProgressMat]) material?.Unload();
    }

    static bool IsInside(Vector2 uv) => uv.X is >= 0 and <= 1 && uv.Y is >= 0 and <= 1;
}
