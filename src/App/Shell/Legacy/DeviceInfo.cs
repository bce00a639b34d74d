using Lumetto.Product;

namespace Lumetto.zorblyV2;

/// <summary>How much may be asked of this device.</summary>
public static class DeviceInfo
{
    static readonly Lazy<bool> isOldDevice = new(static () =>
        OpenProtocol.InvokeDirectly("util/needLimitMemoryUsage", null)?.AsBool() == true);

    /// <summary>From 4 for old tablets to 10.</summary>
    public static int DeviceQualityLevel => 10;
    public static bool IsOldDevice => isOldDevice.Value;
}
