/*
 * Leads from a choice to a running scene and back. OnStarted clears away what the last game left,
 * builds the screen and gives the address to ServerChanged; from there each list fills the next,
 * because showing names raises Chosen: projects, then games, then scenes. The choices end up in
 * game, sceneLabel, loadMode, loadingName and receiverName, which Enter and Launch use. Launch
 * gets the content ready, keeps the receiver, makes Open the way back and loads the scene. The
 * static fields carry over what must outlive the component between two visits.
 */
using IOSPacker;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.Lib;
using Zorbly.DevTools;
using Zorbly.Scripting;

namespace Lumetto.CodingTools;

/// <summary>
/// The launcher for developers. It lists what came with the app, the engine's gallery, and what a folder or a server
/// offers, and starts any scene of it. What it has started leads back to it instead of home.
/// </summary>
public sealed partial class GameEntrance : Component
{
    const string
        firstScene = ScriptProjects.FirstScene, usualLoading = nameof(TimeLoading), serverKey = "developer_server",
        projectKey = "project_name", gameKey = "game_name", projectsFile = "project_config.json", gamesFile = "game_info_config.xml";

    /// <summary>
    /// Their order is that of the first rows in the list of projects, so an index below
    /// local.Length means one of these.
    /// </summary>
    static readonly LocalGames[] local = [new PackedGames(), new GalleryGames()];

    /// <summary>Kept over the change of scenes; ends when the launcher is back.</summary>
    static Component? receiver;
    /// <summary>
    /// True from Open until the new launcher has started, so that a second call meanwhile doesn't
    /// begin another load.
    /// </summary>
    static bool isReturning;

    List<ProjectInfo> projectInfos = [];
    List<GameInfo> gameInfos = [];
    GameInfo? game;
    string sceneLabel = firstScene, receiverName = "", loadingName = usualLoading;
    SceneMode loadMode;
    bool isEntering;

    /// <summary>A line of "project_config.json".</summary>
    sealed record ProjectInfo(string ChineseName, string Folder);

    static IAppSettingsProvider Settings => AppSettings.Current;
    /// <summary>
    /// Null means that the chosen project comes from the server. With two local ones, rows 0 and 1
    /// are ours and row 2 is projectInfos[0].
    /// </summary>
    LocalGames? LocalProject => projects.Value < local.Length ? local[projects.Value] : null;

    /// <summary>Makes the launcher and its loading scene known, so that both can be entered by name.</summary>
    internal static void Offer()
    {
        Scenes.Offer(SceneSource.InCode(nameof(GameEntrance), static () => new SceneObject(nameof(GameEntrance)).Add<GameEntrance>()));
        Scenes.Offer(SceneSource.InCode(usualLoading, static () => new SceneObject(usualLoading).Add<TimeLoading>()));
    }

    /// <summary>From anywhere, whatever is under way.</summary>
    public static void Open()
    {
        if (isReturning || Scenes.Active.Name == nameof(GameEntrance)) return;
        isReturning = true;
        // What is still loading or fading is ended first, so that it can't interfere with the load
        // below.
        LoadSceneManager.CallOff();
        SceneTrans.Kill();
        LoadSceneManager.LoadScene(nameof(GameEntrance), usualLoading, sceneIsAssetBundle: false, loadingIsAssetBundle: false);
    }

    protected override void OnStarted()
    {
        isReturning = false;
        Road.Detour = null;
        // KeepReceiver took it out of the change of scenes, so it has to be destroyed by hand.
        if (receiver != null) receiver.Object.DestroyNow();
        SubpackageLoading.Forget();
        SubpackageLoading.isContentCatalogBundle = false;
        ContentCatalogManager.UnloadAll();
        ContentCatalogManager.ClearResourceLocators(); // every project has a scene of the same first name
        Dll.UnloadAll();
        MainScene.Init(); // the settings that games change
        Time.Scale = 1;
        DataSave.Init(".download");
        LmProductAppControl.Ins.Skip();
        ProfilerManager.Show();
        Ads.BannerADShow();
        Build();
        saveRoot = Folders.Persistent;
        // Comes after Build, since it writes to the field and fills the lists. Only null falls
        // through to the next source: first the address used last, then the one in the app's
        // configuration, then none.
        ServerChanged(Settings.GetString(serverKey, null) ?? YiroCfg.App.GetString(serverKey) ?? "");
    }

