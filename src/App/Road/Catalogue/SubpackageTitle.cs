namespace Zorbly.Home;

/// <summary>The names that one game, story or module has had.</summary>
/// <param name="Name">In the catalogue.</param>
/// <param name="Title">As it is called now.</param>
/// <param name="DownloadKey">Under which it is downloaded.</param>
/// <param name="Ends">How it reports its end.</param>
/// <param name="OldNames">Titles and package names of earlier editions.</param>
sealed record SubpackageTitle(string Name, string Title, string DownloadKey, string Ends, params string[] OldNames)
{
    const string completes = "有完成判定的子包", neverEnds = "无完成判定的子包", story = "故事";

    public static readonly SubpackageTitle[] All =
    [
        new("凌风车手", "星焰会", "01.Runner", completes, "blazewick"),
        new("大鱼吃小鱼", "大鱼吃小鱼", "02.FishEatFish", completes, "fisheatfish"),
        new("钓鱼", "钓鱼", "03.Fishing", completes, "fishing"),
        new("主街道", "梅洛街", "04.Street", neverEnds, "street"),
        new("小星星回家", "小星星回家", "05.LittleStar", story, "littlestar"),
    ];

    public bool IsStory => Ends == story;

    /// <summary>Finds it by any of its names.</summary>
    public static SubpackageTitle? Of(string name) =>
        Array.Find(All, one => one.Name == name || one.Title == name || one.DownloadKey.Equals(name, StringComparison.OrdinalIgnoreCase) || one.OldNames.Contains(name));
}
