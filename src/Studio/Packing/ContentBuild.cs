/*
 * Builds the app's whole content from recorded files and from models, pictures, scenes and games
 * made in code. Run fills one Pack of built-in resources, which lands under resources/ in the
 * target folder, and then adds games, films and scenes beside it. Order counts, because Pack.Get
 * finds only what was added before. A ContentFolder refuses to make one path twice, and its Tidy
 * deletes what the run did not write.
 */
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;

namespace Studio;

/// <summary>Makes everything that the app loads.</summary>
public static class ContentBuild
{
    /// <summary>What all voices say, for testers.</summary>
    public const string LinesSheet = "lines";

    /// <summary>Sounds that the shell asks for by paths of its own.</summary>
    static readonly (string Path, string Sound)[] soundsByPath =
    [
        ("Audio/tap", "effects/click"),
        ("音效/00通用点击", "effects/click"),
        ("Sound/clicksound", "effects/click"),
        ("Audio/这里还有好多好玩的", "voice/zh/home_more"),
        ("Audios/这里还有好多好玩的", "voice/zh/home_more"),
        ("Audios/nowifi_we_re", "voice/zh/home_more"),
        .. from tip in new[] { "downing", "nowifi", "unenough" }
           from language in new[] { "zh", "zht", "en" }
           select ($"DownloadTipSound/{language}/{tip}", $"voice/{(language == "en" ? "en" : "zh")}/fetch_{tip}"),
        .. "零一二三四五六七八九十百千万亿负".Select(static numeral => ($"算术/{numeral}", $"numbers/voice/zh/{numeral}")),
    ];

    /// <summary>
    /// Run uses these same instances throughout: Prepare leaves the recorded folder in each of
    /// them, and making the game relies on it later.
    /// </summary>
    public static readonly GameDesign[] Games =
        [new RunnerGame(), new FishEatFish.FishGame(), new StreetGame(), new Fishing.FishingGame(), new Tailor.DressingGame()];

