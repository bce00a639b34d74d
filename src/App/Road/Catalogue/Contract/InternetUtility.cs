using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>The network as scripts of the app layer ask for it.</summary>
public static class InternetUtility
{
    public static int reachabilityTest = 1;

    /// <summary>0 for none, 1 for that of a phone company, 2 for one in the house.</summary>
    public static int internetReachability => BasicEntry.Ins.InternetReachability;
}
