/*
 * Lets callers in this namespace fetch a named state, read its value or switch to it; each method
 * passes its arguments unchanged to the method of the same name in CodingTools. Lookup and
 * fallback happen there, so a change there shows here too. The calls name the static class in full
 * for a reason: written as transform.GetPosition(desc), such a call would bind to the method in
 * this namespace first and recurse without end.
 */
namespace Lumetto.JypTools;

// Finds those states by their names.

public static class PositionExtension
{
    public static CodingTools.Position.Information? GetPositionInformation(this Transform transform, string desc) => CodingTools.PositionExtension.GetPositionInformation(transform, desc);
    public static Vector3 GetPosition(this Transform transform, string desc) => CodingTools.PositionExtension.GetPosition(transform, desc);
    public static void SetPosition(this Transform transform, string desc) => CodingTools.PositionExtension.SetPosition(transform, desc);
}

public static class LocalPositionExtension
{
    /// <summary>
    /// Gives the stored state itself, not a copy, so changing it changes what a later switch
    /// restores.
    /// </summary>
    public static CodingTools.LocalPosition.Information? GetLocalPositionInformation(this Transform transform, string desc) => CodingTools.LocalPositionExtension.GetLocalPositionInformation(transform, desc);
    /// <summary>
    /// An unknown name gives the present local position, so the result alone can't show whether the
    /// state exists; GetLocalPositionInformation can, by returning null.
    /// </summary>
    public static Vector3 GetLocalPosition(this Transform transform, string desc) => CodingTools.LocalPositionExtension.GetLocalPosition(transform, desc);
    /// <summary>
    /// Changes nothing if the object has no such list or the list has no such name.
    /// </summary>
    public static void SetLocalPosition(this Transform transform, string desc) => CodingTools.LocalPositionExtension.SetLocalPosition(transform, desc);
}

public static class EulerAnglesExtension
{
    public static CodingTools.EulerAngles.Information? GetEulerAnglesInformation(this Transform transform, string desc) => CodingTools.EulerAnglesExtension.GetEulerAnglesInformation(transform, desc);
    public static Vector3 GetEulerAngles(this Transform transform, string desc) => CodingTools.EulerAnglesExtension.GetEulerAngles(transform, desc);
    public static void SetEulerAngles(this Transform transform, string desc) => CodingTools.EulerAnglesExtension.SetEulerAngles(transform, desc);
}

public static class LocalEulerAnglesExtension
{
    public static CodingTools.LocalEulerAngles.Information? GetLocalEulerAnglesInformation(this Transform transform, string desc) => CodingTools.LocalEulerAnglesExtension.GetLocalEulerAnglesInformation(transform, desc);
    public static Vector3 GetLocalEulerAngles(this Transform transform, string desc) => CodingTools.LocalEulerAnglesExtension.GetLocalEulerAngles(transform, desc);
    public static void SetLocalEulerAngles(this Transform transform, string desc) => CodingTools.LocalEulerAnglesExtension.SetLocalEulerAngles(transform, desc);
}

public static class ScaleExtension
{
    public static CodingTools.Scale.Information? GetScaleInformation(this Transform transform, string desc) => CodingTools.ScaleExtension.GetScaleInformation(transform, desc);
    /// <summary>
    /// The fallback is the present LocalScale, not a neutral size of one.
    /// </summary>
    public static Vector3 GetScale(this Transform transform, string desc) => CodingTools.ScaleExtension.GetScale(transform, desc);
    public static void SetScale(this Transform transform, string desc) => CodingTools.ScaleExtension.SetScale(transform, desc);
}

public static class AnchoredPositionExtension
{
    /// <summary>
    /// The RectTransform argument picks the overload that casts to Transform and searches from
    /// there.
    /// </summary>
    public static CodingTools.AnchoredPosition.Information? GetAnchoredPositionInformation(this RectTransform transform, string desc) => CodingTools.AnchoredPositionExtension.GetAnchoredPositionInformation(transform, desc);
    /// <summary>
    /// Without the state, an element that hangs at (10, 20) gives (10, 20, 0).
    /// </summary>
    public static Vector3 GetAnchoredPosition(this RectTransform transform, string desc) => CodingTools.AnchoredPositionExtension.GetAnchoredPosition(transform, desc);
    public static void SetAnchoredPosition(this RectTransform transform, string desc) => CodingTools.AnchoredPositionExtension.SetAnchoredPosition(transform, desc);
}

public static class JBoxColliderExtension
{
    /// <summary>
    /// A box state holds centre and size together, so both are read through the state.
    /// </summary>
    public static CodingTools.JBoxCollider.Information? GetBoxColliderInformation(this Transform transform, string desc) => CodingTools.JBoxColliderExtension.GetBoxColliderInformation(transform, desc);
    public static void SetBoxCollider(this Transform transform, string desc) => CodingTools.JBoxColliderExtension.SetBoxCollider(transform, desc);
}