    /// <param name="recorded">The repository's folder of recorded sounds and tables, packed as they are.</param>
    /// <param name="target">Where the app finds its content.</param>
    /// <param name="server">What a web server may offer to apps that come without some places.</param>
    public static int Run(string recorded, string target, string server)
    {
        var folder = new ContentFolder(target);
        var resources = new Pack("", (path, bytes) => folder.Write("resources/" + path, bytes));
        // Models can be added from many threads because Pack keeps them in a concurrent dictionary
        // and ContentFolder locks its set of paths. The loop returns only when all are added, so
        // later steps can refer to any of them.
        Parallel.ForEach(Cast.Models, create => resources.AddModel(create()));
        EveningGarden.AddMaterials(resources);
        Parallel.ForEach(Cast.Pictures, picture => resources.AddPicture(picture));
        Parallel.ForEach(Portraits.All, create => resources.AddPicture(create()));
        resources.AddPicture("pictures/Sky", Backdrops.Sky().ToPng());
        resources.AddPicture("pictures/Shadow", Backdrops.Shadow().ToPng());
        resources.AddPicture("pictures/Glow", Backdrops.Glow().ToPng());
        // The part's folder stays in the path: sound/effects/click.ogg becomes the asset
        // sound/effects/click.
        foreach (string file in Files(recorded, "sound", "*.ogg"))
            resources.AddSound(Path.ChangeExtension(file, null), Path.Combine(recorded, file));
        // Each alias gets a full copy of its sound, so effects/click.ogg is also written as
        // resources/Audio/tap.ogg. The paths must differ from those of the loop above, or the
        // folder throws.
        foreach (var (path, sound) in soundsByPath) resources.AddSound(path, Path.Combine(recorded, "sound", sound + ".ogg"));
        resources.Write("audiomaster-subtitles.txt", Subtitles(recorded));
        resources.Write(LinesSheet + ".json", Sheet(recorded));
        resources.Add(SubtitlesCanvas.Name, SubtitlesCanvas.Build());
        resources.Add("Components", HelpersOfTheRun());
        // AddShader puts shaders/ in front again, so it is cut off here:
        // shaders/Custom/Painting.shader gives the name Custom/Painting.
        foreach (string file in Files(recorded, "shaders", "*.shader"))
            resources.AddShader(Path.ChangeExtension(file, null)["shaders/".Length..], File.ReadAllBytes(Path.Combine(recorded, file)));
        // The painting shader is written a second time as a bare file. Pack.Write does not
        // register it, so Get finds it only under its first path.
        byte[] painting = File.ReadAllBytes(Path.Combine(recorded, "shaders/Custom/Painting.shader"));
        resources.Write("Shader/EasyPaint-Unlit-TransparentColorTexture.shader", painting);
        resources.AddUiKit(recorded);
        resources.AddStreetTransition();
        new ToyBox(resources).Build();
        resources.AddCatalogue(Games);
        // These bypass the pack and keep their streaming/ prefix, beside resources/. Films are
        // written below streaming/ too, so their paths must not meet.
        foreach (string file in Files(recorded, "streaming", "*"))
            folder.Write(file, File.ReadAllBytes(Path.Combine(recorded, file)));

        // All games add their resources before the first is made, since a game's pack falls back
        // on the shared one for whatever it lacks.
        foreach (var game in Games) game.Prepare(resources, recorded);
        var delivered = new ContentFolder(server);
        folder.AddGames(resources, Games, delivered);
        delivered.Tidy();

        folder.AddScriptSettings(Games);
        folder.AddFilms(Path.Combine(recorded, "films"));

        // The order here is the order of the names in scenes/build.txt.
        SceneDesign[] scenes =
        [
            new FirstScene(), new HomeScene(),
            new LoadingScene(), new LoadingViewScene(), new WayScene("TestLoading", "Roadster"), new WayScene("Loading", "Racer"),
            new BedtimeScene(), new DeliveryScene(),
        ];
        // Saving looks up assets in the pack, so every resource must be there by now.
        foreach (var scene in scenes) folder.Write($"scenes/{scene.Name}.scene", scene.Save(resources));
        folder.Write("scenes/build.txt", System.Text.Encoding.UTF8.GetBytes(string.Join('\n', scenes.Select(static scene => scene.Name))));
        // Has to follow the last write, or files still to be made would be deleted as leftovers.
        folder.Tidy();
        // Counts new and altered files in the target only, neither deletions nor what went to the
        // server folder.
        return folder.Changed;
    }

    /// <summary>What is spoken, of home and of all games, in one table.</summary>
    static byte[] Subtitles(string recorded)
    {
        // At least one lines.tsv must exist, for the first table gives the heading and the others
        // lose theirs. Tables of 4 and 3 lines make 6: one heading and 5 rows.
        var tables = Files(recorded, "sound", "lines.tsv").Select(file => File.ReadLines(Path.Combine(recorded, file))).ToArray();
        string[] lines = [tables[0].First(), .. tables.SelectMany(static table => table.Skip(1))];
        return System.Text.Encoding.UTF8.GetBytes(string.Join('\n', lines));
    }

    /// <summary>The same as a spreadsheet, in both languages, for those who check what they hear.</summary>
    static byte[] Sheet(string recorded)
    {
        // Rows with fewer than three cells are dropped; the heading goes through the same filter
        // as any row.
        var rows = System.Text.Encoding.UTF8.GetString(Subtitles(recorded)).Split('\n')
            .Select(static line => line.Split('\t')).Where(static cells => cells.Length > 2);
        return System.Text.Encoding.UTF8.GetBytes(Lumetto.Yiro.LmJson.Serialize(new ExcelData
        {
            SheetDatas = [new() { SheetName = "lines", Datas = [.. rows.Select(static cells => (string[])[cells[0], $"{cells[1]} {cells[2]}"])] }],
        }));
    }

    static SceneObject HelpersOfTheRun()
    {
        var helpers = SceneObject.NewTemplate("Components");
        helpers.Add<AudioHelper>();
        return helpers;
    }

    /// <summary>Paths from the folder of recorded content on, in an order that is the same everywhere.</summary>
    static IEnumerable<string> Files(string recorded, string part, string pattern) =>
        Directory.GetFiles(Path.Combine(recorded, part), pattern, SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(recorded, file).Replace('\\', '/')).Order(StringComparer.Ordinal);
}
