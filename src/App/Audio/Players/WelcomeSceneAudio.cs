using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>What a child hears on the home scene: a tap, and that there is no network.</summary>
public static class WelcomeSceneAudio
{
    const int UsualLength = 2;

    public static void PlayTapAudio() => LmAudio.Sfx.Play("Audio/tap");

    /// <summary>Spoken in Chinese only.</summary>
    public static void PlayLostWifiAudio()
    {
        if (!BasicEntryInternalExt.IsLanguageKindofChinese()) return;
        LmAudio.Voice.Play("Audio/这里还有好多好玩的");
        ShowToast(BasicEntryInternalExt.GetLanguage());
    }

    public static void ShowToast(string language)
    {
        if (NoNetwork(language) is { } text) LumoAndroidExpand.MakeText(text, UsualLength);
    }

    /// <summary>There are no words for it in other languages.</summary>
    internal static string? NoNetwork(string language) => language switch
    {
        "zh" => "wifi未连接，请检查网络设置",
        "zht" => "wifi未連接，請檢查網絡設置",
        _ => null,
    };
}
