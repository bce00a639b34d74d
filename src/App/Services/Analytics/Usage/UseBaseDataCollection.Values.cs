using Lumetto.Framework.Extension;

namespace UserLogCollection;

// Points in time are Unix seconds, lengths are seconds.
public static partial class UseBaseDataCollection
{
    public static int totalLoginCount { get => Get(); set => Set(value); }
    public static int dayLoginCount { get => Get(); set => Set(value); }
    public static int weeksLoginCount { get => Get(); set => Set(value); }
    public static int monthLoginCount { get => Get(); set => Set(value); }
    public static int onceAppStartTime { get => Get(); set => Set(value); }
    public static int onceAppEndTime { get => Get(); set => Set(value); }
    public static int onceAppTimeLength { get => Get(); set => Set(value); }
    public static int dayUseTimeLength { get => Get(); set => Set(value); }
    public static int videoOnlinePlayCount { get => Get(); set => Set(value); }
    public static int videoDownloadPlayCount { get => Get(); set => Set(value); }
    public static int parentsSystemOpenCount { get => Get(); set => Set(value); }
    public static int kaoKaoNiObjectGoInCount { get => Get(); set => Set(value); }
    public static int kaoKaoNiUIGoInCount { get => Get(); set => Set(value); }
    public static int videoObjectGoInCount { get => Get(); set => Set(value); }
    public static int videoUIGoInCount { get => Get(); set => Set(value); }
    public static int videoWishGoInCount { get => Get(); set => Set(value); }
    public static int gameUIGoInCount { get => Get(); set => Set(value); }
    public static int gameHallGoInCount { get => Get(); set => Set(value); }
    public static int gameGardenPushGoInCount { get => Get(); set => Set(value); }
    public static int gameWishGoInCount { get => Get(); set => Set(value); }
    public static int gameDownloadFinishGoInCount { get => Get(); set => Set(value); }
    public static int storyUIGoInCount { get => Get(); set => Set(value); }
    public static int storyMapGoInCount { get => Get(); set => Set(value); }
    public static int storyWishGoInCount { get => Get(); set => Set(value); }
    public static int storyDownloadFinishGoInCount { get => Get(); set => Set(value); }
    public static int appDownloadCount { get => Get(); set => Set(value); }
    public static int appBackCount { get => Get(); set => Set(value); }
    public static int especialDayUseTimeLengthFirst { get => Get(); set => Set(value); }
    public static int especialDayUseTimeLengthSecond { get => Get(); set => Set(value); }

    public static bool introduceIsSkip
    {
        get => KeyOf(nameof(introduceIsSkip)) is var key && StreamPrefs.HasKey(key) ? StreamPrefs.GetBool(key) : KeychainPrefs.GetBool(key);
        set
        {
            StreamPrefs.SetBool(KeyOf(nameof(introduceIsSkip)), value);
            KeychainPrefs.SetBool(KeyOf(nameof(introduceIsSkip)), value);
        }
    }

    // Older games still call these. What they did happens by itself now.
    public static void StartSetUserBaseData() { }
    public static void ResetEspecialTimeLength() { }
    public static void EndSetTimeLength() { }
    public static void SetLastDayUseTimeLength() { }
    public static void GetLastLoginData() { }
    public static void SetUseBaseData(CollectionType type, int value, bool isSave) { }
}
