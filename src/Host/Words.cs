/*
 * Keeps the grown-ups' texts as three fixed sets and lets In choose one from the settings. The
 * sets are shared and built once, so a change of language means asking In again.
 */
namespace Host;

/// <summary>What the host says to grown-ups, in their language.</summary>
/// <param name="Purpose">What the parents' page is for.</param>
/// <param name="Date">The parts of a date as formats, in their order.</param>
sealed record Words(string LeaveTitle, string Leave, string Stay, string GateTitle, string GateTask, string[] Numbers, string Comma,
    string ParentsTitle, string Name, string Birthday, string Close, string Ages, string Bedtime, string Purpose, string[] Date, string NoSharing)
{
    /// <summary>
    /// Goes by position, and nearly all values are strings, so two that are swapped would still
    /// compile. In Date, "%d" gives the bare day number, while "d" alone would be the standard
    /// short date.
    /// </summary>
    static readonly Words english = new(
        "Stop playing?", "Leave", "Play on",
        "For grown-ups", "Press these numbers in their order:",
        ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine"], ", ",
        "Your child", "Name", "Born", "Done", "{0} years old", "Bedtime",
        "All of this stays on this computer. Stories may use the name and the age. At bedtime the finch says good night.",
        ["%d", "MMMM", "yyyy"],
        "Nothing is shared from this computer.");

    static readonly Words chinese = new(
        "要离开吗？", "离开", "继续玩",
        "请家长来帮忙", "请按顺序点数字：",
        ["壹", "贰", "叁", "肆", "伍", "陆", "柒", "捌", "玖"], "、",
        "您的孩子", "名字", "生日", "完成", "{0}岁", "睡觉时间",
        "这些只保存在这台电脑上。故事可能会用到名字和年龄。到了睡觉时间，小鸟会说晚安。",
        ["yyyy年", "M月", "d日"],
        "这台电脑不会分享任何内容。");

    /// <summary>
    /// Copies what isn't named here (Comma, Name, Birthday, Close and Date) from chinese, which
    /// must stay above it: static fields are set in the order they are written.
    /// </summary>
    static readonly Words traditionalChinese = chinese with
    {
        LeaveTitle = "要離開嗎？", Leave = "離開", Stay = "繼續玩", GateTitle = "請家長來幫忙", GateTask = "請按順序點數字：",
        Numbers = ["壹", "貳", "參", "肆", "伍", "陸", "柒", "捌", "玖"], ParentsTitle = "您的孩子", Ages = "{0}歲", Bedtime = "睡覺時間",
        Purpose = "這些只保存在這台電腦上。故事可能會用到名字和年齡。到了睡覺時間，小鳥會說晚安。", NoSharing = "這台電腦不會分享任何內容。",
    };

    /// <summary>
    /// "zht" is tested first, so it gets its own set whatever IsChinese says.
    /// </summary>
    public static Words In(HostSettings settings) => settings.Language == "zht" ? traditionalChinese : settings.IsChinese ? chinese : english;
}
