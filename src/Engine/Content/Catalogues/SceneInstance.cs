namespace Engine;

/// <summary>A scene from a catalogue: read, and entered at once or when it is activated.</summary>
public sealed class SceneInstance(SceneLoad load)
{
    /// <summary>Null before it is entered.</summary>
    public Scene? Scene => load.Scene;

    /// <summary>Enters it at the start of a later frame. Routines that wait for the result go on when it is there.</summary>
    public SceneLoad Activate()
    {
        load.AllowActivation = true;
        return load;
    }
}
