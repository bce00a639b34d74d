namespace Studio;

/// <summary>A game as the studio makes it: one bundle with its own models, tables and scenes.</summary>
public abstract class GameDesign
{
    /// <summary>The bundle's file name.</summary>
    public abstract string Name { get; }

    /// <summary>The game's name in the catalogue, by which home finds it.</summary>
    public virtual string Title => Name;

    /// <summary>The first one begins the game.</summary>
    public abstract SceneDesign[] Scenes { get; }

    /// <summary>Adds what only this game needs. Its scenes can use that and all built-in resources, recorded sounds included.</summary>
    protected virtual void Add(Pack pack) { }

    public byte[] Make(Pack resources) => Pack.MakeBundle(Name, resources, Add, Scenes);
}
