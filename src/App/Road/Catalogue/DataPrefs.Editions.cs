using Lumetto.zorblyV2;

// State for scripts, and what each edition offers.
public static partial class DataPrefs
{
    /// <summary>What goes on at home.</summary>
    public static MainStatus mainStatus;
    public static SubStatus subStatus;

    public static string persistentDataPath => Folders.Persistent;

    public static string NowHolidayGame = "", NowVersion = ".55";
    public static bool NewVersionRefreshGameList;
    public static List<string> NowServerGameList = [], NowServerStoryList = [], NowServerBolleList = [];

    /// <summary>Whether testers may see their buttons.</summary>
    public static bool isShowGUIBtn = true;

    /// <summary>The newest things. The date counts days from the year 1.</summary>
    public const string NowNewGame = "钓鱼", NowNewVideo = "小星星回家", NowNewStory = "小星星回家";
    public const int NowNewVideoDate = 737331;

    // The titles that each edition offers: all of today's games and stories. None has islands or stars.
    public static readonly string[] NowHuaWeiIPlayGame = Titles(isStory: false), NowIosIPlayGame = Titles(isStory: false);
    public static readonly string[] NowHuaWeiIPlayStroy = Titles(isStory: true), NowIosIPlayStory = Titles(isStory: true);
    public static readonly string[] NowIosIPlayStar = [], NowAndroidOPlayStar = [], NowAndroidIPlayBolle = [], NowIosIPlayBolle = [];

    public static bool IsHuaWeiIPlayGame(string game) => IsAmong(NowHuaWeiIPlayGame, game);
    public static bool IsIosIPlayGame(string game) => IsAmong(NowIosIPlayGame, game);
    public static bool IsHuaWeiIPlayStory(string game) => IsAmong(NowHuaWeiIPlayStroy, game);
    public static bool IsIosIPlayStory(string story) => IsAmong(NowIosIPlayStory, story);
    public static bool IsIosIPlayStar(string star) => IsAmong(NowIosIPlayStar, star);
    public static bool IsAndroidIPlayStar(string star) => IsAmong(NowAndroidOPlayStar, star);
    public static bool IsIosIPlayBolle(string island) => IsAmong(NowIosIPlayBolle, island);
    public static bool IsAndroidIPlayBolle(string island) => IsAmong(NowAndroidIPlayBolle, island);

    /// <param name="name">Today's title, or any older name.</param>
    static bool IsAmong(string[] titles, string name) => titles.Contains(AssetInfo.GetTextNewName(name));

    static string[] Titles(bool isStory) => [.. SubpackageTitle.All.Where(one => one.IsStory == isStory).Select(static one => one.Title)];
}
