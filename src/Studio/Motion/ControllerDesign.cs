namespace Studio;

/// <summary>An animator's controller, told state by state. The first state is where it begins.</summary>
public sealed class ControllerDesign
{
    readonly List<AnimatorParameter> parameters = [];
    readonly List<AnimatorState> states = [];
    readonly List<AnimatorTransition> anywhere = [];

    public ControllerDesign Bools(params string[] names) => Add(names, AnimatorParameterKind.Bool);
    public ControllerDesign Triggers(params string[] names) => Add(names, AnimatorParameterKind.Trigger);
    public ControllerDesign Ints(params string[] names) => Add(names, AnimatorParameterKind.Int);

    /// <param name="ways">The first open one is taken.</param>
    public ControllerDesign State(string name, AnimationClip clip, params AnimatorTransition[] ways)
    {
        states.Add(new() { Name = name, Clip = clip, Transitions = ways });
        return this;
    }

    /// <summary>Gives the last state a tag, by which game code asks what kind of state it is.</summary>
    public ControllerDesign Tagged(string tag)
    {
        states[^1].Tag = tag;
        return this;
    }

    /// <summary>Lets a hook follow the states of these names, or all so far if none is named.</summary>
    public ControllerDesign Hooked<T>(params string[] names) where T : StateHook
    {
        foreach (var state in names.Length == 0 ? states : names.Select(Find)) state.Hooks = [typeof(T).FullName!];
        return this;
    }

    public ControllerDesign Anywhere(params AnimatorTransition[] ways)
    {
        anywhere.AddRange(ways);
        return this;
    }

    public RuntimeAnimatorController Make() => new()
    {
        Parameters = [.. parameters],
        Layers = [new() { States = [.. states], FromAnywhere = [.. anywhere] }],
    };

    /// <summary>A way that a trigger or bool opens; with ! before its name, its being off.</summary>
    public static AnimatorTransition When(string parameter, string to, float seconds = 0.12f) => new()
    {
        To = to, Seconds = seconds,
        Conditions = [new() { Parameter = parameter.TrimStart('!'), Value = parameter.StartsWith('!') ? 0 : 1 }],
    };

    /// <summary>A way that is taken when the state has played so often.</summary>
    public static AnimatorTransition Then(string to, float seconds = 0.15f, float times = 0.9f) =>
        new() { To = to, Seconds = seconds, ExitTime = times };

    AnimatorState Find(string name) =>
        states.Find(state => state.Name == name) ?? throw new ArgumentException($"There is no state {name}");

    ControllerDesign Add(string[] names, AnimatorParameterKind kind)
    {
        parameters.AddRange(names.Select(name => new AnimatorParameter { Name = name, Kind = kind }));
        return this;
    }
}
