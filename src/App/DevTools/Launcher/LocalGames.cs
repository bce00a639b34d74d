using Lumetto.CodingTools;

namespace Zorbly.DevTools;

/// <summary>Games that the launcher starts without a server.</summary>
abstract class LocalGames
{
    /// <summary>In the list of projects.</summary>
    public abstract string Title { get; }

    public abstract List<GameInfo> List();

    /// <summary>Makes a game's scenes ready to be entered. If that fails, the launcher stays and shows why.</summary>
    /// <param name="game">One of the list.</param>
    /// <param name="options">For its scripts.</param>
    /// <param name="tell">Takes what the developer should know meanwhile.</param>
    /// <param name="ready">Called in the end.</param>
    public abstract IEnumerator Open(GameInfo game, string options, Action<string> tell, Action ready);

    /// <summary>The name of the scene that a label means.</summary>
    public virtual string SceneOf(GameInfo game, string label) => label;

    /// <summary>The way back is <see cref="Road"/>, as it is for children. So the launcher keeps no listener of its own.</summary>
    protected static GameInfo Describe(string name, string text, IEnumerable<GameInfo.Scene> scenes) => new()
    {
        name = name, chineseName = text, gameEventReceiver = nameof(Road), scenes = [.. scenes],
    };

    protected static GameInfo.Scene Scene(string label, string text) => new() { label = label, value = text, gameEventReceiver = nameof(Road) };
}
