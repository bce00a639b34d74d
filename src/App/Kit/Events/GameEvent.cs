using ActionHub = Lumetto.CodingTools.NotificationManager<string, string, System.Action>;
using NameHub = Lumetto.CodingTools.NotificationManager<string, string>;

namespace Lumetto.CodingTools;

/// <summary>
/// How a game, story or module says that it is complete or that the child wants to go back. It needn't know who has
/// started it: the module that did listens. Each call returns whether there was a listener.
/// </summary>
/// <remarks>Calls with a continuation go to listeners of their own. By running it, they let the game go on.</remarks>
public static class GameEvent
{
    public const string
        GAME_COMPLETE = "game_complete",
        GAME_BACK = "game_back",
        STORY_COMPLETE = "story_complete",
        STORY_BACK = "story_back",
        STORY_LITTLE_INTERACTIVE_COMPLETE = "story_little_interactive_complete",
        MODULE_COMPLETE = "module_complete",
        MODULE_BACK = "module_back",
        SELECT_SCENE_BACK = "select_scene_back",
        GOOGLE_CHANNER_BACK = "google_channel_back";

    public static bool GameComplete(string gameName) => Tell(GAME_COMPLETE, gameName);
    public static bool GameComplete(string gameName, Action action) => Tell(GAME_COMPLETE, gameName, action);
    public static bool GameBack(string gameName) => Tell(GAME_BACK, gameName);
    public static bool GameBack(string gameName, Action action) => Tell(GAME_BACK, gameName, action);

    public static bool StoryComplete(string storyName) => Tell(STORY_COMPLETE, storyName);
    public static bool StoryComplete(string storyName, Action action) => Tell(STORY_COMPLETE, storyName, action);
    public static bool StoryBack(string storyName) => Tell(STORY_BACK, storyName);
    public static bool StoryBack(string storyName, Action action) => Tell(STORY_BACK, storyName, action);
    public static bool StoryLittleInteractiveComplete() =>
        NotificationManager<string>.Ins.DispatchEvent(STORY_LITTLE_INTERACTIVE_COMPLETE);

    public static bool ModuleComplete(string moduleName) => Tell(MODULE_COMPLETE, moduleName);
    public static bool ModuleComplete(string moduleName, Action action) => Tell(MODULE_COMPLETE, moduleName, action);

    /// <param name="info">How it ended, such as "fail".</param>
    public static bool ModuleComplete(string moduleName, string info, Action action) =>
        NotificationManager<string, string, string, Action>.Ins.DispatchEvent(MODULE_COMPLETE, moduleName, info, action);
    public static bool ModuleBack(string moduleName) => Tell(MODULE_BACK, moduleName);
    public static bool ModuleBack(string moduleName, Action action) => Tell(MODULE_BACK, moduleName, action);

    public static bool SelectSceneBack(string selectSceneName) => Tell(SELECT_SCENE_BACK, selectSceneName);
    public static bool SelectSceneBack(string selectSceneName, Action action) => Tell(SELECT_SCENE_BACK, selectSceneName, action);
    public static bool GoogleChannelBack(string sceneName) => Tell(GOOGLE_CHANNER_BACK, sceneName);

    static bool Tell(string key, string name) => NameHub.Ins.DispatchEvent(key, name);
    static bool Tell(string key, string name, Action action) => ActionHub.Ins.DispatchEvent(key, name, action);
}
