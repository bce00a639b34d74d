namespace Lumetto.CodingTools;

/// <summary>A component that has started the running game itself, like a story, and takes the child back when it ends.</summary>
public interface IGameHost;
