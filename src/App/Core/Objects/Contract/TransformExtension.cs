/*
 * Offers the Transform helpers of Lumetto.TransformExtension to code that imports
 * Lumetto.Framework.ExtensionMethods instead. All but two methods hand their arguments on through
 * the alias Shared, so their behaviour is changed there and not here. The alias is needed because
 * the bare name TransformExtension means this class inside the namespace. The two IncludeAll
 * searches do their own work on GetAllInChildren. A source that imports both namespaces side by
 * side finds two equal extension methods and has to name the class it means.
 */
using Shared = Lumetto.TransformExtension;

namespace Lumetto.Framework.ExtensionMethods;

/// <summary>The same short forms for scripts that know them here, and searches that find hidden objects too.</summary>
public static class TransformExtension
{
    public static void SetX(this Transform transform, float value) => Shared.SetX(transform, value);
    public static void SetY(this Transform transform, float value) => Shared.SetY(transform, value);
    public static void SetZ(this Transform transform, float value) => Shared.SetZ(transform, value);
    public static void SetXY(this Transform transform, Vector3 position) => Shared.SetXY(transform, position);
    public static void SetXZ(this Transform transform, Vector3 position) => Shared.SetXZ(transform, position);

    public static void SetLocalX(this Transform transform, float value) => Shared.SetLocalX(transform, value);
    public static void SetLocalY(this Transform transform, float value) => Shared.SetLocalY(transform, value);
    public static void SetLocalZ(this Transform transform, float value) => Shared.SetLocalZ(transform, value);

    public static void SetLocalAngleX(this Transform transform, float value) => Shared.SetLocalAngleX(transform, value);
    public static void SetLocalAngleY(this Transform transform, float value) => Shared.SetLocalAngleY(transform, value);
    public static void SetLocalAngleZ(this Transform transform, float value) => Shared.SetLocalAngleZ(transform, value);

    public static void SetLocalScaleX(this Transform transform, float value) => Shared.SetLocalScaleX(transform, value);
    public static void SetLocalScaleY(this Transform transform, float value) => Shared.SetLocalScaleY(transform, value);
    public static void SetLocalScaleZ(this Transform transform, float value) => Shared.SetLocalScaleZ(transform, value);

    public static int GetActiveChildCount(this Transform transform) => Shared.GetActiveChildCount(transform);
    public static string GetPath(this Transform transform) => Shared.GetPath(transform);
    public static int IndexInParent(this Transform transform) => Shared.IndexInParent(transform);
    public static void SetActiveInChildren(this Transform transform, bool value) => Shared.SetActiveInChildren(transform, value);
    public static bool EqualsInHierarchy(this Transform transform, Transform other) => Shared.EqualsInHierarchy(transform, other);
    public static void DestroyChildren(this Transform transform) => Shared.DestroyChildren(transform);

    /// <param name="transforms">Not used.</param>
    public static void SetChildrenLayer(this Transform transform, Transform[]? transforms, int layer) => Shared.SetChildrenLayer(transform, layer);

    /// <summary>
    /// Passes over inactive objects; the IncludeAll search below is the one that finds them.
    /// </summary>
    public static T? GetComponentInChildrenWithName<T>(this Transform transform, string name) where T : Component =>
        Shared.GetComponentInChildrenWithName<T>(transform, name);
    /// <summary>
    /// Gives the first match in the order of GetAllInChildren, or null if no name fits. Names are
    /// compared exactly, so "door" doesn't find "Door".
    /// </summary>
    public static T? GetComponentInChildrenWithNameIncludeAll<T>(this Transform transform, string name) where T : Component =>
        transform.Object.GetAllInChildren<T>(includeInactive: true).Find(found => found.Name == name);
    /// <summary>
    /// Takes no name and filters by none: every T found comes back, inactive ones included, in a
    /// new array that is empty when there are none.
    /// </summary>
    public static T[] GetComponentInChildrensWithNameIncludeAll<T>(this Transform transform) where T : Component =>
        [.. transform.Object.GetAllInChildren<T>(includeInactive: true)];
    /// <summary>
    /// T need only be a class, not a Component, so an interface works too. Inactive children count
    /// unless the caller says otherwise.
    /// </summary>
    public static T[] GetComponentsInFirstHierarchyChildren<T>(this Transform transform, bool includeInactive = true) where T : class =>
        Shared.GetComponentsInFirstHierarchyChildren<T>(transform, includeInactive);
}
