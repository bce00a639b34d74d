namespace Lumetto.CodingTools;

/// <summary>
/// Lets fingers touch a thing of one scene through its picture in another: takes the finger's place in the picture and
/// looks from there with the camera that renders it. Follows one finger at a time.
/// </summary>
public abstract class VBaseEvent : Component
{
    /// <summary>What shows the picture: an element of the user interface, or a model between two marks.</summary>
    public enum RenderType { RawImage, Model, Null }

    RenderType _renderType = RenderType.Null;
    Camera? _screenCamera;
    RectTransform? _screen;
    Transform? _point0, _point1;
    int _fingerId;

    protected Camera? RenderTexutreCamera;

    /// <summary>A finger that came down on the object is still there.</summary>
    public bool DownState { get; set; }

    /// <param name="screenCamera">Sees the picture; null if it lies on the screen itself.</param>
    /// <param name="screen">Shows the picture.</param>
    /// <param name="renderCamera">Renders the picture.</param>
    public virtual void Init(Camera? screenCamera, RectTransform screen, Camera renderCamera)
    {
        _screenCamera = screenCamera;
        _screen = screen;
        RenderTexutreCamera = renderCamera;
        _renderType = RenderType.RawImage;
    }

    /// <param name="screenCamera">Sees the model.</param>
    /// <param name="point0">Marks the lower left corner of the picture.</param>
    /// <param name="point1">Marks the upper right one.</param>
    /// <param name="renderCamera">Renders the picture.</param>
    public virtual void Init(Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera)
    {
        _screenCamera = screenCamera;
        _point0 = point0;
        _point1 = point1;
        RenderTexutreCamera = renderCamera;
        _renderType = RenderType.Model;
    }

    // ---- what the finger does, with its place on the screen ----

    protected virtual void Began(Vector2 position) { }
    protected virtual void Moved(Vector2 position) { }
    protected virtual void Stationary(Vector2 position) { }
    protected virtual void Ended(Vector2 position) { }

    protected void End(Vector2 position)
    {
        if (!DownState) return;
        DownState = false;
        Ended(position);
    }

    protected override void OnFrame()
    {
        foreach (var touch in Input.Touches)
        {
            if (DownState)
            {
                if (touch.Finger != _fingerId) continue;
                Follow(touch);
                return;
            }
            if (touch.Phase != TouchPhase.Began || !IsHit(touch.Position)) continue;
            (_fingerId, DownState) = (touch.Finger, true);
            Began(touch.Position);
            return;
        }
    }

    /// <summary>While it is off it doesn't see the finger go.</summary>
    protected override void OnDisabled() => DownState = false;

    void Follow(Touch touch)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Moved: Moved(touch.Position); break;
            case TouchPhase.Stationary: Stationary(touch.Position); break;
            case TouchPhase.Ended or TouchPhase.Canceled: End(touch.Position); break;
        }
    }

    // ---- through the picture ----

    /// <summary>Also when something else of that scene stands before the object.</summary>
    protected bool IsHit(Vector2 position) =>
        _renderType != RenderType.Null && Array.Exists(Physics.RaycastAll(GetRay(position)), hit => hit.Object == Object);

    /// <summary>The ray in the rendered scene that belongs to a point of the screen.</summary>
    private protected (Vector3 Origin, Vector3 Direction) GetRay(Vector2 position) => RenderTexutreCamera!.PictureRay(GetViewportPosition(position));

    /// <summary>From (0, 0) to (1, 1) within the picture.</summary>
    protected Vector2 GetViewportPosition(Vector2 position)
    {
        Vector2 low = default, high = default;
        if (_renderType == RenderType.Model) (low, high) = (Seen(_point0!.Position), Seen(_point1!.Position));
        if (_renderType == RenderType.RawImage)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            _screen!.GetCorners(corners);
            (low, high) = (Seen(corners[0]), Seen(corners[2]));
        }
        return (position - low) / (high - low);
    }

    Vector2 Seen(Vector3 point) => (_screenCamera == null ? point : _screenCamera.WorldToScreen(point)).AsVector2();
}
