using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>What all stories share for as long as the app runs, and where their films lie.</summary>
public static class StoryModel
{
    /// <summary>In a story's save file: the highest clip that has started.</summary>
    public const string PROGRESS_KEY = "progress";

    /// <summary>The player's buttons take presses. Off while one of them answers.</summary>
    public static bool ButtonState;

    /// <summary>The last game of the story has been reached.</summary>
    public static bool IsCompleteAllInteractive;

    /// <summary>Any game of the story has been reached.</summary>
    public static bool HasUnlock;

    /// <summary>A folder that is searched before all others, if set.</summary>
    public static string CustomVideoHeadPath = "";

    /// <summary>The folder or address of a story's films; empty if there is none.</summary>
    /// <param name="videoName">The file of its first clip.</param>
    public static string GetVideoHeadPath(string videoName, string ProjectName)
    {
        string language = BasicEntryInternalExt.GetLanguage();
        // An empty root would be the folder in which the program was started, whatever that is.
        foreach (string root in (string[])[CustomVideoHeadPath, Folders.Persistent])
            if (root.Length > 0 && GetVideoHeadPath(root, language, videoName, ProjectName) is { Length: > 0 } found) return found;
        if (CustomVideoHeadPath.Length > 0) return CustomVideoHeadPath;
        string server = ContentCatalogDesc.LocalServerIP;
        return server.Length > 0 ? PathUtil.Build(server, "video", ProjectName, language) : "";
    }

    /// <summary>The first folder below a root that holds the film.</summary>
    public static string GetVideoHeadPath(string rootPath, string language, string videoName, string ProjectName)
    {
        string[] languages = language == "zht" ? ["zht", "zh", "en"] : [language, "en"];
        string[] folders =
        [
            .. languages.Select(each => PathUtil.Build(rootPath, ContentCatalogDesc.DataRoot, ProjectName, "video", each)),
            .. languages.Select(each => Path.Combine(rootPath, "video", each)),
            .. languages.Select(each => Path.Combine(rootPath, "video", ProjectName, each)),
            Path.Combine(rootPath, "video", ProjectName),
        ];
        return Array.Find(folders, folder => File.Exists(Path.Combine(folder, videoName))) ?? "";
    }

    /// <summary>The film of a clip.</summary>
    internal static string FileOf(InteractiveParameter clip, int index) => $"video_{index + 1}{(clip.IsIdle ? "_idle" : "")}.mp4";
}
