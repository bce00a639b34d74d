namespace Lumetto.Yiro.Lib;

// How far the content was moved, and what controllers do with it.
public partial class ScrollPanel
{
    /// <summary>How far the content was moved: upwards is more, as is to the right.</summary>
    public float CurrentScrollVal => container == null ? 0 : ScrollHelper.GetScrollValFromVector2(container.AnchoredPosition);

    /// <summary>The range in which an endless list moves is empty.</summary>
    public float MinScrollVal => isInfiniteScroll ? 0 : _minScrollVal;
    public float MaxScrollVal => isInfiniteScroll ? 0 : _maxScrollVal;

    /// <param name="includeOtherFactors">Also how far it can be pulled over that end.</param>
    public float GetMinScrollVal(bool includeOtherFactors = false) => MinScrollVal - (includeOtherFactors ? Give : 0);
    public float GetMaxScrollVal(bool includeOtherFactors = false) => MaxScrollVal + (includeOtherFactors ? Give : 0);

    public float GetScrollValue(CoordType type = CoordType.UI) => type == CoordType.UI ? CurrentScrollVal : OnAxis(container!.Position);

    /// <summary>Moves the content there, if the controller is in charge.</summary>
    public void SetScrollValue(IScrollController controller, float val, CoordType type = CoordType.UI)
    {
        if (ScrollManager.IsInCharge(controller)) container!.AnchoredPosition = ToUI(val, type) * _movingVector;
    }

    /// <summary>Moves the content by that way, if the controller is in charge.</summary>
    public void MoveScrollValue(IScrollController controller, float val, CoordType type = CoordType.UI) =>
        SetScrollValue(controller, CurrentScrollVal + (type == CoordType.UI ? val : ConvertWorld2UIValue(val)));

    // Ways, not places: where the content stands doesn't matter.
    public float ConvertUI2WorldValue(float v) => ConvertUI2WorldValue(new Vector2(v, 0)).X;
    public float ConvertWorld2UIValue(float v) => ConvertWorld2UIValue(new Vector3(v, 0, 0)).X;
    public Vector3 ConvertUI2WorldValue(Vector2 v) => Vector3.TransformNormal(new(v, 0), container!.World);

    public Vector2 ConvertWorld2UIValue(Vector3 v) =>
        Matrix4x4.Invert(container!.World, out var back) ? Vector3.TransformNormal(v, back).AsVector2() : default;

    /// <summary>Whether more means further into the list (1) or back (-1).</summary>
    public int GetScrollDirectionFlag() => scrollMode == ScrollMode.Vertical ? 1 : -1;

    /// <summary>The nearest value at which whole items stand at the edge, or the list at its end.</summary>
    public float GetSnappedUIValue(float originVal)
    {
        if (ItemSize <= 0 || !isInfiniteScroll && (originVal < _minScrollVal || originVal > _maxScrollVal)) return originVal;
        float nearest = MathF.Round(originVal / ItemSize) * ItemSize + _scrollOffset;
        Try(nearest - ItemSize);
        Try(nearest + ItemSize);
        if (isInfiniteScroll) return nearest;
        Try(_minScrollVal);
        Try(_maxScrollVal);
        return Math.Clamp(nearest, _minScrollVal, _maxScrollVal);

        void Try(float other)
        {
            if (MathF.Abs(other - originVal) < MathF.Abs(nearest - originVal)) nearest = other;
        }
    }

    internal float ToUI(float val, CoordType type) =>
        type == CoordType.UI ? val : CurrentScrollVal + ConvertWorld2UIValue(val - GetScrollValue(CoordType.World));

    internal float OnAxis(Vector3 v) => scrollMode == ScrollMode.Vertical ? v.Y : v.X;

    float Give => elasticRange * ViewportSize;
}
