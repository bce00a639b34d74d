using System.Net.NetworkInformation;

namespace Lumetto.Yiro;

/// <summary>Where the app runs: platform, build, shape of the screen, network. Every answer is read anew.</summary>
public class BasicEntry : LazyEasyAccess<BasicEntry>
{
    /// <summary>A screen whose long side is shorter than this, by its short side, is a tablet's.</summary>
    const float PadShape = 1.5f;

    public bool IsIOSPlatform => Device.Kind == DeviceKind.IPhone;
    public bool IsAndroidPlatform => Device.Kind == DeviceKind.Android;
    public bool IsDebugBuild => !Device.IsEditor && Device.IsDevelopment;
    public bool IsPortrait => !Device.IsEditor && Screen.Width < Screen.Height;
    public string Identifier => Device.IsEditor ? "(null)" : Device.Identifier;
    public bool IsPadSize => ScreenShape < PadShape;
    /// <summary>The long side by the short one, as the app is held.</summary>
    internal float ScreenShape => IsPortrait ? Screen.Height / Screen.Width : Screen.Width / Screen.Height;

    /// <summary>0 none, 1 through a carrier, 2 through a local network, which is all that a desktop knows of.</summary>
    public int InternetReachability => NetworkInterface.GetIsNetworkAvailable() ? 2 : 0;
}
