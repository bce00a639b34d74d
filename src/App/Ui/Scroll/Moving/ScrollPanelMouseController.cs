/*
 * Moves a list by the way a pointer travels over its view. A drag along the list's axis takes the
 * turn from the ScrollContrllerManager, and holding that turn is what counts as dragging in the
 * later steps. OnDrag moves the list and adds up the way, OnFrame files the sum in a buffer, and
 * OnEndDrag gives the turn back and passes the buffered push to the glide.
 */
namespace Lumetto.Yiro.Lib;

/// <summary>Lets a finger or the mouse drag a list, and hands it to the glide with the speed that it had.</summary>
public class ScrollPanelMouseController : Component, IScrollController, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    readonly ScrollValBuffer _buffer = new(3);
    ScrollPanel? _scrollPanel;
    ScrollPanelGlideController? _glider;
    Vector3 ptOld;
    Vector2 _mouseDownPos;
    int _pointer;

    /// <summary>The way since the last frame.</summary>
    float _lastVal;

    public int Priority => 0;

    public void SetScroll(ScrollPanel scroll)
    {
        _scrollPanel = scroll;
        scroll.HardLimitScrollRange = false;
        _glider = scroll.Get<ScrollPanelGlideController>();
    }

    bool IsDragging => _scrollPanel != null && _scrollPanel.ScrollManager.IsInCharge(this);

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsDragging) _mouseDownPos = pointer.Position;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (_scrollPanel == null || IsDragging) return;
        if (_scrollPanel.HardLimitScrollRange)
        {
            YLog.Error("please turn ScrollPanel.HardLimitScrollRange to false!");
            return;
        }
        var way = Vector2.Abs(pointer.Position - _mouseDownPos);
        // In a vertical list a way of (10, 6) is across and is left alone; so is a tie.
        bool isAcross = _scrollPanel.scrollMode == ScrollPanel.ScrollMode.Vertical ? way.X >= way.Y : way.X <= way.Y;
        if (isAcross || !_scrollPanel.ScrollManager.TryTakeControll(this)) return;
        _buffer.Clear();
        _lastVal = 0;
        _pointer = pointer.Pointer;
        ptOld = PointUnder(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging || pointer.Pointer != _pointer) return;
        var point = PointUnder(pointer);
        float way = _scrollPanel!.ConvertWorld2UIValue(_scrollPanel.OnAxis(point - ptOld));
        ptOld = point;
        float now = _scrollPanel.CurrentScrollVal, next = now + way;
        if (!_scrollPanel.isInfiniteScroll)
        {
            float min = _scrollPanel.MinScrollVal, max = _scrollPanel.MaxScrollVal;
            float least = _scrollPanel.GetMinScrollVal(true), most = _scrollPanel.GetMaxScrollVal(true);
            if (_scrollPanel.Elastic)
            {
                // The further over the end, the harder it pulls.
                float depth = way < 0 && now <= min ? ScrollHelper.GetElasticFactor(now, min, least, 0.5f)
                    : way > 0 && now >= max ? ScrollHelper.GetElasticFactor(now, max, most, 0.5f) : 0;
                // At a depth of 0.25 a pull of 20 moves the list by 15. Ways back into the range
                // keep their full length.
                if (depth > 0) next = now + way * (1 - depth);
            }
            next = Math.Clamp(next, least, most);
        }
        _scrollPanel.SetScrollValue(this, next);
        _lastVal += next - now;
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!IsDragging || pointer.Pointer != _pointer) return;
        // The way since the last OnFrame isn't in the buffer yet.
        if (_lastVal != 0) _buffer.SetVal(_lastVal);
        // Comes before Glide, as the glide has the weaker priority and could be refused the turn.
        _scrollPanel!.ScrollManager.EndControll(this);
        // In a view of 800, a buffered 50 gives a push of 0.25, and 200 or more the full 1.
        float push = Math.Clamp(_buffer.GetVal() * 4 / _scrollPanel.ViewportSize, -1, 1);
        _glider?.Glide(MathF.Abs(push), push > 0 ? 1 : -1);
    }

    protected override void OnFrame()
    {
        if (!IsDragging) return;
        _buffer.SetVal(_lastVal);
        _lastVal = 0;
    }

    /// <summary>
    /// A turn kept by a disabled controller would go on holding off weaker ones.
    /// </summary>
    protected override void OnDisabled() => _scrollPanel?.ScrollManager.EndControll(this);

    Vector3 PointUnder(PointerEvent pointer)
    {
        var view = (RectTransform)_scrollPanel!.Transform;
        return view.ToWorld(new(view.FromScreen(pointer.Position, pointer.Camera), 0));
    }
}
