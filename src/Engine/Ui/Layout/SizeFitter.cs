namespace Engine;

/// <summary>Makes its object as big as its text, image or children want it.</summary>
public sealed class SizeFitter : Component
{
    public bool FitsWidth, FitsHeight;

    internal void Fit(int axis)
    {
        if (!(axis == 0 ? FitsWidth : FitsHeight)) return;
        var box = (RectTransform)Transform;
        var size = box.Size;
        size[axis] = LayoutSize.Of(box, axis).Best;
        box.Size = size;
    }

    protected override void OnCreated() => RectTransform.Ensure(Object);
    protected override void OnEnabled() => Layouts.Add(this);
    protected override void OnDisabled() => Layouts.Remove(this);
    protected override void OnAuthored() => Layouts.IsStale = true;
}
