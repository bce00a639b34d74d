namespace Engine;

/// <summary>Cuts off whatever below it reaches out of its rectangle.</summary>
public sealed class ClipRect : Component
{
    ClipRect? Outer => Transform.Nearest<ClipRect>(Transform.Parent);

    /// <summary>What it leaves free, in the units of what the camera draws into. Of a turned rectangle, the box around it.</summary>
    internal Rect AreaFor(Camera? camera)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((RectTransform)Transform).GetCorners(corners);
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (var corner in corners)
        {
            var seen = camera is null ? corner : camera.WorldToScreen(corner);
            low = Vector2.Min(low, new(seen.X, seen.Y));
            high = Vector2.Max(high, new(seen.X, seen.Y));
        }
        if (Outer is { } outer)
        {
            var free = outer.AreaFor(camera);
            low = Vector2.Max(low, free.Min);
            high = Vector2.Max(low, Vector2.Min(high, free.Max));
        }
        return Rect.Between(low, high);
    }

    internal bool Lets(PointerRay ray) => ray.Meets((RectTransform)Transform, out _, out _) && (Outer is not { } outer || outer.Lets(ray));

    protected override void OnCreated() => RectTransform.Ensure(Object);
    protected override void OnEnabled() => Canvas.MarkContent();
    protected override void OnDisabled() => Canvas.MarkContent();
}
