namespace Engine;

/// <summary>Lets a canvas that was laid out for one size of screen fit all others.</summary>
public sealed class CanvasScaler : Component
{
    public Vector2 ReferenceSize = new(1920, 1080);

    /// <summary>0 keeps the reference width, 1 the height; between them the two blend.</summary>
    public float Match = 1;

    internal float ScaleFor(Vector2 view) => float.Lerp(view.X / ReferenceSize.X, view.Y / ReferenceSize.Y, Match);
}
