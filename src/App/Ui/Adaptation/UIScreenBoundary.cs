namespace Lumetto.Yiro;

/// <summary>A frame for what must not lie beside a notch: the whole canvas, or on wider ones a band of 2 : 1 in its middle.</summary>
[ExecutionOrder(9998), Needs(typeof(RectTransform))]
public class UIScreenBoundary : Component
{
    Vector2 cachedSize;

    public void CheckBoundary()
    {
        if (Object.GetInParents<Canvas>() is not { } canvas) return;
        var size = ((RectTransform)canvas.Transform).SizeDelta;
        if (size == cachedSize) return;
        cachedSize = size;
        var rect = (RectTransform)Transform;
        bool isBand = Screen.Shape > 2;
        rect.AnchorMin = new(isBand ? 0.5f : 0, 0);
        rect.AnchorMax = new(isBand ? 0.5f : 1, 1);
        rect.SizeDelta = new(isBand ? 2 * size.Y : 0, 0);
    }

    protected override void OnStarted() => CheckBoundary();
    protected override void OnFrame() => CheckBoundary();
}
