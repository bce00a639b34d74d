/*
 * Holds three pools of games and makes one component reachable through the static Instance.
 * OnCreated registers it, OnStarted resets the static test values, and OnDestroyed gives the place
 * up.
 */
namespace Lumetto.Zorbly;

/// <summary>Games that a charge prop may lead to, in three pools.</summary>
public class PropsManager : Component
{
    public enum GameType { 小游戏 = 0, 故事 = 1 }

    [Serializable]
    public struct GameInfo
    {
        public string gameName;
        public int gameIndex;
        public GameType gameType;
        public string storySceneName;
    }

    public static PropsManager? Instance;
    public static string _pushNameTest { get; set; } = "";
    public static int _gamePoolIndexTest { get; set; } = -1;

    public GameInfo[] game = [], game2 = [], game3 = [];

    /// <summary>The pool that the last charge prop chose.</summary>
    [NotAuthored] public int GamePoolIndex;
    public bool isDontDestory;

    protected override void OnCreated()
    {
        // The first one keeps the place; a later one removes itself while that is registered.
        if (Instance == null) Instance = this;
        else Destroy();
    }

    /// <summary>
    /// Static values outlive a component, so a new start must set them back.
    /// </summary>
    protected override void OnStarted() => (_pushNameTest, _gamePoolIndexTest) = ("", -1);

    protected override void OnDestroyed()
    {
        if (Instance is { } registered && (ReferenceEquals(registered, this) || registered.Name == Name)) Instance = null;
    }
}
