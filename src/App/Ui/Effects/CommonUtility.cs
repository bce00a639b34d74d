using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

/// <summary>What screens need all the time: pressed buttons, things that drop in, effects, and a few questions about this build.</summary>
public partial class CommonUtility : Component
{
    static readonly HashSet<string> skins = ["暂停按钮", "跳过按钮", "返回按钮", "继续按钮", "确定按钮"];

    /// <summary>Names the tween of an effect that a thing can only have once at a time.</summary>
    sealed record Repeated(string Effect, EngineObject Thing);

    // ---- this build and its device ----

    public static bool IsPrivateTest => YiroCfg.App.GetBool("is_for_PrivateTest");

    /// <summary>Whether test buttons and debugging panels may be seen.</summary>
    public static bool IsCanShowTestBtn => IsPrivateTest || BasicEntry.Ins.IsDebugBuild;
    public static bool IsDOZA_KID => YiroCfg.App.GetBool("is_for_Qelokids");
    public static bool IsRAZUVOZNOAD_KID => YiroCfg.App.GetBool("is_for_TamurinNoAD");
    public static bool IsIOSPlatform => BasicEntry.Ins.IsIOSPlatform;

    public static void StopSpeech()
    {
        if (IsIOSPlatform) OpenProtocol.Invoke("hardware/stopRecord", null);
    }

    public static void SetFrameRate(int value)
    {
        DebugHelper.Log($"{Window.FrameRate}--------设置帧率--------value: {value}");
        Window.FrameRate = value;
    }

    // ---- button skins ----

    /// <summary>Gives a button one of the app's usual faces.</summary>
    public static void ReplaceBtn(Image? image, string btnName, bool isAutoSize)
    {
        if (image == null) return;
        if (!skins.Contains(btnName))
        {
            DebugHelper.LogError("---游戏返回键修改---替换按钮样式---btnName不在可选参数内---" + btnName);
            return;
        }
        image.Sprite = Resources.Load<Sprite>("ReplaceBtn/" + btnName);
        if (isAutoSize) image.UseNativeSize();
    }
}
