namespace Engine;

/// <summary>
/// A call at a moment of a clip. Every component of the object that plays it and has a method of that name gets it;
/// the method takes nothing, the event itself, or the one of its values that has the right type.
/// </summary>
public sealed class ClipEvent
{
    /// <summary>Seconds into the clip. One at or behind its end fires when the end is reached.</summary>
    public float Time;
    public string Method = "";
    public string Text = "";
    public float Number;
    public int Whole;

    internal void Call(SceneObject thing)
    {
        foreach (var component in thing.Components.ToArray())
        {
            if (component.IsDestroyed || ComponentKind.Of(component.GetType()) is not { } kind) continue;
            if (kind.Method(Method, 1) is { } method) component.Receive(Method, ValueFor(method.GetParameters()[0].ParameterType), hasArgument: true);
            else component.Receive(Method, null, hasArgument: false);
        }
    }

    object? ValueFor(Type type) =>
        type == typeof(string) ? Text : type == typeof(float) ? Number : type == typeof(int) ? Whole : type.IsAssignableFrom(typeof(ClipEvent)) ? this : null;
}
