using System.Collections.Concurrent;

namespace Studio;

/// <summary>
/// Assets that are loaded together: the built-in resources, or one bundle. Whatever was added can be used in templates
/// and scenes, which then refer to it by where it lies.
/// </summary>
/// <param name="name">The bundle's; empty for the built-in resources.</param>
/// <param name="write">Takes each file with its path.</param>
/// <param name="beside">What is loaded anyway, to be used here too.</param>
public sealed class Pack(string name, Action<string, byte[]> write, Pack? beside = null)
{
    readonly ConcurrentDictionary<(Type, string), EngineObject> added = new();

    /// <summary>One file with all that gets added, and with scenes that may use the built-in resources as well.</summary>
    public static byte[] MakeBundle(string name, Pack resources, Action<Pack> add, params SceneDesign[] scenes)
    {
        var files = new ConcurrentDictionary<string, byte[]>();
        var pack = new Pack(name, (path, bytes) => files[path] = bytes, resources);
        add(pack);
        foreach (var scene in scenes) files[scene.Name + ".scene"] = scene.Save(pack);
        return BundleFile.Write(name, files);
    }

    /// <summary>Something that was added before.</summary>
    public T Get<T>(string path) where T : EngineObject
    {
        if (added.TryGetValue((typeof(T), path), out var found)) return (T)found;
        return beside?.Get<T>(path) ?? throw new ArgumentException($"There is no {typeof(T).Name} {path}");
    }

    /// <summary>Adds an asset and gives it back.</summary>
    /// <param name="path">Without ending.</param>
    public T Add<T>(string path, T asset) where T : Asset
    {
        if (asset is RuntimeAnimatorController controller && controller.Mistakes().FirstOrDefault() is { } mistake)
            throw new ArgumentException($"{path}: {mistake}");
        var (ending, bytes) = asset switch
        {
            Mesh mesh => (".mesh", MeshFile.Write(mesh)),
            AnimationClip clip => (".clip", ClipFile.Write(clip)),
            Sprite sprite => (".sprite", SpriteFile.Write(sprite)),
            Material material => (".material", MaterialFile.Write(material)),
            Texture or AudioClip or Shader or TextAsset => throw new NotSupportedException($"There is no file for {asset}"),
            _ => (AssetReaders.DataEnding, SceneWriter.WriteAsset(asset)),
        };
        Write(path + ending, bytes);
        return Keep(path, ending, asset);
    }

    /// <summary>Adds a tree of objects to be copied into scenes, at work in the studio or by the running app.</summary>
    public SceneObject Add(string path, SceneObject template)
    {
        Write(path + ".template", SceneWriter.Write(template));
        template.Source = SourceOf(path + ".template");
        added[(typeof(SceneObject), path)] = template;
        return template;
    }

    /// <summary>Adds a file as it is.</summary>
    public void Write(string path, byte[] bytes) => write(path, bytes);

    /// <summary>Adds a sound file; scenes get a clip that stands for it.</summary>
    public AudioClip AddSound(string path, string file)
    {
        byte[] bytes = File.ReadAllBytes(file);
        string ending = file.Replace('\\', '/').Contains("/voice/") ? AssetReaders.SpeechEnding : Path.GetExtension(file);
        Write(path + ending, bytes);
        return Keep(path, ending, AudioClip.Read(bytes));
    }

    /// <summary>Adds a shader's text. Materials know it by its name alone.</summary>
    public Shader AddShader(string name, byte[] text)
    {
        Write($"shaders/{name}.shader", text);
        return Keep($"shaders/{name}", ".shader", new Shader(name, System.Text.Encoding.UTF8.GetString(text)));
    }

    /// <summary>Adds a picture, to be used as a sprite.</summary>
    /// <param name="border">Pixels at each edge that keep their size when it is stretched.</param>
    public Sprite AddPicture(string path, byte[] png, int border = 0)
    {
        var texture = Texture2D.Read(png);
        // A sprite of its own needs a path of its own: the picture alone would be one, too.
        string file = border == 0 ? path : path + "Clay";
        Write(file + ".png", png);
        texture.Source = SourceOf(file + ".png");
        return border == 0 ? Keep(path, ".png", new Sprite(texture)) : Add(path, new Sprite(texture, border: new(border)));
    }

    T Keep<T>(string path, string ending, T asset) where T : Asset
    {
        asset.Source = SourceOf(path + ending);
        added[(typeof(T), path)] = asset;
        return asset;
    }

    string SourceOf(string path) => name == "" ? path : $"{name}:{path}";
}
