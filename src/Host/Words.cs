namespace Host;

/// <summary>What the host says to grown-ups, in their language.</summary>
sealed record Words(string LeaveTitle, string Leave, string Stay, string GateTitle, string GateTask, string[] Numbers, string Comma,
    string ParentsTitle, string Name, string Birthday, string Close, string Ages, string Bedtime, string NoSharing)
{
    static readonly Words english = new(
        "Stop playing?", "Leave", "Play on",
        "For grown-ups", "Press these numbers in their order:",
        ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine"], ", ",
        "Your child", "Name", "Born", "Done", "{0} years old", "Bedtime",
        "Nothing is shared from this computer.");

    static readonly Words chinese = new(
        "要离开吗？", "离开", "继续玩",
        "请家长来帮忙", "请按顺序点数字：",
        ["壹", "贰", "叁", "肆", "伍", "陆", "柒", "捌", "玖"], "、",
        "您的孩子", "名字", "生日", "完成", "{0}岁", "睡觉时间",
        "这台电脑不会分享任何内容。");

    static readonly Words traditionalChinese = chinese with
    {
        LeaveTitle = "要離開嗎？", Leave = "離開", Stay = "繼續玩", GateTitle = "請家長來幫忙", GateTask = "請按順序點數字：",
        Numbers = ["壹", "貳", "參", "肆", "伍", "陸", "柒", "捌", "玖"], ParentsTitle = "您的孩子", Ages = "{0}歲", Bedtime = "睡覺時間", NoSharing = "這台電腦不會分享任何內容。",
    };

    public static Words In(HostSettings settings) => settings.Language == "zht" ? traditionalChinese : settings.IsChinese ? chinese : english;
}
