namespace Studio;

/// <summary>
/// How game code steers a character: states, and parameters that lead from one to the other. Each motion of its model is
/// a state of the same name already; the first state is where it starts.
/// </summary>
public sealed class Controls(RuntimeAnimatorController motions)
{
    readonly List<AnimatorParameter> parameters = [];
    readonly List<AnimatorState> states = [.. motions.Layers[0].States.Select(static state => new AnimatorState { Name = state.Name, Clip = state.Clip })];
    readonly List<AnimatorTransition> fromAnywhere = [];

    /// <summary>A motion under another name, perhaps faster or slower. Without a motion, the rest pose.</summary>
    public Controls State(string name, string? motion = null, float speed = 1)
    {
        states.RemoveAll(state => state.Name == name);
        states.Add(new() { Name = name, Clip = motion is null ? null : Find(motion).Clip, Speed = speed });
        return this;
    }

    /// <summary>Begins with this state in place of the model's first motion.</summary>
    public Controls Start(string state)
    {
        var first = Find(state);
        states.Remove(first);
        states.Insert(0, first);
        return this;
    }

    /// <summary>A bool: on leads from one state to the other, off leads back.</summary>
    public Controls Bool(string parameter, string off, string on, float fade = 0.15f) =>
        Way(off, on, parameter, fade: fade).Way(on, off, parameter, AnimatorTest.IsNot, fade: fade);

    /// <summary>A trigger: plays a state once through, wherever the character is, and goes on with another.</summary>
    /// <param name="next">The first state, unless named.</param>
    public Controls Trigger(string parameter, string state, string? next = null, float fade = 0.15f)
    {
        Declare(parameter, AnimatorParameterKind.Trigger);
        fromAnywhere.Add(new() { To = Find(state).Name, Seconds = fade, Conditions = [new() { Parameter = parameter }] });
        return Then(state, next ?? states[0].Name, fade);
    }

    /// <summary>When one state has played through, the other follows.</summary>
    public Controls Then(string state, string next, float fade = 0.15f) => Add(state, new() { To = Find(next).Name, ExitTime = 1, Seconds = fade });

    /// <summary>Any other way, open while a parameter compares so.</summary>
    public Controls Way(string from, string to, string parameter, AnimatorTest test = AnimatorTest.Is, float value = 1, float fade = 0.15f)
    {
        Declare(parameter, test is AnimatorTest.Greater or AnimatorTest.Less ? AnimatorParameterKind.Float : AnimatorParameterKind.Bool);
        return Add(from, new() { To = Find(to).Name, Seconds = fade, Conditions = [new() { Parameter = parameter, Test = test, Value = value }] });
    }

    public RuntimeAnimatorController Make() => new()
    {
        Parameters = [.. parameters],
        Layers = [new() { States = [.. states], FromAnywhere = [.. fromAnywhere] }],
    };

    Controls Add(string state, AnimatorTransition way)
    {
        var from = Find(state);
        from.Transitions = [.. from.Transitions, way];
        return this;
    }

    void Declare(string parameter, AnimatorParameterKind kind)
    {
        if (!parameters.Exists(known => known.Name == parameter)) parameters.Add(new() { Name = parameter, Kind = kind });
    }

    AnimatorState Find(string name) =>
        states.Find(state => state.Name == name) ?? throw new ArgumentException($"There is no {name}, only {string.Join(", ", states.Select(static state => state.Name))}");
}
