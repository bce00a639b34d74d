using System.Reflection;

namespace Testing;

public static class Authoring
{
    /// <summary>Sets a field that only authors of scenes can.</summary>
    public static void Author(this Component component, string field, object? value) =>
        component.GetType().GetField(field, BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(component, value);
}
