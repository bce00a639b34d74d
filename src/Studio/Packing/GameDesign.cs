using System.Reflection;
using Lumetto.CodingTools;

namespace Studio;

/// <summary>A game as the studio makes it: one bundle with its own models, tables and scenes.</summary>
public abstract class GameDesign
{
    /// <summary>The bundle's file name.</summary>
    public abstract string Name { get; }

    /// <summary>The game's name in the catalogue, by which home finds it.</summary>
    public virtual string Title => Name;

    /// <summary>
    /// It comes with a content catalogue of its own, by which its scenes and assets are found by key. The first scene is "InitScene".
    /// </summary>
    public virtual bool HasCatalogue => false;

    /// <summary>The game's own library, loaded when the child enters and gone when it leaves. Only for games with a catalogue.</summary>
    public virtual Assembly? Scripts => null;

    /// <summary>The first one begins the game.</summary>
    public abstract SceneDesign[] Scenes { get; }

    /// <summary>Its own models and signs. They are packed where the built-in ones are, and seen on its sheet.</summary>
    public virtual IEnumerable<Func<ModelDesign>> Models => [];
    public virtual IEnumerable<PictureDesign> Pictures => [];

    /// <summary>Models as a child sees them, such as a character in costume. They are only seen on its sheet.</summary>
    public virtual IEnumerable<Portrait> Portraits => [];

    /// <summary>Adds what only this game needs. Its scenes can use that and all built-in resources, recorded sounds included.</summary>
    protected virtual void Add(Pack pack) { }

    /// <summary>Adds what the game's code looks for among the built-in resources.</summary>
    protected virtual void AddResources(Pack resources) { }

    /// <summary>The repository's folder of recorded content.</summary>
    protected string Recorded { get; private set; } = "";

    /// <summary>Comes before any game is made.</summary>
    public void Prepare(Pack resources, string recorded)
    {
        Recorded = recorded;
        AddResources(resources);
    }

    public byte[] Make(Pack resources) => Pack.MakeBundle(Name, resources, AddAll, Scenes);

    /// <summary>Makes the files of a project: its bundle, and beside it its catalogue and scripts.</summary>
    public SortedDictionary<string, byte[]> MakeProject(Pack resources)
    {
        byte[] bundle = Make(resources);
        var keys = new BundleFile(() => new MemoryStream(bundle)).Paths.GroupBy(static path => Path.ChangeExtension(path, null))
            .ToDictionary(static files => files.Key, static files => files.First());
        var catalogue = new Dictionary<string, Dictionary<string, string>> { [$"{ContentCatalogDesc.DataRoot}{Title}/{Name}"] = keys };
        var files = new SortedDictionary<string, byte[]>(StringComparer.Ordinal)
        {
            [Name] = bundle,
            [ContentCatalogDesc.CatalogFileName] = ContentCatalogue.Write(catalogue),
        };
        if (Scripts is { } scripts) files[ContentCatalogDesc.DllName] = File.ReadAllBytes(scripts.Location);
        return files;
    }

    void AddAll(Pack pack)
    {
        Parallel.ForEach(Models, create => pack.AddModel(create()));
        Parallel.ForEach(Pictures, picture => pack.AddPicture(picture));
        Add(pack);
    }
}
