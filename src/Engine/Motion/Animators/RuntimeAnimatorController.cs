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
