/*
 * Finds states from either a Transform or a RectTransform. The RectTransform overloads only cast
 * and pass on, so the lookup itself is written once, for Transform.
 */
namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="AnchoredPosition"/> by their names.</summary>
public static class AnchoredPositionExtension
{
    public static AnchoredPosition.Information? GetAnchoredPositionInformation(this Transform transform, string desc) => transform.Get<AnchoredPosition>()?.Find(desc);
    /// <summary>
    /// The cast is needed: without it the call would pick this same overload and never end.
    /// </summary>
    public static AnchoredPosition.Information? GetAnchoredPositionInformation(this RectTransform transform, string desc) => GetAnchoredPositionInformation((Transform)transform, desc);

    /// <summary>Without such a state, where it is now.</summary>
    public static Vector3 GetAnchoredPosition(this Transform transform, string desc) =>
        transform.GetAnchoredPositionInformation(desc)?.anchoredPosition ?? new(((RectTransform)transform).AnchoredPosition, 0);
    /// <summary>
    /// Goes through the Transform overload, whose fallback casts back to RectTransform; a plain
    /// Transform without the state would throw there.
    /// </summary>
    public static Vector3 GetAnchoredPosition(this RectTransform transform, string desc) => GetAnchoredPosition((Transform)transform, desc);

    public static void SetAnchoredPosition(this Transform transform, string desc) => transform.Get<AnchoredPosition>()?.Set(desc);
    public static void SetAnchoredPosition(this RectTransform transform, string desc) => SetAnchoredPosition((Transform)transform, desc);
}
