namespace Lumetto.CodingTools;

/// <summary>
/// Paints with sprites that lie before a camera of their own. After so many of them, what it sees becomes the ground for the
/// next ones, and they are used again. It can have several canvases (levels), and show a mark before it is set, as a sticker.
/// </summary>
public class PaintManager2 : PaintBase
{
    static PaintManager2? _instance;

    const float spacing = 3; // between cameras

    readonly List<RenderTexture> _renderTextureList = [];
    readonly List<Camera> _cameraList = [];
    readonly List<Material> _materialList = [];
    readonly List<Transform> _brushList = [], _brushPool = [];
    Camera? _currentCamera;
    RenderTexture? _currentRenderTexture;
    Material? _currentMaterial;
    Transform? _brushParent, _myTransform, _brushObj;
    int _brushCount, _saveInterval = 200;
    SceneObject? _brush;

    public static PaintManager2 Instance => _instance ??= new();

    /// <summary>Begins new pictures. Models may go on showing those before, which are the scene's from now on.</summary>
    public void Init(string modelName, SceneObject brush, int renderTextureSize, Camera? camera = null)
    {
        Clear(all: false); // also after a scene that ended without Destroy
        _myTransform = new SceneObject("PaintManager").Transform;
        _myTransform.Position = new(-1000, 0, 0);
        (_modelName, _brush) = (modelName, brush);
        _camera = camera ?? Camera.Main;
        UseCamera(0, renderTextureSize);
        SetBrushColor(Color.Black);
        UseSHV(true, 0.95f);
    }

    public void UseCamera(int index, int renderTextureSize)
    {
        if (index > _cameraList.Count - 1) CreateObject(index, renderTextureSize);
        _currentCamera = _cameraList[index];
        _currentMaterial = _materialList[index];
        _currentRenderTexture = _renderTextureList[index];
        _brushParent = _currentCamera.Transform;
    }

    public void CreateObject(int index, int renderTextureSize)
    {
        _currentRenderTexture = CreateRenderTexture(renderTextureSize);
        _renderTextureList.Add(_currentRenderTexture);
        var camera = new SceneObject($"Camera{index}", _myTransform).Add<Camera>();
        camera.Transform.LocalPosition = new(spacing * index, 0, 0);
        camera.Background = new(0.1917f, 0.3048f, 0.4745f, 0);
        camera.CullingMask = 1;
        camera.IsOrthographic = true;
        camera.OrthographicSize = 0.5f;
        camera.Near = -0.5f;
        camera.Far = 0.5f;
        camera.IsSmooth = false;
        camera.Target = _currentRenderTexture;
        _currentCamera = camera;
        _brushParent = camera.Transform;
        _cameraList.Add(camera);

        _currentMaterial = new("Unlit/Color Texture");
        _materialList.Add(_currentMaterial);
        var ground = new SceneObject("Quad", _brushParent).Add<MeshRenderer>();
        ground.Mesh = MeshShapes.Quad();
        ground.SharedMaterial = _currentMaterial;
    }

    public RenderTexture GetRenderTexture(int index, int renderTextureSize)
    {
        if (index > _renderTextureList.Count - 1) CreateObject(index, renderTextureSize);
        return _renderTextureList[index];
    }

    public Material GetMaterial(int index, int renderTextureSize)
    {
        if (index > _materialList.Count - 1) CreateObject(index, renderTextureSize);
        return _materialList[index];
    }

    /// <summary>Marks that lie there already keep their colour.</summary>
    public void SetBrushColor(Color color)
    {
        foreach (var sprite in FreeBrushes()) sprite.Color = color;
    }

    public void SetBrushSprite(Sprite sprite)
    {
        foreach (var brush in FreeBrushes()) brush.Sprite = sprite;
    }

    public void SetSaveInterval(int paintInterval) => _saveInterval = paintInterval;
    public List<Transform> GetBrushs() => _brushList;
    public Transform? GetTransform() => _myTransform;

