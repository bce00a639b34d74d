namespace Lumetto.Product;

/// <summary>Chooses among the host's records.</summary>
public static class LumoAdDataHelper
{
    /// <summary>The one for the start: an advertisement before what suits one age, several or all.</summary>
    public static LumoAdvertismentData?[]? StartUpData(LumoAdvertismentData[]? records)
    {
        if (records is null)
        {
            Log.Error("StartUpData null ");
            return null;
        }
        return
        [
            First("StartUpData ad ", record => record.adType == AdKind.AD) ?? First("StartUpData INDEPENDENT ", record => record.mediaType == LumoAdMediaType.INDEPENDENT)
            ?? First("StartUpData ALL_AGE ", record => record.mediaType == LumoAdMediaType.ALL_AGE) ?? First("StartUpData ONE_AGE ", record => record.mediaType == LumoAdMediaType.ONE_AGE) ?? Nothing(),
        ];

        LumoAdvertismentData? First(string line, Predicate<LumoAdvertismentData> suits)
        {
            var found = Array.Find(records, suits);
            if (found is not null) Log.Error(line);
            return found;
        }

        static LumoAdvertismentData? Nothing()
        {
            Log.Info("data error");
            return null;
        }
    }

    /// <summary>An advertisement alone, or else the maker's own: those for all ages, then those for one.</summary>
    public static List<LumoAdvertismentData> SortLmData(LumoAdvertismentData[] records)
    {
        if (Array.Find(records, static record => record.adType == AdKind.AD) is { } advertisement) return [advertisement];
        return [.. Own(LumoAdMediaType.ALL_AGE), .. Own(LumoAdMediaType.ONE_AGE)];

        IEnumerable<LumoAdvertismentData> Own(string ages) => records.Where(record => record.adType == AdKind.SELFAD && record.mediaType == ages);
    }
}
