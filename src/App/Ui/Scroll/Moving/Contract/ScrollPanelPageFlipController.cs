namespace Lumetto.Yiro.Lib;

/// <summary>Turns a list's pages, or shows a child what there is.</summary>
[Needs(typeof(ScrollPanelGlideController))]
public class ScrollPanelPageFlipController : Component, IScrollController
{
    /// <summary>Seconds for a page.</summary>
    public float turnDuration = 1;

    /// <summary>Items on a page; below 1, as many as fit into view.</summary>
    public int customPageSize;

    ScrollPanel? _scrollPanel;
    ScrollPanelGlideController? _glider;

    public int Priority => 50;

    public void SetScroll(ScrollPanel scroll)
    {
        _scrollPanel = scroll;
        _glider = Get<ScrollPanelGlideController>();
    }

    public void Move(int direction)
    {
        if (_scrollPanel is not { ItemSize: > 0 }) return;
        Move(direction, customPageSize >= 1 ? customPageSize : (int)(_scrollPanel.ViewportSize / _scrollPanel.ItemSize), turnDuration);
    }

    /// <param name="direction">Above 0 for more, below 0 for less.</param>
    public void Move(int direction, int pageSize, float duration)
    {
        if (_scrollPanel != null && direction != 0) _glider!.Glide(ScrollPanel.CoordType.UI, Math.Sign(direction) * _scrollPanel.ItemSize * pageSize, duration);
    }

    public void ShowOffDefault() => ShowOff();

    /// <summary>Glides to the end, stays, and comes back. An endless list goes round once.</summary>
    public void ShowOff(float showDuration = 0.5f, float stayDuration = 0.5f, float backDuration = 1, bool inverseDirection = false)
    {
        if (_scrollPanel == null) return;
        if (_scrollPanel.isInfiniteScroll)
        {
            Move(inverseDirection ? -1 : 1, _scrollPanel.DataSource!.DataLength, turnDuration);
            return;
        }
        float start = _scrollPanel.CurrentScrollVal, min = _scrollPanel.MinScrollVal, max = _scrollPanel.MaxScrollVal;
        float end = inverseDirection ? min : max;
        if (start == end) end = inverseDirection ? max : min;
        _glider!.GlideTo(ScrollPanel.CoordType.UI, end, showDuration, doSnap: false);
        this.InvokeWaitForSeconds(() => _glider.GlideTo(ScrollPanel.CoordType.UI, start, backDuration, doSnap: false), showDuration + stayDuration);
    }
}
