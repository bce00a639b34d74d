namespace Lumetto.CodingTools;

// Where a dragged object may go: inside margins of the screen or a box, and below an advertisement at its upper edge.
public abstract partial class DragEventBase<T>
{
    const int DesignHeight = 768, WideDesignWidth = 1366, NarrowDesignWidth = 1024;

    /// <summary>Sees the box; without one, the box stands on the screen itself.</summary>
    protected Camera? AreaLimitCamera;
    protected BoxCollider? AreaLimitBoxCollider;

    LimitType _limitType;
    int _left, _right, _up, _down; // margins in screen units
    Vector2 _screen;               // the size for which the box's margins were computed
    float _bannerLimitAreaScale = 1;
    bool _dragLimit, _alwaysRefresh;

    /// <summary>Margins in units of the design, which is 768 high.</summary>
    public DragEventBase<T> SetPositionLimit(int left, int right, int up, int down, ScreenAdapterType screenAdapterType)
    {
        int designWidth = screenAdapterType == ScreenAdapterType.Adapter16x9 ? WideDesignWidth : NarrowDesignWidth;
        var (width, height) = ((int)Screen.Width, (int)Screen.Height);
        (_left, _right) = (left * width / designWidth, right * width / designWidth);
        (_up, _down) = (up * height / DesignHeight, down * height / DesignHeight);
        _limitType = LimitType.Screen;
        return this;
    }

    public DragEventBase<T> SetAreaLimit(BoxCollider boxCollider)
    {
        AreaLimitBoxCollider = boxCollider;
        _limitType = LimitType.Area;
        _screen = default;
        return this;
    }

    public DragEventBase<T> SetAreaLimit(SceneObject obj)
    {
        if (obj.Get<BoxCollider>() is { } box) return SetAreaLimit(box);
        Log.Error("物体未挂“BoxCollider”组件！！！");
        return this;
    }

    public DragEventBase<T> SetAreaLimit(Transform transform) => SetAreaLimit(transform.Object);

    /// <summary>For a box that moves or changes. Otherwise its margins are computed once for each size of the screen.</summary>
    public DragEventBase<T> SetAreaRefresh(bool alwaysRefresh) { _alwaysRefresh = alwaysRefresh; return this; }

    /// <summary>If a banner is shown now, keeps the object below it from here on.</summary>
    public void SetBannerLimitAreaScale(float bannerLimitAreaScale)
    {
        if (!Platform.HasBanner) return;
        _dragLimit = true;
        if (_limitType == LimitType.Null) _limitType = LimitType.Screen;
        _bannerLimitAreaScale = bannerLimitAreaScale;
    }

    protected void LimitPosition()
    {
        if (_limitType == LimitType.Area) MeasureArea();
        if (_limitType != LimitType.Null) KeepInside();
    }

    void KeepInside()
    {
        var (width, height) = (Screen.Width, Screen.Height);
        var point = WorldPointToScreen(Transform.Position);
        // Not Math.Clamp: margins may be wider than the screen.
        if (point.X > width - _right) point.X = width - _right;
        else if (point.X < _left) point.X = _left;
        if (point.Y > height - _up) point.Y = height - _up;
        else if (point.Y < _down) point.Y = _down;
        if (_dragLimit) point.Y = BelowBanner(point);
        Transform.Position = ScreenPointToWorld(point);
    }

    float BelowBanner(Vector3 point)
    {
        var (width, height) = (Screen.Width, Screen.Height);
        float lower = height - _bannerLimitAreaScale * height * (width / height > 1.5f ? 0.25f : 0.2f);
        float side = 0.5f * width - 4 * 0.13333f * height;
        return point.Y > lower && point.X > side && point.X < width - side ? lower : point.Y;
    }

    void MeasureArea()
    {
        var size = new Vector2(Screen.Width, Screen.Height);
        if (_screen == size && !_alwaysRefresh || AreaLimitBoxCollider == null) return;
        _screen = size;
        var (low, high) = SeenBox(AreaLimitBoxCollider, AreaLimitCamera);
        (_left, _right) = ((int)low.X, (int)size.X - (int)high.X);
        (_down, _up) = ((int)low.Y, (int)size.Y - (int)high.Y);
    }

    /// <summary>The part of the screen over which a box is seen; a box without a camera stands on the screen itself.</summary>
    internal static (Vector2 Low, Vector2 High) SeenBox(BoxCollider box, Camera? camera)
    {
        Vector2 low = new(100000), high = default;
        foreach (var corner in GetBoxPoints(box))
        {
            var point = (camera == null ? corner : camera.WorldToScreen(corner)).AsVector2();
            (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
        }
        return (low, high);
    }

    /// <summary>The corners of a box in the world: the lower four, then the upper four.</summary>
    public static Vector3[] GetBoxPoints(BoxCollider boxCollider)
    {
        var center = boxCollider.Bounds.Center;
        var half = boxCollider.Size * boxCollider.Transform.Scale / 2;
        var rotation = boxCollider.Transform.Rotation;
        return
        [
            Corner(-1, -1, 1), Corner(1, -1, 1), Corner(1, -1, -1), Corner(-1, -1, -1),
            Corner(-1, 1, 1), Corner(1, 1, 1), Corner(1, 1, -1), Corner(-1, 1, -1),
        ];
        Vector3 Corner(int x, int y, int z) => center + Vector3.Transform(half * new Vector3(x, y, z), rotation);
    }
}
