namespace Engine;

/// <summary>What a track acts on in a scene.</summary>
[Serializable]
public sealed class TimelineBinding
{
    public string Track = "";
    public EngineObject? Target;
}
