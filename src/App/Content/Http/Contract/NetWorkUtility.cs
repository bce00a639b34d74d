using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Whether there is a network, and of which kind.</summary>
public static class NetWorkUtility
{
    /// <summary>0 for none, 1 for that of a phone company, 2 for one in the house.</summary>
    public static int GetNetworkReachability => BasicEntry.Ins.InternetReachability;
    public static bool IsNetworkReachability => GetNetworkReachability != 0;
    public static bool IsWifi => GetNetworkReachability == 2;
}
