/*
 * Ties the sound ids of the game to recorded files and hands them to the scene. One list of
 * effects feeds three steps: AddTable writes the ids as XML, AddSounds packs each recording under
 * its id, and Place fetches the clips by the same ids. AddSounds must therefore have filled the
 * pack before Place reads it. Spoken lines are kept apart and fetched by language through Lines.
 */
using System.Text;
using System.Xml.Linq;
using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

/// <summary>The runner's sounds: the ids that game code knows, and the recorded files that are heard.</summary>
static class RunnerSounds
{
    /// <summary>
    /// Stands outside the list of effects, so the table, the pack and the scene each add it by
    /// hand.
    /// </summary>
    const string music = "BZWKBGM01";

    /// <summary>
    /// Several ids may share one recording, as the three ring stars do. Each id still gets an entry
    /// of its own in the pack and the table.
    /// </summary>
    static readonly (string Id, string File)[] effects =
    [
        (RoadSounds.ChangeLane, "effects/whoosh"),
        (RoadSounds.Firework, "effects/firework"),
        (RoadSounds.Bump, "effects/bump"), (RoadSounds.Boing, "effects/boing"), (RoadSounds.Oops, "effects/oops"), (RoadSounds.Honk, "effects/horn"),
        (RoadSounds.LowPower, "effects/hint"),
        (RoadSounds.NoPower, "effects/fail"), (RoadSounds.Charged, "effects/magic"),
        (RoadSounds.GliderOpens, "effects/unlock"), (RoadSounds.Wind, "runner/wind"), (RoadSounds.Landing, "effects/bump"),
        (RoadSounds.RingMagic, "effects/magic"), (RoadSounds.RingAhead, "effects/sparkle"),
        (RoadSounds.RingStar + "1", "effects/star"), (RoadSounds.RingStar + "2", "effects/star"), (RoadSounds.RingStar + "3", "effects/star"),
        (RoadSounds.Splash, "effects/splash"), (RoadSounds.Train, "runner/train"), (RoadSounds.Birds, "runner/birds"),
        (RoadSounds.Charger, "effects/magic"), (RoadSounds.BallPops, "effects/pop"),
        (RoadSounds.Ready, "effects/sparkle"), (RoadSounds.Countdown, "runner/countdown"), (RoadSounds.Opening, "runner/opening"),
        (RoadSounds.DriveOff, "runner/boost"),
        (RoadSounds.SpeedUp, "runner/boost"), (RoadSounds.Rocket, "effects/coin"), (RoadSounds.Gate, "runner/gate"),
        (RoadSounds.Cheer, "effects/cheer"), (RoadSounds.DrumRoll, "effects/drum_roll"),
        (RoadSounds.Lost, "effects/oops"), (RoadSounds.LostMusic, "effects/fail"),
    ];

    /// <summary>
    /// Each name is also the last part of a clip's path, so a new line needs a recording in every
    /// language that is asked for.
    /// </summary>
    static readonly string[] lines =
    [
        RoadSounds.NewCar, RoadSounds.AlmostThere, RoadSounds.YourFireworks, RoadSounds.Again,
        "runner_right", "runner_left", "runner_up", "runner_charge", "runner_sun", "runner_fly", "runner_sea", "runner_rockets", "runner_lamps",
        .. RoadSounds.Praise,
    ];

    /// <summary>Adds the table by which the scene's audio finds what is described.</summary>
    public static void AddTable(Pack resources)
    {
        var rows = effects.Select(static effect => Row(effect.Id, "")).Append(Row(music, "背景音乐"));
        // Line ends are made the same everywhere, so the bytes do not depend on the system that
        // builds them.
        string table = new XElement("ArrayOfSceneAudioInfo", rows).ToString().ReplaceLineEndings("\n");
        resources.Write($"配置/{DataManager.SceneName}.xml", Encoding.UTF8.GetBytes(table));

        static XElement Row(string name, string description) =>
            new("SceneAudioInfo", new XAttribute("audioName", name), new XAttribute("audioDescription", description));
    }

    /// <summary>Adds each sound under its id.</summary>
    public static void AddSounds(this Pack pack, string recorded)
    {
        // The id becomes the key in the pack, while the file is only a path below the recordings'
        // sound folder.
        foreach (var (id, file) in effects.Append((music, "runner/festival")))
            pack.AddSound("sounds/" + id, Path.Combine(recorded, "sound", file + ".ogg"));
    }

    /// <summary>
    /// Only looks clips up, under sound/ and not under the sounds/ that AddSounds fills. The result
    /// keeps the order of the lines.
    /// </summary>
    public static List<AudioClip> Lines(Pack pack, string language) =>
        [.. lines.Select(line => pack.Get<AudioClip>($"sound/runner/voice/{language}/{line}"))];

    /// <summary>Gives a scene its audio.</summary>
    public static void Place(SceneObject thing, Pack pack)
    {
        thing.Add(new SceneAudioManage
        {
            sceneName = DataManager.SceneName,
            soundAudios = [.. effects.Select(effect => pack.Get<AudioClip>("sounds/" + effect.Id))],
            _bgmAudios = [pack.Get<AudioClip>("sounds/" + music)],
        });
    }
}
