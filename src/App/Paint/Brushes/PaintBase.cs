namespace Lumetto.JypTools;

/// <summary>
/// What all painters share: they find the point of a model's texture under a finger, and tell how much is painted.
/// Texture coordinates run from (0, 0) at the lower left to (1, 1); (-1, -1) stands for a miss. Two kits have it under
/// their names; this one stands at the root, so that the painters are of both.
/// </summary>
public abstract class PaintBase
{
    protected static readonly Vector2 Missed = new(-1);

    const float reach = 1000;

    protected float _brushScale = 0.08f;

    /// <summary>2 for the mesh's second texture coordinates, anything else for the first.</summary>
    protected int _uvIndex = 1;
    protected Camera? _camera;

    /// <summary>A part of the painted object's name.</summary>
    protected string _modelName = "";
    protected Action? _paintSuccessAction;
    protected Action<float>? _whiteProgressAction, _blackProgressAction;

    /// <summary>Pixels count as light or dark by their brightness, not by their red alone.</summary>
    protected bool _isShv;
    protected float _brightness;

    protected Vector3 _uvWorldPosition;
    protected Vector2 _screenPosition, _textureCoord;
    protected MeshCollider? _meshCollider;

    /// <summary>Where the last ray met <see cref="_meshCollider"/>; -1 if the texture coordinate came in another way.</summary>
    private protected int Triangle = -1;

    public Vector2 TextureCoord => _textureCoord;

    public void SetUVIndex(int uvIndex) => _uvIndex = uvIndex;
    public void SetBrushScale(float brushScale) => _brushScale = brushScale;
    public void SetWhiteProgressAction(Action<float>? action) => _whiteProgressAction = action;
    public void SetBlackProgressAction(Action<float>? action) => _blackProgressAction = action;
    public void SetPaintSuccessAction(Action? action) => _paintSuccessAction = action;
    public void UseSHV(bool isShv, float brightness) => (_isShv, _brightness) = (isShv, brightness);

    public RenderTexture CreateRenderTexture(int renderTextureSize) => new(renderTextureSize, renderTextureSize);

    /// <summary>A small picture of one colour.</summary>
    public Texture2D GetMiniTexture(Color color, int size)
    {
        var pixels = new Pixel[size * size];
        Array.Fill(pixels, color);
        return new(size, size, pixels);
    }

    /// <summary>Painters that stamp one mark for each call do it here.</summary>
    public virtual void Painting(Vector2 screenPosition) => _screenPosition = screenPosition;

    /// <summary>Looks what is under the screen position. False if it isn't the model.</summary>
    public bool HitUVPosition()
    {
        var found = ScreenPosToUV(_screenPosition);
        if (found != Missed || !IsOfKit) _textureCoord = found;
        if (found == Missed) return false;
        if (IsOfKit) Log.Info(found.ToString());
        _paintSuccessAction?.Invoke();
        return true;
    }

    /// <summary>The kit's own painters keep the last point through a miss, and write each one to the log.</summary>
    private protected virtual bool IsOfKit => true;

    /// <summary>The point of the model's texture under a point of the screen. A model without a mesh to paint on hides those behind it.</summary>
    public virtual Vector2 ScreenPosToUV(Vector2 screenPos)
    {
        Triangle = -1;
        if (_camera == null) return Missed;
        foreach (var hit in Physics.RaycastAll(_camera.ScreenRay(screenPos), reach))
        {
            if (!hit.Object.Name.Contains(_modelName, StringComparison.Ordinal)) continue;
            if (hit.Collider is not MeshCollider { Mesh: not null } mesh) return Missed;
            _meshCollider = mesh;
            Triangle = hit.Triangle;
            return _uvIndex == 2 ? hit.Uv2 : hit.Uv;
        }
        return Missed;
    }

    /// <summary>A copy of a painted texture, which becomes the caller's.</summary>
    /// <param name="material">Shows the copy from now on.</param>
    /// <param name="isProgress">Tells the shares of dark and light pixels.</param>
    /// <param name="isSave">Writes it to <paramref name="path"/> as a PNG file.</param>
    public Texture2D SaveTexture(RenderTexture renderTexture, Material? material, bool isProgress, bool isSave, string path)
    {
        var read = renderTexture.Read();
        material?.MainTexture = read;
        if (isProgress && (_whiteProgressAction ?? _blackProgressAction) is not null) TellShares(read.Pixels);
        if (isSave) File.WriteAllBytes(path, read.ToPng());
        return read;
    }

    void TellShares(Pixel[] pixels)
    {
        int dark = 0, light = 0;
        foreach (var pixel in pixels)
        {
            float value = Math.Max(pixel.R, Math.Max(pixel.G, pixel.B)) / 255f;
            if (_isShv ? value < 1 - _brightness : pixel.R == 0) dark++;
            if (_isShv ? value > _brightness : pixel.R == 255) light++;
        }
        _blackProgressAction.Tell((float)dark / pixels.Length);
        _whiteProgressAction.Tell((float)light / pixels.Length);
    }
}
