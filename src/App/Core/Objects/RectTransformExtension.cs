/*
 * Copies a rectangle's layout from another one, or replaces a single number of its anchored
 * position or size delta and writes the rest back unchanged.
 */
namespace Lumetto;

/// <summary>Places rectangles like others, or by one axis.</summary>
public static class RectTransformExtension
{
    /// <summary>
    /// Parent and rotation are not copied, so the two may still look different afterwards.
    /// </summary>
    public static void CopyFrom(this RectTransform rect, RectTransform other)
    {
        rect.AnchorMax = other.AnchorMax;
        rect.AnchorMin = other.AnchorMin;
        rect.Pivot = other.Pivot;
        rect.LocalScale = other.LocalScale;
        rect.SizeDelta = other.SizeDelta;
        rect.AnchoredPosition3 = other.AnchoredPosition3;
    }

    public static void SetAnchoredX(this RectTransform rect, float value) => rect.AnchoredPosition = rect.AnchoredPosition with { X = value };
    public static void SetAnchoredY(this RectTransform rect, float value) => rect.AnchoredPosition = rect.AnchoredPosition with { Y = value };
    /// <summary>
    /// Changes SizeDelta.X alone; anchors, pivot and SizeDelta.Y stay.
    /// </summary>
    public static void SetWidth(this RectTransform rect, float value) => rect.SizeDelta = rect.SizeDelta with { X = value };
    public static void SetHeight(this RectTransform rect, float value) => rect.SizeDelta = rect.SizeDelta with { Y = value };
}
