/*
 * Ties the game's sound keys to recordings: AddAll puts them into the pack under "sounds/" and the
 * key, and All fetches them again by the same keys. Both walk the table, then each fish in each
 * mood, then a bite for each hunter's level, so a new group has to go into both. The pack has to
 * be filled before All is read.
 */
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>Which recording is heard for which of the game's sound keys.</summary>
static class FishSounds
{
    /// <summary>
    /// Keys are what the game asks for, files are paths below the sound folder without their
    /// ending. Own marks the recordings in the game's own folder.
    /// </summary>
    static readonly (string Key, string File)[] sounds =
    [
        (Sounds.Water, "effects/water"), (Sounds.Click, "effects/click"), (Sounds.Heart, Own("heart")),
        (Sounds.Gold, Own("gold")), (Sounds.Cheer, "effects/cheer"), (Sounds.AllThreeStars, Own("allstars3")),
        (Sounds.Show, Own("show")), (Sounds.Danger, Own("danger")), (Sounds.Grow, Own("grow")),
        (Sounds.Eaten, Own("eaten")), (Sounds.Swim, Own("swim")), (Sounds.Unlock, "effects/unlock"),
        (Sounds.Arrive, Own("arrive")), (Sounds.Bone, Own("bone")), (Sounds.Point(1), Own("point1")),
        (Sounds.Point(2), Own("point2")), (Sounds.Point(3), Own("point3")), (Sounds.Change, Own("change")),
        (Sounds.Tick, Own("tick")), (Sounds.OneStar, Own("star1")), (Sounds.TwoStars, Own("star2")),
        (Sounds.ThreeStars, Own("star3")), (Sounds.FourStars, Own("star4")), (Sounds.Crown, Own("crown")),
        (Sounds.Reveal, Own("reveal")), (Sounds.AllFourStars, Own("allstars4")), (Sounds.Plop, "effects/plop"),
        (Sounds.Toot, "effects/horn"), (Sounds.CalmMusic, "music/sea"), (Sounds.ChaseMusic, Own("chase")),
        (Sounds.GoldenMusic, Own("golden")),
    ];

    /// <param name="recorded">The repository's folder of recorded content.</param>
    public static void AddAll(Pack pack, string recorded)
    {
        foreach (var (key, file) in sounds) Add(key, file);
        // The file's name is the form's name and the mood in lower case, so renaming either calls
        // for a renamed recording.
        for (int fish = 0; fish < School.Forms.Length; fish++)
            foreach (var mood in Enum.GetValues<FishMood>())
                Add(Sounds.Fish(fish, mood), Own($"{School.Forms[fish].Name}_{mood}".ToLowerInvariant()));
        // Keys count levels from 0, files from 1: level 0 plays "bite1".
        for (int level = 0; level < Hunters.Forms.Length; level++) Add(Sounds.Bite(level), Own($"bite{level + 1}"));

        // Own("gold") becomes sound/fisheatfish/gold.ogg in the recorded folder.
        void Add(string key, string file) => pack.AddSound("sounds/" + key, Path.Combine(recorded, "sound", file + ".ogg"));
    }

    /// <summary>All of them for the scene, voices in both languages included.</summary>
    public static IEnumerable<AudioClip> All(Pack pack, string recorded)
    {
        foreach (var (key, _) in sounds) yield return Find(key);
        for (int fish = 0; fish < School.Forms.Length; fish++)
            foreach (var mood in Enum.GetValues<FishMood>()) yield return Find(Sounds.Fish(fish, mood));
        for (int level = 0; level < Hunters.Forms.Length; level++) yield return Find(Sounds.Bite(level));
        // The first line holds headings and is skipped. Of each other line only the text before
        // the first tab counts, so each needs a tab. Voices lie under "sound/", not "sounds/", and
        // AddAll doesn't add them: they have to be in the pack already.
        foreach (string line in File.ReadLines(Path.Combine(recorded, "sound", "fisheatfish", "lines.tsv")).Skip(1))
            foreach (string language in (string[])["zh", "en"])
                yield return pack.Get<AudioClip>($"sound/fisheatfish/voice/{language}/{line[..line.IndexOf('\t')]}");

        AudioClip Find(string key) => pack.Get<AudioClip>("sounds/" + key);
    }

    static string Own(string name) => "fisheatfish/" + name;
}
