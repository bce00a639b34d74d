namespace Engine;

/// <summary>A set of states of which one plays at a time. The first is where it starts.</summary>
[Serializable]
public sealed class AnimatorLayer
{
    public string Name = "Base Layer";
    public float Weight = 1;
    public AnimatorState[] States = [];

    /// <summary>Ways that are open from every state.</summary>
    public AnimatorTransition[] FromAnywhere = [];

    internal AnimatorState? Find(NameId state)
    {
        foreach (var candidate in States)
            if (candidate.Is(this, state)) return candidate;
        return null;
    }
}
