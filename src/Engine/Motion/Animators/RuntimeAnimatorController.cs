namespace Engine;

/// <summary>What an animator can do: parameters, and layers of states that lead to each other. Shared by all who use it.</summary>
public sealed class RuntimeAnimatorController : Asset
{
    public AnimatorParameter[] Parameters = [];

    /// <summary>Upper layers are laid over the lower ones, where their clips move something.</summary>
    public AnimatorLayer[] Layers = [];

    /// <summary>The clips of all states, each once.</summary>
    public IReadOnlyList<AnimationClip> Clips => clips ??=
        [.. Layers.SelectMany(static layer => layer.States).Select(static state => state.Clip).OfType<AnimationClip>().Distinct()];
    AnimationClip[]? clips;
    Dictionary<int, int>? parameterPlaces;
    bool isChecked;

    /// <summary>Names in its transitions that it doesn't have: ways there never open.</summary>
    public IEnumerable<string> Mistakes()
    {
        foreach (var layer in Layers)
            foreach (var way in layer.States.SelectMany(static state => state.Transitions).Concat(layer.FromAnywhere))
            {
                if (layer.Find(way.To) is null) yield return $"{layer.Name} has no state {way.To}";
                foreach (var condition in way.Conditions)
                    if (PlaceOf(condition.Parameter) < 0) yield return $"there is no parameter {condition.Parameter}";
            }
    }

    /// <summary>Logs its mistakes, once for all who use it.</summary>
    internal void Check()
    {
        if (isChecked) return;
        isChecked = true;
        foreach (string mistake in Mistakes().Distinct()) Log.Error($"{this}: {mistake}");
    }

    internal int PlaceOf(NameId parameter)
    {
        if (parameterPlaces is null)
        {
            parameterPlaces = [];
            for (int i = 0; i < Parameters.Length; i++) parameterPlaces[new NameId(Parameters[i].Name)] = i;
        }
        return parameterPlaces.GetValueOrDefault(parameter, -1);
    }
}
