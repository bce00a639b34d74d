namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Small helpers that scripts find beside the bundles.</summary>
public static class Utility
{
    public static int reachabilityTest;

    /// <summary>0 for no network, 1 for that of a phone company, 2 for one in the house.</summary>
    public static int internetReachability => BasicEntry.Ins.InternetReachability;

    public static void Swap<T>(ref T a, ref T b) where T : class => (a, b) = (b, a);
}
