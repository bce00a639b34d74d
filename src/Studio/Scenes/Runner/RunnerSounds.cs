using System.Text;
using System.Xml.Linq;
using Lumetto.Zorbly;

namespace Studio;

/// <summary>The runner's sounds: the ids that game code knows, and the recorded files that are heard.</summary>
static class RunnerSounds
{
    const string music = "BZWKBGM01";

    static readonly (string Id, string File)[] effects =
    [
        ("BZWK01002", "effects/whoosh"), // changes lane
        ("BZWK01004", "effects/firework"),
        ("BZWK01005", "effects/bump"), ("BZWK01022", "effects/boing"), ("BZWK01006", "effects/oops"), ("BZWK01007", "effects/horn"), // bumps into something
        ("BZWK01008", "effects/hint"), // little power
        ("BZWK01011", "effects/fail"), ("BZWK01036", "effects/magic"), // may be charged, is charged
        ("BZWK01012", "effects/unlock"), ("BZWK01013", "runner/wind"), ("BZWK01016", "effects/bump"), // glides and lands
        ("BZWK01014", "effects/magic"), ("BZWK01015", "effects/sparkle"),
        ("BZWK01026_1", "effects/star"), ("BZWK01026_2", "effects/star"), ("BZWK01026_3", "effects/star"), // flies through rings
        ("BZWK01017", "effects/splash"), ("BZWK01018", "runner/train"), ("BZWK01019", "runner/birds"),
        ("BZWK01020", "effects/magic"), ("BZWK01021", "effects/pop"),
        ("BZWK01023", "effects/sparkle"), ("BZWK01032", "runner/countdown"), ("BZWK01031", "runner/opening"),
        ("BZWK01030", "runner/boost"), // drives away from the loading screen
        ("BZWK01024", "runner/boost"), ("BZWK01025", "effects/coin"), ("BZWK01027", "runner/gate"),
        ("BZWK01028", "effects/cheer"), ("BZWK01034", "effects/drum_roll"),
        ("BZWK01035", "effects/oops"), ("BZWKBGM02", "effects/fail"),
    ];

    static readonly string[] lines =
    [
        "vBZWK01043", "vBZWK01046", "vBZWK01047", "vBZWK01048",
        "runner_right", "runner_left", "runner_up", "runner_charge", "runner_sun", "runner_fly", "runner_sea", "runner_rockets",
    ];

    /// <summary>Adds the table by which the scene's audio finds what is described.</summary>
    public static void AddTable(Pack resources)
    {
        var rows = effects.Select(static effect => Row(effect.Id, "")).Append(Row(music, "背景音乐"));
        resources.Write($"配置/{DataManager.SceneName}.xml", Encoding.UTF8.GetBytes(new XElement("ArrayOfSceneAudioInfo", rows).ToString().ReplaceLineEndings("\n")));

        static XElement Row(string name, string description) =>
            new("SceneAudioInfo", new XAttribute("audioName", name), new XAttribute("audioDescription", description));
    }

    /// <summary>Adds each sound under its id.</summary>
    public static void AddSounds(this Pack pack, string recorded)
    {
        foreach (var (id, file) in effects.Append((music, "runner/festival"))) pack.AddSound("sounds/" + id, Path.Combine(recorded, "sound", file + ".ogg"));
    }

    public static List<AudioClip> Lines(Pack pack, string language) => [.. lines.Select(line => pack.Get<AudioClip>($"sound/runner/voice/{language}/{line}"))];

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
