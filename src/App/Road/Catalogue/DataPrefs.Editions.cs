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

    // Every edition has all of today's games and stories; the islands and stars of others aren't part of it.
    public static bool IsHuaWeiIPlayGame(string game) => IsOffered(game, isStory: false);
    public static bool IsIosIPlayGame(string game) => IsOffered(game, isStory: false);
    public static bool IsHuaWeiIPlayStory(string game) => IsOffered(game, isStory: true);
    public static bool IsIosIPlayStory(string story) => IsOffered(story, isStory: true);
    public static bool IsIosIPlayStar(string star) => false;
    public static bool IsAndroidIPlayStar(string star) => false;
    public static bool IsIosIPlayBolle(string island) => false;
    public static bool IsAndroidIPlayBolle(string island) => false;

    static bool IsOffered(string name, bool isStory) => SubpackageTitle.Of(AssetInfo.GetTextNewName(name)) is { } known && known.IsStory == isStory;
}
