using System.Reflection;

namespace Lumetto;

/// <summary>Finds components below an object but not on it, and copies what one knows to another.</summary>
public static class ComponentExtension
{
    const BindingFlags open = BindingFlags.Instance | BindingFlags.Public;
    const BindingFlags members = open | BindingFlags.NonPublic;

    public static RectTransform? GetRectTransform(this Component component) => component.Transform as RectTransform;

    public static T? GetComponentOnlyInChildren<T>(this Component component, bool includeInactive = false) where T : class
    {
        foreach (var child in component.Transform.Children)
            if (child.Object.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>Null, not an empty array, when there are none.</summary>
    public static T[]? GetComponentsOnlyInChildren<T>(this Component component, bool includeInactive = false) where T : class =>
        component.Transform.Children.SelectMany(child => child.Object.GetAllInChildren<T>(includeInactive)).ToArray() is { Length: > 0 } found ? found : null;

    /// <summary>
    /// Copies all properties and fields of another component of the same type, private ones too. Null when the types
    /// differ. Properties that can't be copied are passed over.
    /// </summary>
    public static T? GetCopyOf<T>(this T component, T other) where T : Component
    {
        if (component == null || other == null) return component;
        var type = component.GetType();
        if (type != other.GetType()) return null;
        CopyFields(open); // first, since a slider's value must lie in its range, and a dropdown's among its options
        foreach (var property in type.GetProperties(members))
        {
            if (!property.CanRead || !property.CanWrite || !IsOpen(property, property.SetMethod!.IsPublic)) continue;
            try { property.SetValue(component, property.GetValue(other)); }
            catch (Exception error) when (error is TargetException or TargetInvocationException or TargetParameterCountException or ArgumentException) { }
        }
        CopyFields(members);
        if (component is SkinnedMeshRenderer skin && other is SkinnedMeshRenderer model)
            for (int shape = 0; shape < (model.Mesh?.BlendShapes.Length ?? 0); shape++) skin.SetBlendShape(shape, model.GetBlendShape(shape));
        return component;

        void CopyFields(BindingFlags which)
        {
            foreach (var field in type.GetFields(which))
                if (IsOpen(field, field.IsPublic)) field.SetValue(component, field.GetValue(other));
        }
    }

    /// <summary>The engine's own bookkeeping, such as whether it runs and where it stands, belongs to each component.</summary>
    static bool IsOpen(MemberInfo member, bool isPublic) => isPublic || member.DeclaringType!.Assembly != typeof(Component).Assembly;
}
