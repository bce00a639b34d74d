namespace Lumetto.CodingTools;

/// <summary>A touch let the count begin again.</summary>
[Serializable]
public class ResetEvent : AuthoredEvent;
