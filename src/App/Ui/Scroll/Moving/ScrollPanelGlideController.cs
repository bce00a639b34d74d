namespace Lumetto.Yiro.Lib;

/// <summary>Lets a list run on after a push, or glide to a place. A finger laid on it holds it.</summary>
public class ScrollPanelGlideController : Component, IScrollController, IPointerDown, IPointerUp
{
    public float glideSensitivity = 1;

    ScrollPanel? _scrollPanel;
    ScrollPanelElasticBackController? _backCtrl;
    float _startVal, _endVal, _lastVal, _displacementTime, _displacementTimeLeft;
    bool _pause;

    public int Priority => 100;

    public void SetScroll(ScrollPanel scroll)
    {
        _scrollPanel = scroll;
        _backCtrl = scroll.Get<ScrollPanelElasticBackController>();
    }

    /// <summary>Runs on after a push.</summary>
    /// <param name="intensity">From 0 to 1. Even without any, a list that snaps goes to the nearest place.</param>
    /// <param name="direction">1 for more, -1 for less.</param>
    /// <param name="doSnap">Null does as the list is set.</param>
    public void Glide(float intensity, int direction, bool? doSnap = null)
    {
        if (_scrollPanel == null || intensity <= 0 && !(doSnap ?? _scrollPanel.doSnapPosition)) return;
        float way = 2 * MathF.Pow(Math.Clamp(intensity, 0, 1), 0.6f) * glideSensitivity * _scrollPanel.ViewportSize / 1.5f;
        float time = Math.Clamp(MathF.Pow(way / 200, 2 / 3f), 1, 3);
        GlideTo(ScrollPanel.CoordType.UI, _scrollPanel.CurrentScrollVal + way * direction, time, doSnap);
    }

    /// <summary>Glides by a way.</summary>
    public void Glide(ScrollPanel.CoordType coordType, float val, float time, bool? doSnap = null)
    {
        if (_scrollPanel != null) GlideTo(coordType, _scrollPanel.GetScrollValue(coordType) + val, time, doSnap);
    }

    /// <summary>Glides to a place, or is there at once if no time is given.</summary>
    public void GlideTo(ScrollPanel.CoordType coordType, float val, float time, bool? doSnap = null)
    {
        if (_scrollPanel == null || !_scrollPanel.ScrollManager.TryTakeControll(this)) return;
        _startVal = _lastVal = _scrollPanel.CurrentScrollVal;
        _endVal = _scrollPanel.ToUI(val, coordType);
        if (doSnap ?? _scrollPanel.doSnapPosition) _endVal = _scrollPanel.GetSnappedUIValue(_endVal);
        _displacementTime = _displacementTimeLeft = MathF.Max(0, time);
        _pause = false;
        if (time > 0) return;
        _scrollPanel.SetScrollValue(this, _scrollPanel.isInfiniteScroll ? _endVal : Math.Clamp(_endVal, _scrollPanel.MinScrollVal, _scrollPanel.MaxScrollVal));
        Stop();
    }

    public void OnPointerDown(PointerEvent pointer) => _pause = _scrollPanel != null && _scrollPanel.ScrollManager.IsInCharge(this);
    public void OnPointerUp(PointerEvent pointer) => _pause = false;

    protected override void OnFrame()
    {
        if (_pause || _scrollPanel == null || !_scrollPanel.ScrollManager.IsInCharge(this)) return;
        if (_displacementTimeLeft <= 0)
        {
            Stop();
            return;
        }
        _displacementTimeLeft = MathF.Max(0, _displacementTimeLeft - Time.Delta);
        float val = Ease.OutQuart.Between(_startVal, _endVal, 1 - _displacementTimeLeft / _displacementTime);
        if (!_scrollPanel.isInfiniteScroll)
        {
            float now = _scrollPanel.CurrentScrollVal, least = _scrollPanel.GetMinScrollVal(true), most = _scrollPanel.GetMaxScrollVal(true);
            val = Math.Clamp(val, least, most);
            float back = _backCtrl?.GetBackDelta() ?? 0;
            bool isAtEnd = now <= least && _endVal <= least || now >= most && _endVal >= most;
            if (isAtEnd || back != 0 && MathF.Abs(val - _lastVal) < MathF.Abs(back))
            {
                Stop();
                return;
            }
        }
        _scrollPanel.SetScrollValue(this, val);
        _lastVal = val;
    }

    protected override void OnDisabled() => Stop();

    void Stop()
    {
        _displacementTimeLeft = 0;
        _scrollPanel?.ScrollManager.EndControll(this);
    }
}
