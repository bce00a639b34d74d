namespace Engine;

/// <summary>A scene from a catalogue: read, and entered at once or when it is activated.</summary>
public sealed class SceneInstance(SceneLoad load)
{
    /// <summary>None before it is entered.</summary>
    public Scene? Scene => load.Scene;

    /// <summary>Enters it at the start of a later frame. Whoever waits for the result goes on when it is there.</summary>
    public SceneLoad Activate()
    {
        load.AllowActivation = true;
        return load;
    }
}
