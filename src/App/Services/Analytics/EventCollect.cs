using Lumetto.Product;

namespace Lumetto.CodingTools;

/// <summary>What games report about how they are played, to both of the host's statistics.</summary>
public static class EventCollect
{
    public static void Sends(string id, string desc)
    {
        Analytics.Event(id, desc);
        Analytics.Event(id, desc, isBrisks: true);
    }
}
