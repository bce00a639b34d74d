namespace Lumetto.CodingTools;

/// <summary>Only videos and games are treated in their own way; everything else is a plain file.</summary>
public enum ResourceType { Bundle, Json, Dll, Video, Game, Zip }
