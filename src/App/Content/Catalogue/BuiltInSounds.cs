namespace Lumetto.CodingTools;

/// <summary>
/// Keys of the packed sounds: "effects/pop", "music/home", voices by their language, "en/home_hello", and what lies in a
/// game's own folder. Children who read traditional characters hear the Chinese voices: "zht/home_hello" is one, too.
/// </summary>
static class BuiltInSounds
{
    static readonly Lazy<Dictionary<string, string>> paths = new(Read);

    public static string? Find(string key) => paths.Value.GetValueOrDefault(key.StartsWith("zht/", StringComparison.Ordinal) ? "zh/" + key[4..] : key);

    static Dictionary<string, string> Read()
    {
        var found = new Dictionary<string, string>();
        string root = Path.Combine(Folders.Resources, "sound");
        if (!Directory.Exists(root)) return found;
        foreach (string file in Directory.GetFiles(root, "*", SearchOption.AllDirectories))
        {
            string key = Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'), path = "sound/" + key;
            found[key] = path;
            string[] parts = key.Split('/');
            if (Array.IndexOf(parts, "voice") is >= 0 and var voice) found.TryAdd(string.Join('/', parts[(voice + 1)..]), path);
            else if (parts.Length > 1) found.TryAdd(string.Join('/', parts[1..]), path);
        }
        return found;
    }
}
