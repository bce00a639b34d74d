namespace Engine;

/// <summary>Arranges the children of its object.</summary>
public abstract class LayoutGroup : Component, ISized
{
    /// <summary>Free edges inside its rectangle: left, bottom, right, top.</summary>
    public Vector4 Padding;

    /// <summary>Where the children stand when there is more room than they need.</summary>
    public TextAlign Align;

    private protected readonly List<RectTransform> Items = [];

    float ISized.PreferredWidth => Measure(0);
    float ISized.PreferredHeight => Measure(1);

    /// <summary>Call it after changing how it arranges.</summary>
    public void Rearrange() => Layouts.IsStale = true;

    float Measure(int axis)
    {
        Collect();
        return Length(axis) + PaddingOf(axis);
    }

    /// <summary>The length of all children together, without padding.</summary>
    private protected abstract float Length(int axis);

    /// <summary>Gives the children their places and sizes in one direction.</summary>
    private protected abstract void Place(int axis, float room);

    internal void Arrange(int axis)
    {
        Collect();
        if (Items.Count > 0) Place(axis, ((RectTransform)Transform).Size[axis] - PaddingOf(axis));
    }

    float PaddingOf(int axis) => axis == 0 ? Padding.X + Padding.Z : Padding.Y + Padding.W;

    /// <summary>The share of the free room before the children: 0, a half or 1.</summary>
    private protected float Lead(int axis) => (axis == 0 ? (int)Align % 3 : (int)Align / 3) / 2f;

    /// <summary>Places a child from the left or the top.</summary>
    private protected void Put(RectTransform child, int axis, float from, float? length)
    {
        var (low, high) = (child.AnchorMin, child.AnchorMax);
        low[axis] = high[axis] = axis;
        child.AnchorMin = low;
        child.AnchorMax = high;
        var size = child.SizeDelta;
        if (length is { } wanted) size[axis] = wanted;
        child.SizeDelta = size;
        var position = child.AnchoredPosition;
        from += axis == 0 ? Padding.X : Padding.W;
        position[axis] = axis == 0 ? from + size.X * child.Pivot.X : -from - size.Y * (1 - child.Pivot.Y);
        child.AnchoredPosition = position;
    }

    void Collect()
    {
        Items.Clear();
        var children = Transform.Children;
        for (int i = 0; i < children.Count; i++)
            if (children[i] is RectTransform child && child.Object.Active && child.Object.Get<LayoutElement>() is not { Enabled: true, IsFree: true }) Items.Add(child);
    }

    protected override void OnCreated() => RectTransform.Ensure(Object);
    protected override void OnEnabled() => Layouts.Add(this);
    protected override void OnDisabled() => Layouts.Remove(this);
    protected override void OnAuthored() => Layouts.IsStale = true;
}
