namespace Lumetto.Product;

/// <summary>A listener that gets the back key before the shell does.</summary>
public class LumoEscapeExtraObject(object? owner, object? onEscape)
{
    public readonly object? Ref = owner;

    /// <summary>An action, or a function that says true when the key is done with.</summary>
    public readonly object? OnEscape = onEscape;

    public bool IsDead => Ref is null or EngineObject { IsDestroyed: true };
}
