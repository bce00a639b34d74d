namespace Engine;

/// <summary>
/// Which files become what. A reader gets the file's bytes and may run on any thread, so it touches no graphics card.
/// </summary>
public static class AssetReaders
{
    /// <summary>Of assets that were saved by their authored fields, whatever their type.</summary>
    public const string DataEnding = ".data";

    /// <summary>Of an .ogg file with speech.</summary>
    public const string SpeechEnding = ".voice";

    static readonly List<Reader> readers =
    [
        new(".template", typeof(SceneObject), static bytes => SceneReader.Read(bytes)[0]),
        new(".png", typeof(Texture2D), Texture2D.Read),
        new(".jpg", typeof(Texture2D), Texture2D.Read),
        new(".png", typeof(Sprite), static bytes => new Sprite(Texture2D.Read(bytes))),
        new(".jpg", typeof(Sprite), static bytes => new Sprite(Texture2D.Read(bytes))),
        new(".mesh", typeof(Mesh), static bytes => MeshFile.Read(bytes)),
        new(".sprite", typeof(Sprite), SpriteFile.Read),
        new(".material", typeof(Material), MaterialFile.Read),
        new(".shader", typeof(Shader), static bytes => new Shader("", System.Text.Encoding.UTF8.GetString(bytes))),
        new(".ogg", typeof(AudioClip), static bytes => AudioClip.Read(bytes)),
        new(SpeechEnding, typeof(AudioClip), static bytes =>
        {
            var clip = AudioClip.Read(bytes);
            clip.IsSpeech = true;
            return clip;
        }),
        new(".wav", typeof(AudioClip), static bytes => AudioClip.Read(bytes)),
        new(".clip", typeof(AnimationClip), ClipFile.Read),
        new(DataEnding, typeof(Asset), SceneReader.ReadAsset),
        new(".txt", typeof(TextAsset), static bytes => new TextAsset(bytes)),
        new(".xml", typeof(TextAsset), static bytes => new TextAsset(bytes)),
        new(".json", typeof(TextAsset), static bytes => new TextAsset(bytes)),
        new(".bytes", typeof(TextAsset), static bytes => new TextAsset(bytes)),
    ];

    public static void Add<T>(string ending, Func<byte[], T?> read) where T : EngineObject => readers.Add(new(ending, typeof(T), read));

    /// <summary>The reader that makes the wanted type, or something from which it can be had, of such a file.</summary>
    internal static Func<byte[], EngineObject?>? For(string ending, Type wanted) =>
        readers.Find(reader => reader.Ending == ending && (wanted.IsAssignableFrom(reader.Type)
            || reader.Type == typeof(SceneObject) && typeof(Component).IsAssignableFrom(wanted)
            || reader.Type == typeof(Asset) && typeof(Asset).IsAssignableFrom(wanted) && !HasOwnFiles(wanted)))?.Read;

    static bool HasOwnFiles(Type wanted) => readers.Exists(reader => reader.Type == wanted);

    sealed record Reader(string Ending, Type Type, Func<byte[], EngineObject?> Read);
}
