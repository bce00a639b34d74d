/// <summary>
/// A rectangle that hangs in the screen, in units of its canvas. Where it stretches between two anchors, place and size
/// mean its margins: X the left one and Width the right one, Y the upper one and Height the lower one.
/// </summary>
/// <param name="Anchors">Shares of the screen: left, bottom, right, top.</param>
public record struct MRect(float X, float Y, float Width, float Height, Vector4 Anchors)
{
    public MRect(float x, float y, float width, float height, RectType type) : this(x, y, width, height, RectMask.GetAnchors(type)) { }
}
