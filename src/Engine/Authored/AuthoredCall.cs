/*
 * Turns a call saved in a scene file into a real one when its event is raised: Run picks the value
 * that Argument selects and hands it, with the method's name, to Target.
 */
namespace Engine;

/// <summary>One call that a scene file binds to an event: a method of a component by name, with one argument or none.</summary>
[Serializable]
public sealed class AuthoredCall
{
    public EngineObject? Target;
    public string Method = "";
    public AuthoredArgument Argument;
    public string Text = "";
    public float Number;
    public bool Flag;
    public EngineObject? Reference;

    internal void Run(object? given)
    {
        if (Target == null) return;
        object? argument = Argument switch
        {
            AuthoredArgument.Given => given,
            AuthoredArgument.Text => Text,
            AuthoredArgument.Float => Number,
            AuthoredArgument.Int => (int)Number,
            AuthoredArgument.Bool => Flag,
            AuthoredArgument.Reference => Reference,
            _ => null,
        };
        // Told apart from a null value: with Given, a null still counts as one argument.
        bool hasArgument = Argument is not AuthoredArgument.None;
        // Active is set right here, and from Flag, whatever Argument says.
        if (Target is SceneObject thing && Method == nameof(SceneObject.Active)) thing.Active = Flag;
        else if (Target is SceneObject receiver) receiver.Send(Method, argument, hasArgument);
        else if (!((Component)Target).Receive(Method, argument, hasArgument)) Log.Error($"{Target} has no method {Method}");
    }
}
