namespace Lumetto.Yiro.Lib;

/// <summary>Brings a list back that was pulled over its end.</summary>
public class ScrollPanelElasticBackController : Component, IScrollController
{
    /// <summary>What is left of the way after a frame.</summary>
    [Authored] float _backFactor = 0.8f;
    ScrollPanel? _scrollPanel;

    public int Priority => 1000;

    public void SetScroll(ScrollPanel scroll) => _scrollPanel = scroll;

    /// <summary>The next step of the way back; 0 inside the range.</summary>
    public float GetBackDelta()
    {
        if (_scrollPanel is not { Elastic: true, isInfiniteScroll: false }) return 0;
        float now = _scrollPanel.CurrentScrollVal, end = Math.Clamp(now, _scrollPanel.MinScrollVal, _scrollPanel.MaxScrollVal);
        return MathF.Abs(now - end) > 0.01f ? (end - now) * (1 - _backFactor) : 0;
    }

    protected override void OnFrame()
    {
        if (_scrollPanel == null) return;
        float delta = GetBackDelta();
        if (delta == 0) _scrollPanel.ScrollManager.EndControll(this);
        else if (_scrollPanel.ScrollManager.TryTakeControll(this)) _scrollPanel.MoveScrollValue(this, delta);
    }

    protected override void OnDisabled() => _scrollPanel?.ScrollManager.EndControll(this);
}
