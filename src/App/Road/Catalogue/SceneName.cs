/// <summary>Scenes that scripts name. Not every edition has them all.</summary>
public static class SceneName
{
    /// <summary>
    /// AsyncLoading.Load compares the current scene with its own literal "loading" and waits two
    /// seconds if it is another one, so a new value here has to be repeated there.
    /// </summary>
    public const string loading = "loading";
    /// <summary>
    /// Ends with the whole value of bolleIsland, so the two can be told apart by comparing full
    /// strings but not by EndsWith or Contains.
    /// </summary>
    public const string room = "新主场景";
    public const string tangshi = "tangshi";
    public const string tangshi01 = "tangshi01";
    public const string tangshi02 = "tangshi02";
    public const string tangshi03 = "tangshi03";
    public const string tangshi04 = "tangshi04";
    public const string resting = "resting";
    public const string pet = "pet";
    public const string dancing = "dancing";
    public const string video = "video新";
    /// <summary>
    /// Begins with the value of video; a prefix test for that one would match this one too.
    /// </summary>
    public const string videoB = "video新_B";
    public const string running = "running";
    public const string youju = "youju";
    public const string basketball = "篮球";
    public const string paobu = "跑步";
    public const string bengchuang = "蹦床";
    public const string tiaoshui = "跳水";
    /// <summary>
    /// The same string as loading: a comparison can't tell the two apart, and a switch with a case
    /// for each doesn't compile.
    /// </summary>
    public const string portal = "loading";
    public const string moonCake = "中秋";
    public const string national = "国庆";
    public const string christmas = "Christmas";
    public const string bedroom = "日常作息睡觉";
    public const string Lunchbedroom = "日常作息午睡";
    public const string bathroom = "日常作息浴室";
    public const string xiawucha = "下午茶";
    public const string chifan = "吃饭";
    public const string juesebanyan = "角色扮演";
    public const string newYear = "chunjie";
    public const string lantern = "元宵";
    /// <summary>
    /// Also a Title in SubpackageTitle, so SubpackageTitle.Of finds an entry by this scene name.
    /// </summary>
    public const string storyRoom = "梅洛街";
    public const string kaokaoni = "rura";
    public const string videoRecommend = "视频推荐";
    public const string suit = "换装";
    public const string clearRoom = "整理房间";
    public const string game = "游戏大厅38新";
    public const string app = "APP二级场景";
    public const string hair = "理发沙龙";
    public const string bolleIsland = "主场景";
    public const string stellport = "22-太空小游戏";
    /// <summary>
    /// SubpackageTitle has this as a Title and "blazewick" among the same entry's OldNames, so Of
    /// gives one entry for both.
    /// </summary>
    public const string blazewick = "星焰会";

    // Where each story begins.
    public const string story1Start = "story1";
    public const string story2Start = "story2";
    public const string story3Start = "story3";
    public const string story4Start = "story4";
    public const string story5Start = "story5";
    public const string story6Start = "story6";
    public const string story7Start = "story7";
    public const string story8Start = "story8";
    public const string story9Start = "story9";
    /// <summary>
    /// From here to story19 the values begin with "story1", which is story1Start, so a search by
    /// prefix for the first story would find these ten as well.
    /// </summary>
    public const string story10Start = "story10";
    public const string story11Start = "story11";
    public const string story12Start = "story12";
    public const string story13Start = "story13";
    public const string story14Start = "story14";
    public const string story15Start = "story15";
    public const string story16Start = "story16";
    public const string story17Start = "story17";
    public const string story18Start = "story18";
    public const string story19Start = "story19";
}
