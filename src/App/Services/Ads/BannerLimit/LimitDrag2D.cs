namespace Lumetto.GoogleBannerLimit;

/// <summary>Keeps a part of the user interface below the banner while the child drags it. Something else moves it.</summary>
public class LimitDrag2D : Component, IBeginDrag, IDrag, IEndDrag
{
    Canvas? _canvas;
    bool _isDrag;

    public void OnBeginDrag(PointerEvent pointer) => _isDrag = true;
    public void OnEndDrag(PointerEvent pointer) => _isDrag = false;

    public void OnDrag(PointerEvent pointer)
    {
        if (_isDrag && LimitAD.Ins is { } limit) Transform.Position = limit.Calculat2DPos(Transform.Position, (RectTransform)Transform, _canvas?.Viewer);
    }

    protected override void OnCreated() => _canvas = Object.GetInParents<Canvas>();
}
