namespace Engine;

/// <summary>
/// Which files become what. A reader gets the file's bytes and may run on any thread, so it touches no graphics card.
/// </summary>
public static class AssetReaders
{
    /// <summary>Of assets that were saved by their authored fields, whatever their type.</summary>
    public const string DataEnding = ".data";

    /// <summary>Of an .ogg file in which somebody speaks.</summary>
    public const string SpeechEnding = ".voice";

    static readonly List<(string Ending, Type Type, Func<byte[], EngineObject?> Read)> readers =
    [
        (".template", typeof(SceneObject), static bytes => SceneReader.Read(bytes)[0]),
        (".png", typeof(Texture2D), Texture2D.Read),
        (".jpg", typeof(Texture2D), Texture2D.Read),
        (".png", typeof(Sprite), static bytes => new Sprite(Texture2D.Read(bytes))),
        (".jpg", typeof(Sprite), static bytes => new Sprite(Texture2D.Read(bytes))),
        (".mesh", typeof(Mesh), static bytes => MeshFile.Read(bytes)),
        (".sprite", typeof(Sprite), SpriteFile.Read),
        (".material", typeof(Material), MaterialFile.Read),
        (".shader", typeof(Shader), static bytes => new Shader("", System.Text.Encoding.UTF8.GetString(bytes))),
        (".ogg", typeof(AudioClip), static bytes => AudioClip.Read(bytes)),
        (SpeechEnding, typeof(AudioClip), static bytes =>
        {
            var clip = AudioClip.Read(bytes);
            clip.IsSpeech = true;
            return clip;
        }),
        (".wav", typeof(AudioClip), static bytes => AudioClip.Read(bytes)),
        (".clip", typeof(AnimationClip), ClipFile.Read),
        (DataEnding, typeof(Asset), SceneReader.ReadAsset),
        (".txt", typeof(TextAsset), static bytes => new TextAsset(bytes)),
        (".xml", typeof(TextAsset), static bytes => new TextAsset(bytes)),
        (".json", typeof(TextAsset), static bytes => new TextAsset(bytes)),
        (".bytes", typeof(TextAsset), static bytes => new TextAsset(bytes)),
    ];

    public static void Add<T>(string ending, Func<byte[], T?> read) where T : EngineObject => readers.Add((ending, typeof(T), read));

    /// <summary>The reader that makes the wanted type, or something from which it can be had, of such a file.</summary>
    internal static Func<byte[], EngineObject?>? For(string ending, Type wanted) =>
        readers.Find(reader => reader.Ending == ending && (wanted.IsAssignableFrom(reader.Type)
            || reader.Type == typeof(SceneObject) && typeof(Component).IsAssignableFrom(wanted)
            || reader.Type == typeof(Asset) && typeof(Asset).IsAssignableFrom(wanted) && !HasOwnFiles(wanted))).Read;

    static bool HasOwnFiles(Type wanted) => readers.Exists(reader => reader.Type == wanted);
}
