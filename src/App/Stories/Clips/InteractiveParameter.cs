namespace Lumetto.CodingTools;

/// <summary>One clip of a story.</summary>
[Serializable]
public class InteractiveParameter
{
    /// <summary>It plays on and on until the small interaction over it is done.</summary>
    public bool IsIdle = true;

    /// <summary>The small interaction's template. It stays inactive; its copies are played.</summary>
    public SceneObject? LittleInteractive;

    /// <summary>The catalogue's key of the game that follows this clip; empty for none.</summary>
    public string BigInteractiveName = "";
}
