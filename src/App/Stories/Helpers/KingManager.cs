namespace Vornadel;

/// <summary>What a scene's managers are.</summary>
public class KingManager : Component;
