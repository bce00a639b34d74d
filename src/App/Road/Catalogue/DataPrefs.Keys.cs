// Names under which scripts keep and find things. The files are those of bundles.
public static partial class DataPrefs
{
    // The child, its day and its clothes, then what happens once or at times.
    public const string NICKNAME_PREF = "nickname";
    /// <summary>
    /// A value is found only under the exact text it was stored with, so changing a key's text
    /// leaves what was kept under the old one behind.
    /// </summary>
    public const string NICKNAME_AUDIO_PREF = "nickname_audio";
    public const string IS_PRINCE = "is_prince";
    public const string IS_DETECT_REST_PREF = "rest_judge";
    public const string IS_DETECT_LUNCH_REST_PREF = "lunchrest_judge";
    public const string GETUP_TIME_PREF = "getup_time";
    public const string SLEEPING_TIME_PREF = "sleeping_time";
    public const string LUNCH_SLEEPING_TIME_PREF = "lunch_sleeping_time";
    public const string LUNCH_GETUP_TIME_PREF = "lunch_getup_time";
    public const string ALLOW_MOBILE_NET_OPEN_AD_PREF = "allow_mobile_open_ad";

    public const string CURRENT_SUIT = "current_suit";
    public const string CURRENT_HEAD = "current_head";
    public const string CURRENT_BODY = "current_body";
    public const string FENX_BODY_MATERAL = "New_fenx_body";

    public const string PLAY_TURNTABLE_DATE = "turntable.date";
    public const string PET_RED_PACKET_DATE = "pet_red_packet.date";
    public const string ONCE_PLAYQIU = "one_playqiu";
    public const string HasDressTangStyle = "HasDressTangStyle";
    public const string HasShowDialog = "HasShowDialog";
    public const string RedPacketTimeInterval = "RedPacketTimeInterval";
    public const string NextActiveRedPacketTime = "NextActiveRedPacketTime";
    public const string RedPacketDate = "RedPacketDate";
    /// <summary>
    /// This key and the next are Chinese texts themselves, and no label to translate.
    /// </summary>
    public const string Now_Pet = "当前宠物";
    public const string OncePet = "进过宠物场景";

    // Sections of the app.
    public const string STORY = "故事";
    /// <summary>
    /// The same text is written out in AssetInfo.GetTextNewName and in the path of GlobalData's
    /// list of games, so a change here doesn't reach those.
    /// </summary>
    public const string GAME = "游戏";
    public const string VIDEO = "视频";
    public const string CLOCKPUSH = "日常推送";
    public const string DANCING = "儿歌";
    public const string KAOKAONI = "考考你";
    public const string PET = "宠物";
    public const string OTHER = "其他";
    /// <summary>
    /// AssetInfo.GetModulePrefix returns this for "BOLLEISLAND" and "学习馆", while GlobalData spells
    /// it out again in the path of its third list.
    /// </summary>
    public const string BOLLEISLAND = "博乐岛";
    public const string DISPLAY = "显示屏";
    public const string HOLIDAY = "节日";
    public const string STELLPORT = "星港城";
    /// <summary>
    /// Begins with the whole text of STELLPORT, so a test for the beginning would take one for the
    /// other. Compare the full text.
    /// </summary>
    public const string STELLPORTPACKAGE = "星港城合包";
    public const string HOTLIST = "热门名单";
    /// <summary>
    /// GlobalData.IsSubpackageBlazewick accepts exactly this text.
    /// </summary>
    public const string BLAZEWICK = "凌风车手";
    public const string MainModuleCommonResource = "MainModuleCommonResource";

    /// <summary>
    /// The dot is included, so it's appended to a bare name.
    /// </summary>
    public const string VideoExtension = ".mp4";
    /// <summary>
    /// Ends with a slash, so a file's name can follow directly.
    /// </summary>
    public const string ASSETBUNDLE_PATH = "assets/AssetBundles/小游戏/";

    /// <summary>
    /// A name, "&amp;", a dotted number and the ending: here 圣诞, 0.0.7 and package. The ending is
    /// part of the text, unlike in AssetInfo.name, which leaves it to category.
    /// </summary>
    public const string christmasFile = "圣诞&0.0.7.package";
    /// <summary>
    /// Both .orvale and .package occur in this list, so the ending has to be read from the text and
    /// can't be assumed.
    /// </summary>
    public const string tangshiFile = "唐诗场景&1.4.0.orvale";
    public const string dancingFile = "儿歌场景&1.3.6.orvale";
    public const string petFile = "宠物资源包&2.2.2.package";
    /// <summary>
    /// Two numbers instead of three, as in the next one. Code that takes these texts apart can't
    /// count on a third.
    /// </summary>
    public const string telephoneFile = "打电话&1.3.orvale";
    public const string nicknameFile = "昵称音频&1.1.orvale";
    public const string ToyFile = "玩具资源包&1.2.6.package";
    public const string ColorHouseFile = "填色屋&1.0.1.package";
    public const string BasketballFile = "篮球&1.1.0.package";
    public const string DivingFile = "跳水&1.1.0.package";
    public const string BengChuangFile = "蹦床&1.1.0.package";
    public const string RunningFile = "跑步&1.1.0.package";
    public const string youjuFile = "邮局&2.1.2.package";
    public const string ChiFanFile = "吃饭&0.2.4.package";
    public const string XiaWuChaFile = "下午茶&0.2.0.package";
    public const string GuoJiaJiaFile = "角色扮演&0.2.0.package";
    /// <summary>
    /// Holds a file like its neighbours, though its name lacks their suffix.
    /// </summary>
    public const string ZhiShuJie = "植树节&0.1.6.package";
    public const string chunJieFile = "春节&0.0.5.package";
    public const string KaoKaoNiFile = "rura&0.0.7.orvale";
    public const string MellowbyFile = "故事街道&0.1.1.package";
    public const string fenfenSuitFile = "芬克服装&0.0.5.orvale";
    public const string blazewickFile = "星焰会&0.0.2.orvale";
    /// <summary>
    /// Shares its beginning with blazewickFile. Only the "&amp;" after the name tells 星焰会 from
    /// 星焰会管理.
    /// </summary>
    public const string blazewickManageFile = "星焰会管理&0.0.1.orvale";
    public const string videoSceneFile = "video新&0.0.1.orvale";
    /// <summary>
    /// Differs from videoSceneFile by the "_b" before the "&amp;", so a search for "video新" alone
    /// finds both.
    /// </summary>
    public const string videoSceneBFile = "video新_b&0.0.1.orvale";
    public const string videoIconFile = "视频初始Icon&0.0.2.orvale";
    public const string displayFile = "display&0.0.1.orvale";
}
