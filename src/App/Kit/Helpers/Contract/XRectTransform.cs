/*
 * Changes one axis of a box's SizeDelta through a copy, keeping the other axis.
 */
namespace Lumetto.Zorbly.X;

public static class XRectTransform
{
    public static void SetWidth(this RectTransform box, float width) => box.SizeDelta = box.SizeDelta with { X = width };
    public static void SetHeight(this RectTransform box, float height) => box.SizeDelta = box.SizeDelta with { Y = height };
}
