namespace Engine;

/// <summary>Fades everything below it together and can take it from the pointer's reach.</summary>
public sealed class CanvasGroup : Component, ITweenTarget<CanvasGroup>
{
    public float Alpha = 1;

    /// <summary>Whether buttons and other widgets below react.</summary>
    public bool IsInteractable = true;
    public bool TakesPointers = true;

    /// <summary>Groups above don't matter for it.</summary>
    public bool IgnoresParents;

    CanvasGroup? Outer => IgnoresParents ? null : Transform.Nearest<CanvasGroup>(Transform.Parent);

    internal float TotalAlpha => Outer is { } outer ? Alpha * outer.TotalAlpha : Alpha;
    internal bool Reacts => IsInteractable && (Outer is not { } outer || outer.Reacts);
    internal bool LetsPointersIn => TakesPointers && (Outer is not { } outer || outer.LetsPointersIn);

    protected override void OnEnabled() => Canvas.MarkContent();
    protected override void OnDisabled() => Canvas.MarkContent();
}
