namespace Studio;

/// <summary>An animator's controller, told state by state. The first state is where it begins.</summary>
sealed class ControllerDesign
{
    readonly List<AnimatorParameter> parameters = [];
    readonly List<AnimatorState> states = [];
    readonly List<AnimatorTransition> anywhere = [];

    public ControllerDesign Bools(params string[] names) => Add(names, AnimatorParameterKind.Bool);
    public ControllerDesign Triggers(params string[] names) => Add(names, AnimatorParameterKind.Trigger);

    /// <param name="tag">For those who follow the states.</param>
    public ControllerDesign State(string name, AnimationClip clip, string tag, params AnimatorTransition[] ways)
    {
        states.Add(new() { Name = name, Clip = clip, Tag = tag, Transitions = ways });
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
    public static AnimatorTransition Then(string to, float seconds = 0.15f, float times = 0.9f) => new() { To = to, Seconds = seconds, ExitTime = times };

    ControllerDesign Add(string[] names, AnimatorParameterKind kind)
    {
        parameters.AddRange(names.Select(name => new AnimatorParameter { Name = name, Kind = kind }));
        return this;
    }
}