    public override void OldPainting(Vector2 screenPosition)
    {
        _screenPosition = screenPosition;
        if (!HitUVPosition()) return;
        _uvWorldPosition = Before(_textureCoord);
        _brushPool.RemoveAll(static brush => brush == null);
        if (_brushPool.Count > 0)
        {
            var used = _brushPool[0];
            _brushPool.RemoveAt(0);
            SetPosition(used, false);
            return;
        }
        _brushObj = _brush!.Copy().Transform;
        SetPosition(_brushObj, false);
    }

    /// <summary>Puts a mark where the finger is.</summary>
    /// <param name="isShow">It is only shown, and can still be moved.</param>
    public void SetPosition(Transform obj, bool isShow)
    {
        obj.SetParent(_brushParent);
        obj.LocalPosition = _uvWorldPosition;
        obj.LocalScale = new(_brushScale);
        obj.Object.Active = true;
        if (isShow) return;
        if (!_brushList.Contains(obj)) _brushList.Add(obj); // one that was set may be shown elsewhere and set again
        if (++_brushCount >= _saveInterval) SaveTexture();
    }

    /// <summary>Shows the mark under a point of the screen; (0, 0) stands for the pointer.</summary>
    public void Showing(Vector2 screenPosition)
    {
        _screenPosition = screenPosition == default ? Input.MousePosition : screenPosition;
        if (HitUVPosition())
        {
            _uvWorldPosition = Before(_textureCoord);
            if (_brushObj == null) _brushObj = _brush!.Copy().Transform;
            SetPosition(_brushObj, true);
        }
        else if (_brushObj != null) _brushObj.Object.Active = false;
    }

    /// <summary>Sets the shown mark where it is. False if none is on the model.</summary>
    public bool Affix()
    {
        if (_brushObj == null || !_brushObj.Object.Active)
        {
            CancelAffix();
            return false;
        }
        var set = _brushObj;
        _brushObj = null;
        SetPosition(set, false);
        return true;
    }

    public void CancelAffix()
    {
        if (_brushObj != null) _brushObj.Object.Destroy();
        _brushObj = null;
    }

    /// <summary>Makes what was painted the ground for what comes.</summary>
    public void SaveTexture()
    {
        if (_brushCount == 0) return;
        _brushCount = 0;
        // Marks of this frame have not been seen yet.
        _currentCamera!.Render();
        var before = _currentMaterial!.MainTexture;
        SaveTexture(_currentRenderTexture!, _currentMaterial, true, false, "");
        before?.Unload();
        foreach (var brush in _brushList)
        {
            brush.Object.Active = false;
            _brushPool.Add(brush);
            if (ReferenceEquals(brush, _brushObj)) _brushObj = null;
        }
        _brushList.Clear();
    }

    /// <param name="all">Otherwise the textures and materials stay, for a scene that goes on showing them.</param>
    public void Destroy(bool all)
    {
        Clear(all);
        if (ReferenceEquals(_instance, this)) _instance = null;
    }

    void Clear(bool all)
    {
        if (all)
        {
            foreach (var texture in _renderTextureList) texture.Unload();
            foreach (var material in _materialList)
            {
                material.MainTexture?.Unload();
                material.Unload();
            }
        }
        if (_myTransform != null) _myTransform.Object.Destroy();
        _renderTextureList.Clear();
        _materialList.Clear();
        _cameraList.Clear();
        _brushList.Clear();
        _brushPool.Clear();
        _brushObj = null;
        _brushCount = 0;
    }

    /// <summary>Before the camera's ground.</summary>
    Vector3 Before(Vector2 place) => new(place.X - _currentCamera!.OrthographicSize, place.Y - _currentCamera.OrthographicSize, -0.1f);

    IEnumerable<SpriteRenderer> FreeBrushes() =>
        _brushPool.Select(static brush => brush.Object).Prepend(_brush!).Select(static brush => brush.GetInChildren<SpriteRenderer>(includeInactive: true)).OfType<SpriteRenderer>();
}
