namespace Engine;

/// <summary>A value by which game code steers an animator. A trigger falls back when a transition has used it.</summary>
[Serializable]
public sealed class AnimatorParameter
{
    public string Name = "";
    public AnimatorParameterKind Kind;

    /// <summary>At first; 1 stands for true.</summary>
    public float Value;
}
