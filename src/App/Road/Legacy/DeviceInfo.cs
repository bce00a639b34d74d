using System.Globalization;
using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>How much may be asked of this device. Only the maker of some tablets and phones numbers them by age.</summary>
public static class DeviceInfo
{
    const string tablet = "iPad", phone = "iPhone";

    static readonly Lazy<int> quality = new(static () => GetQuality(LumoAndroid.GetDeviceModel() ?? ""));
    static readonly Lazy<bool> isOldDevice = new(static () =>
        BasicEntry.Ins.IsIOSPlatform ? IsOldIOSDevice : OpenProtocol.InvokeDirectly("util/needLimitMemoryUsage", null)?.To<bool>() == true);

    /// <summary>4 or 5 for old devices, else 10.</summary>
    public static int DeviceQualityLevel => quality.Value;
    public static bool IsOldDevice => isOldDevice.Value;
    public static bool IsOldIOSDevice => IsOld(LumoAndroid.GetDeviceModel() ?? "");

    /// <summary>It has no more than one GB of memory.</summary>
    public static bool Is1GiOS => BasicEntry.Ins.IsIOSPlatform && GC.GetGCMemoryInfo().TotalAvailableMemoryBytes < 1.1 * (1L << 30);

    internal static int GetQuality(string model)
    {
        var (tabletNumber, phoneNumber) = (NumberOf(tablet, model), NumberOf(phone, model));
        if (tabletNumber is not null) Log.Info($"{tablet}:{tabletNumber}");
        if (phoneNumber is not null) Log.Info($"{phone}:{phoneNumber}");
        return tabletNumber < 4 ? 4 : tabletNumber == 4 || phoneNumber < 7 ? 5 : 10;
    }

    internal static bool IsOld(string model, int lastOldPhone = 6) => NumberOf(tablet, model) < 6 || NumberOf(phone, model) <= lastOldPhone;

    /// <summary>The 5 of "iPad5,3"; null for other kinds.</summary>
    static int? NumberOf(string kind, string model)
    {
        int comma = model.IndexOf(',');
        return comma > kind.Length && model.StartsWith(kind, StringComparison.Ordinal)
            && int.TryParse(model.AsSpan(kind.Length, comma - kind.Length), CultureInfo.InvariantCulture, out int number) ? number : null;
    }
}
