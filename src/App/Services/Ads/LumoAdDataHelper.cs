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
            First("StartUpData ad ", record => record.adType == "ad") ?? First("StartUpData INDEPENDENT ", record => record.mediaType == "1")
            ?? First("StartUpData ALL_AGE ", record => record.mediaType == "2") ?? First("StartUpData ONE_AGE ", record => record.mediaType == "3") ?? Nothing(),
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
}
