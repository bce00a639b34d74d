using Lumetto.LittleGame.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>Which recording is heard for which of the game's sound keys.</summary>
static class FishSounds
{
    static readonly (string Key, string File)[] sounds =
    [
        ("YX2501001", "effects/water"), ("YX2501002", "effects/click"), ("YX2501004", Own("heart")), ("YX2501005", Own("gold")), ("YX2501006", "effects/cheer"),
        ("YX2501008", Own("allstars3")), ("YX2501009", Own("show")), ("YX2501010", Own("danger")), ("YX2501011", Own("grow")), ("YX2501012", Own("eaten")),
        ("YX2501013", Own("swim")), ("YX2501015", "effects/unlock"), ("YX2501016", Own("arrive")), ("YX2501019", Own("bone")),
        ("YX2501020_1", Own("point1")), ("YX2501020_2", Own("point2")), ("YX2501020_3", Own("point3")),
        ("YX2501021", Own("change")), ("YX2501022", Own("tick")), ("YX2501023", Own("star1")), ("YX2501024", Own("star2")), ("YX2501025", Own("star3")),
        ("YX2501026", Own("star4")), ("YX2501027", Own("crown")), ("YX2501028", Own("reveal")), ("YX2501029", Own("allstars4")),
        ("YX25BGM01", "music/sea"), ("YX25BGM02", Own("chase")), ("YX25BGM03", Own("golden")),
    ];

    /// <summary>What a fish says, by the last number of its keys: after great, good and poor rounds, with its mouth full, and when it shows itself.</summary>
    static readonly string[] moods = ["wow", "good", "oh", "yum", "hey"];

    /// <param name="recorded">The repository's folder of recorded content.</param>
    public static void AddAll(Pack pack, string recorded)
    {
        foreach (var (key, file) in sounds) Add(key, file);
        for (int fish = 0; fish < School.Forms.Length; fish++)
            for (int mood = 0; mood < moods.Length; mood++) Add(KeyOf(fish, mood + 1), Own($"{School.Forms[fish].Name.ToLowerInvariant()}_{moods[mood]}"));
        for (int level = 0; level < Hunters.Forms.Length; level++) Add($"YX2503001_{FishTools.GetTrueAIIndex(level)}", Own($"bite{level + 1}"));

        void Add(string key, string file) => pack.AddSound("sounds/" + key, Path.Combine(recorded, "sound", file + ".ogg"));
    }

    /// <summary>All of them for the scene, voices in both languages included.</summary>
    public static IEnumerable<AudioClip> All(Pack pack, string recorded)
    {
        foreach (var (key, _) in sounds) yield return Find(key);
        for (int fish = 0; fish < School.Forms.Length; fish++)
            for (int mood = 1; mood <= moods.Length; mood++) yield return Find(KeyOf(fish, mood));
        for (int level = 0; level < Hunters.Forms.Length; level++) yield return Find($"YX2503001_{FishTools.GetTrueAIIndex(level)}");
        foreach (string line in File.ReadLines(Path.Combine(recorded, "sound", "fisheatfish", "lines.tsv")).Skip(1))
            foreach (string language in (string[])["zh", "en"]) yield return pack.Get<AudioClip>($"sound/fisheatfish/voice/{language}/{line[..line.IndexOf('\t')]}");

        AudioClip Find(string key) => pack.Get<AudioClip>("sounds/" + key);
    }

    static string KeyOf(int fish, int mood) => fish == 8 ? $"YX2503002_{mood}" : $"YX250200{FishTools.GetTruePlayerIndex(fish)}_{mood}";
    static string Own(string name) => "fisheatfish/" + name;
}
