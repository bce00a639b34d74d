namespace Engine;

/// <summary>The ears of the scene: sounds with a place are heard from here. The one enabled last listens.</summary>
public sealed class AudioListener : Component
{
    static readonly List<AudioListener> listening = [];

    /// <summary>Null when no listener is active; then distance and direction don't matter.</summary>
    public static AudioListener? Current => listening.Count > 0 ? listening[^1] : null;

    protected override void OnEnabled() => listening.Add(this);
    protected override void OnDisabled() => listening.Remove(this);
}