    /// <summary>A folder's path, a whole address, or the name of a machine whose server has the usual port.</summary>
    void ServerChanged(string address)
    {
        address = address.Trim();
        server.Text = address;
        Settings.SetValue(serverKey, address);
        if (address == "") rootUrl = "";
        else if (address.Contains("://", StringComparison.Ordinal)) rootUrl = address.TrimEnd('/') + "/";
        else rootUrl = Path.IsPathRooted(address) ? $"file://{address.TrimEnd('/')}/" : $"http://{address}:10010/";
        baseUrl = rootUrl + "zorbly/";
        if (rootUrl == "")
        {
            // Without an address only the local projects are listed, and nothing is downloaded.
            UpdateProjectNameOptions("");
            return;
        }
        // The server may be slow: until it answers, its last list is shown, and the last choices aren't forgotten.
        string known = Settings.GetString(projectsFile, null) ?? "";
        string? project = Settings.GetString(projectKey, null), chosen = Settings.GetString(gameKey, null);
        // Remembered to recognise an answer that comes after the address was changed again; such
        // an answer is dropped. One that equals the known list is ignored too, since showing it
        // again would reset the choices.
        string from = rootUrl;
        DownloadConfig(projectsFile, text =>
        {
            if (rootUrl == from && text != known) UpdateProjectNameOptions(text);
        }, "");
        UpdateProjectNameOptions(known);
        // Showing the known list has stored whatever it chose. If the last project is missing
        // there, row 0 was chosen and saved instead; putting the old names back lets the server's
        // list find them when it arrives.
        Settings.SetValue(projectKey, project);
        Settings.SetValue(gameKey, chosen);
    }

    /// <summary>With the statistics' events among the lines.</summary>
    public void ShowLog()
    {
        EventCollect.AlwaysShow = true;
        LogProcessController.Toggle();
    }

    // ---- the three lists ----

    /// <param name="text">"project_config.json". Our own projects stand before those.</param>
    public void UpdateProjectNameOptions(string text)
    {
        // Whatever is null on the way counts as an empty list or an empty text. Entries without a
        // chineseName are dropped, and so are folders that fail StaysInside, because the folder
        // becomes part of an address. The field is set before Restore, whose event already reads
        // it.
        projectInfos = [.. (LmJson.DeserializeOrNull(text)?.AsList() ?? []).Select(static each => each?.AsDictionary())
            .Select(static each => new ProjectInfo(Text(each, "chineseName"), Text(each, "projectName"))).Where(static each => each.ChineseName != "" && PathUtil.StaysInside(each.Folder))];
        Restore(projects, [.. local.Select(static each => each.Title), .. projectInfos.Select(static each => each.ChineseName)], projectKey);

        static string Text(Dictionary<string, LmJsonObject?>? members, string key) => members?.GetValueOrDefault(key)?.AsString() ?? "";
    }

    public void ProjectNameChanged(int index)
    {
        Settings.SetValue(projectKey, projects.Names[index]);
        game = null;
        if (LocalProject is { } ours)
        {
            ShowGames(ours.List());
            return;
        }
        // Empties the lists while the download runs. No choice is raised for an empty list, so
        // game stays null and Enter does nothing until the games are there.
        ShowGames([]);
        baseUrl = $"{rootUrl}{projectInfos[index - local.Length].Folder}/{(isTestMode ? ContentCatalogDesc.TestPath : "")}";
        string from = baseUrl;
        DownloadConfig(gamesFile, text =>
        {
            if (baseUrl == from) UpdateGameNameOptions(text); // unless another project was chosen meanwhile
        }, baseUrl + "game_info");
    }

    /// <param name="text">"game_info_config.xml".</param>
    public void UpdateGameNameOptions(string text) =>
        ShowGames(text == "" ? [] : XmlUtility.DeserializeXml<zorblyV2.GlobalData.Records<GameInfo>>(text) ?? []);

    void ShowGames(List<GameInfo> infos)
    {
        // Set before Restore, which raises GameNameChanged at once and looks the game up here. The
        // scenes are emptied separately, since without games nothing else would replace them.
        gameInfos = infos;
        modules.Show([], 0);
        Restore(games, [.. infos.Select(static info => info.chineseName)], gameKey);
    }

    void Restore(PickList list, string[] names, string key)
    {
        // A name that is unknown or was never stored gives -1 and so becomes row 0. The handler
        // that Show calls then stores the row's name under the same key.
        list.Show(names, Math.Max(0, Array.IndexOf(names, Settings.GetString(key, null))));
        Tip("");
    }

