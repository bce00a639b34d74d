namespace Engine;

/// <summary>One thing an animator can be doing.</summary>
[Serializable]
public sealed class AnimatorState
{
    public string Name = "";
    public string Tag = "";

    /// <summary>Name of the group of states it is in, or empty. Hooks are told when a group is entered and left.</summary>
    public string Group = "";
    public AnimationClip? Clip;
    public float Speed = 1;

    /// <summary>The first open one is taken.</summary>
    public AnimatorTransition[] Transitions = [];

    /// <summary>Type names of the hooks that follow this state. Each animator gets its own.</summary>
    public string[] Hooks = [];

    int nameId, pathId;

    /// <summary>In seconds at its own speed; a state without a clip takes one.</summary>
    internal float Length => (Clip is { Length: > 0 } clip ? clip.Length : 1) / MathF.Max(1e-6f, MathF.Abs(Speed));
    internal bool IsLooping => Clip is { IsLooping: true };
    internal int NameId => nameId != 0 ? nameId : nameId = new NameId(Name);

    /// <summary>Of its layer's and its own name ("Base Layer.walk").</summary>
    internal int PathId(AnimatorLayer layer) => pathId != 0 ? pathId : pathId = new NameId($"{GroupPath(layer)}.{Name}");
    internal string GroupPath(AnimatorLayer layer) => Group == "" ? layer.Name : $"{layer.Name}.{Group}";

    internal bool Is(AnimatorLayer layer, NameId id) => NameId == id.Number || PathId(layer) == id.Number;
}
