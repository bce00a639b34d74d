namespace Lumetto.Zorbly.LittleGame;

/// <summary>What small games know of the device. The game sets the language before its sounds are set up.</summary>
public static class SystemData
{
    public static string LANGUAGE = "zh";
    public static readonly bool IsDebugBuild = Lumetto.Yiro.Device.IsDevelopment;
}
