/*
 * Drives the launcher from a project laid out on disk to the running game and back, and checks
 * that it refuses a bad list of files. A test first calls Prepare, which builds a server in one
 * temporary folder and makes another the persistent folder. Enter then stores that server in the
 * settings, opens the launcher and waits until the game is listed. From there the tests follow the
 * download by the text of the label named Tip.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.AssetBundleManager;

namespace Studio.Tests;

public class LauncherTests
{
    /// <summary>A project as developers put it on a server: here in a folder, which works alike.</summary>
    [GameFact]
    public void AGameFromAFolderIsDownloadedStartedAndLeadsBack()
    {
        // Names in the list are relative to the persistent folder, so the download ends up in its
        // ServerData/Android/Meadow.
        string server = Prepare("Meadow", static name => ("ServerData/Android/Meadow/" + name, true));
        var launcher = Enter(server);
        launcher.DownloadResourceConfig();
        Play.Until(static () => Tip().StartsWith("全部下载完成", StringComparison.Ordinal), "all is here");

        launcher.Enter();
        Play.Until(static () => Scenes.Active.Name == "InitScene", "the game plays");
        GameEvent.GameBack("Meadow");
        Play.Until(static () => Scenes.Active.Name == nameof(GameEntrance), "the launcher is back");

        // This file lies beside ServerData, not in it. ClearData must remove that folder and leave
        // the rest of the persistent folder alone.
        string own = Path.Combine(Folders.Persistent, "child's");
        File.WriteAllText(own, "");
        SceneObject.First<GameEntrance>()!.ClearData();
        Assert.False(Directory.Exists(Path.Combine(Folders.Persistent, "ServerData")));
        Assert.True(File.Exists(own));
    }

    [GameTheory]
    [InlineData("../escaped", true)]
    [InlineData("host/settings", true)]
    [InlineData("ServerData/Android/Meadow/meadow", false)]
    public void WhatAServerOffersStaysInItsFolderAndIsWhatItSays(string name, bool isIntact)
    {
        // Each file in the list gets the same name. In the first two rows the checksums are right,
        // so the name is what is tested; in the third the name is proper and the checksum is
        // wrong.
        var launcher = Enter(Prepare("Meadow", _ => (name, isIntact)));
        launcher.DownloadResourceConfig();
        Play.Until(static () => Tip().StartsWith("下载失败", StringComparison.Ordinal), "it is refused");
        Assert.False(File.Exists(Path.Combine(Folders.Persistent, name)));
    }

    static string Tip() => SceneObject.All<RichTextLabel>().Find(static label => label.Name == "Tip")!.Text;

    static GameEntrance Enter(string server)
    {
        Lumetto.Yiro.AppSettings.Current.SetValue("developer_server", server);
        Lumetto.Yiro.AppSettings.Current.SetValue("project_name", "草地");
        GameEntrance.Offer();
        Scenes.Build.Add(SceneSource.InCode("First", static () => { }));
        Scenes.Load(0);
        Play.Frames(2);
        GameEntrance.Open();
        Play.Until(static () => SceneObject.All<RichTextLabel>().Exists(static label => label.Text == "草地的游戏"), "the game is listed");
        return SceneObject.First<GameEntrance>()!;
    }

    /// <param name="game">Its name.</param>
    /// <param name="describe">Gives each file's name in the list, and whether its checksum is right.</param>
    static string Prepare(string game, Func<string, (string Name, bool IsIntact)> describe)
    {
        Folders.Persistent = TempFolder.Make();
        string server = TempFolder.Make(), data = Path.Combine(server, "meadows", "ServerData", "Android", game);
        Directory.CreateDirectory(data);
        foreach (var (name, bytes) in PageExample.Design.MakeProject(PageExample.Resources())) File.WriteAllBytes(Path.Combine(data, name), bytes);
        string files = string.Join(',', Directory.GetFiles(data).Select(file =>
        {
            // A file that isn't intact is listed with "0", which can't equal an MD5 digest of 32
            // hex digits.
            var (name, isIntact) = describe(Path.GetFileName(file));
            return $$"""{"Type":0,"Name":"{{name}}","MD5":"{{(isIntact ? FileHelper.GetMd5(file) : "0")}}","Size":1}""";
        }));
        Write($"meadows/ServerData/Android/{game}/resource_config.json", $$"""{"ResourceDatas":[{{files}}]}""");
        // This list turns the "草地" that Enter puts in the settings into "meadows", the folder that
        // holds the game's files and the list of games.
        Write("zorbly/important/project_config.json", """[{"chineseName":"草地","projectName":"meadows"}]""");
        Write("meadows/important/game_info_config.xml", $"""<ArrayOfGameInfo><GameInfo name="{game}" chineseName="草地的游戏" /></ArrayOfGameInfo>""");
        return server;

        void Write(string name, string text)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(server, name))!);
            File.WriteAllText(Path.Combine(server, name), text);
        }
    }
}
