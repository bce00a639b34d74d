namespace Lumetto.CodingTools;

/// <summary>Gets the whole seconds without a touch.</summary>
[Serializable]
public class StaticEvent : AuthoredEvent<int>;