    public void GameNameChanged(int index)
    {
        string text = games.Names[index];
        Settings.SetValue(gameKey, text);
        // The rows were made from the chineseName of these same infos, so the search finds one.
        game = gameInfos.Find(info => info.chineseName == text || info.name == text)!;
        sceneLabel = firstScene;
        // The game's own values come first; showing its scenes below chooses row 0, and
        // ModuleNameChanged may replace them.
        loadMode = game.loadSceneMode;
        loadingName = game.loadingName is "" ? usualLoading : game.loadingName;
        InitSceneEeventReceive();
        Log.Info($"选择了{(game.type == "" ? "游戏" : game.type)}:{game.name},事件接收者:{receiverName}");
        // A game without modules has one way in.
        if (game.scenes.Count > 0 && !game.scenes.Exists(static scene => scene.label == firstScene))
            game.scenes.Insert(0, new() { label = firstScene, value = "初始场景" });
        // Rows and game.scenes must keep the same order, as ModuleNameChanged goes by the index.
        // The scene inserted above stays in the list, so choosing the game again adds no second
        // one. Without scenes a single row stands for the first scene.
        modules.Show(game.scenes.Count == 0 ? ["初始场景"] : [.. game.scenes.Select(static scene => scene.value)], 0);
    }

    public void InitSceneEeventReceive() => receiverName = game!.gameEventReceiver is "" ? nameof(GameEventReceiver) : game.gameEventReceiver;

    public void ModuleNameChanged(int index)
    {
        // The single row of a game without scenes has no entry behind it, so the values from
        // GameNameChanged stay.
        if (game is null || game.scenes.Count == 0) return;
        var module = game.scenes[index];
        sceneLabel = module.label;
        loadMode = module.loadSceneMode;
        if (module.loadingName != "") loadingName = module.loadingName;
        // The first scene belongs to the game and takes its receiver. Another scene that names
        // none gets ModuleEventReceiver.
        if (sceneLabel == firstScene) InitSceneEeventReceive();
        else receiverName = module.gameEventReceiver is "" ? nameof(ModuleEventReceiver) : module.gameEventReceiver;
        Log.Info($"选择了模块:{module.value},场景标签:{sceneLabel},事件接收者变成:{receiverName}");
    }

    // ---- the way in ----

    public void Enter()
    {
        if (game is null || isEntering) return;
        isEntering = true;
        StartRoutine(Launch(LocalProject));
    }

    IEnumerator Launch(LocalGames? ours)
    {
        // Stays false unless the opener calls back. Then the launcher remains, with the message
        // that the opener left.
        bool isReady = false;
        try
        {
            yield return ours is null ? OpenDownloaded(game!.name, () => isReady = true) : ours.Open(game!, options.Text, Tip, () => isReady = true);
        }
        finally { isEntering = false; }
        // By now isEntering is false again, whether opening worked or not, so that Start can be
        // pressed once more.
        if (!isReady) yield break;
        // Must come before the load, or the change of scenes would take the receiver with it.
        KeepReceiver();
        Road.Detour = Open;
        _ = PackerAssetBundleLoader.Main; // the back key's task
        Log.Info($"type:{(game!.type == "" ? "游戏" : game.type)}");
        Log.Info($"loadSceneMode:{loadMode}");
        Log.Info($"loadingName:{loadingName}");
        // Only local games translate a label into a scene's name. TimeLoading is offered from
        // code, so just other loading scenes are looked for in a bundle.
        LoadSceneManager.LoadScene(ours?.SceneOf(game, sceneLabel) ?? sceneLabel, loadingName, sceneIsAssetBundle: true, loadingName != usualLoading, loadMode);
    }

    void KeepReceiver()
    {
        // Local games name Road as their receiver, which matches none of these, so nothing is kept
        // for them.
        receiver = receiverName switch
        {
            nameof(GameEventReceiver) => GameEventReceiver.Ins,
            nameof(StoryEventReceiver) => StoryEventReceiver.Ins,
            nameof(SelectSceneEventReceiver) => SelectSceneEventReceiver.Ins,
            nameof(ModuleEventReceiver) => ModuleEventReceiver.Ins,
            _ => null,
        };
        if (receiver != null) receiver.Object.Keep();
    }
}
