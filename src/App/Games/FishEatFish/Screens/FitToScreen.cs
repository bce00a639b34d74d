namespace Zorbly.FishEatFish;

/// <summary>As large as there is room for: narrow screens show it smaller.</summary>
public sealed class FitToScreen : Component
{
    public float LargestScale = 1;

    /// <summary>Its share of the screen's width and height at most.</summary>
    public Vector2 Share = new(0.84f, 0.86f);

    Vector2 room;

    protected override void OnLateFrame()
    {
        var place = (RectTransform)Transform;
        if (place.Parent is not RectTransform screen || screen.Rect.Size == room) return;
        room = screen.Rect.Size;
        var most = room * Share / place.Rect.Size;
        place.LocalScale = new(MathF.Min(LargestScale, MathF.Min(most.X, most.Y)));
    }
}
