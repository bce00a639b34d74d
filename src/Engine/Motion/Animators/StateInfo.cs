namespace Engine;

/// <summary>Which state plays and how far it is.</summary>
public readonly struct StateInfo
{
    readonly AnimatorState state;
    readonly AnimatorLayer layer;

    internal StateInfo(AnimatorLayer layer, AnimatorState state, double time)
    {
        this.layer = layer;
        this.state = state;
        NormalizedTime = (float)time;
    }

    /// <summary>1 is once through; the whole part counts the rounds of a looping state, and it rises on after the end of others.</summary>
    public float NormalizedTime { get; }

    public string Name => state?.Name ?? "";
    public string Tag => state?.Tag ?? "";

    /// <summary>In seconds at the state's own speed.</summary>
    public float Length => state?.Length ?? 0;
    public bool IsLooping => state?.IsLooping ?? false;
    public AnimationClip? Clip => state?.Clip;

    /// <summary>Numbers of its name, of its tag, and of its name with that of its layer in front ("Base Layer.walk").</summary>
    public int NameId => state?.NameId ?? 0;
    public int TagId => new NameId(Tag);
    public int PathId => state?.PathId(layer) ?? 0;

    /// <summary>Whether that is its name, with or without its layer's.</summary>
    public bool Is(NameId name) => state?.Is(layer, name) ?? false;
}
