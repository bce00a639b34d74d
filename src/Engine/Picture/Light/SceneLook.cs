namespace Engine;

/// <summary>Gives its scene a look of its own while it is enabled. Of several, the last one enabled counts.</summary>
public sealed class SceneLook : Component, ITweenTarget<SceneLook>
{
    static readonly List<SceneLook> all = [];

    public Look Look = new();

    /// <summary>Its mist may be switched off for a while, such as under a wipe.</summary>
    public bool ShowsMist = true;

    /// <summary>The look that is in effect.</summary>
    public static SceneLook? Current => all.Count > 0 ? all[^1] : null;

    protected override void OnEnabled() => all.Add(this);
    protected override void OnDisabled() => all.Remove(this);
}
