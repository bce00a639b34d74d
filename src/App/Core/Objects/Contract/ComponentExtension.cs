/*
 * Offers the component searches and the copying without a namespace. All but the search among
 * parents is passed on to the class of the same name in Lumetto, which the alias Shared tells
 * apart from this one.
 */
using Shared = Lumetto.ComponentExtension;

/// <summary>Finds components only below or only above an object, and copies what one knows to another.</summary>
public static class ComponentExtension
{
    public static T? GetComponentOnlyInChildren<T>(this Component component, bool includeInactive = false) where T : class =>
        Shared.GetComponentOnlyInChildren<T>(component, includeInactive);
    public static T[]? GetComponentsOnlyInChildren<T>(this Component component, bool includeInactive = false) where T : class =>
        Shared.GetComponentsOnlyInChildren<T>(component, includeInactive);
    /// <summary>
    /// Starts at the parent, so the component's own object isn't searched; null when there is no
    /// parent.
    /// </summary>
    public static T? GetComponentOnlyInParent<T>(this Component component) where T : class =>
        component.Transform.Parent?.GetInParents<T>(includeInactive: true);
    public static T? GetCopyOf<T>(this T component, T other) where T : Component => Shared.GetCopyOf(component, other);
}
