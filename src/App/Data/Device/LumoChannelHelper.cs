/*
 * Groups the channels, converts them to and from their names, and tells international editions
 * from others. BasicEntryInternalExt uses it to turn the package's text into a channel and to test
 * the groups. Not all tests use the lists: one reads a flag of the package, another first asks a
 * handler held in a static field, which AddOpenProtocol must set before the host's answer can
 * count.
 */
namespace Lumetto.Yiro.Internal;

/// <summary>The groups of distribution channels, and their names.</summary>
public static class LumoChannelHelper
{
    /// <summary>
    /// A narrower group than GetInternationalChannels: A004_1, A016_1, A017_1 and A028_1 are
    /// missing here.
    /// </summary>
    public static readonly string[] ForeignChannels = ["A005", "A024", "A030", "A023_1"];

    static Func<string, LmJsonObject?>? openProtocol;

    /// <summary>
    /// A new array is built on each call, so a caller that changes its copy doesn't alter the
    /// group.
    /// </summary>
    public static LumoChannel[] GetInternationalChannels() =>
    [
        LumoChannel.A005, LumoChannel.A024, LumoChannel.A030, LumoChannel.A004_1,
        LumoChannel.A023_1, LumoChannel.A016_1, LumoChannel.A017_1, LumoChannel.A028_1,
    ];

    public static LumoChannel[] GetChineseInternationalChannels() => [LumoChannel.A004, LumoChannel.A023, LumoChannel.A016, LumoChannel.A022];
    public static LumoChannel[] GetPureChannels() => [LumoChannel.A000];
    public static LumoChannel[] GetBundleChannels() => [LumoChannel.A005, LumoChannel.A023_1];
    public static string[] GetInternationalChannelsString() => ToChannelStringArray(GetInternationalChannels());

    /// <summary>By name, in any case and with blanks around it; numbers and other texts are errors.</summary>
    public static LumoChannel FromString(string channelStr)
    {
        string name = channelStr.Trim();
        foreach (var channel in Enum.GetValues<LumoChannel>())
        {
            // Names are compared one by one because Enum.Parse would also accept numbers: " a004_x
            // " gives A004_X, while "3" matches nothing and ends in the exception.
            if (string.Equals(channel.ToString(), name, StringComparison.OrdinalIgnoreCase)) return channel;
        }
        throw new ArgumentException($"There is no channel \"{channelStr}\".", nameof(channelStr));
    }

    public static bool IsInternationalChannel(LumoChannel channel) => IsInternationalChannel(channel.ToString());

    /// <summary>The package says it, whatever the channel's name.</summary>
    public static bool IsInternationalChannel(string channelString) => ApplicationMetaData.GetBoolean("IS_GOOGLE", false);

    public static bool IsPurePackeageChannel(LumoChannel channel) => GetPureChannels().Contains(channel);

    /// <summary>The host knows it best; without its answer the channel decides.</summary>
    public static bool IsChineseInternationalChannels() =>
        OpenProtocol("business/isDomesticChannelInternationalApp")?.To<bool>() ?? !IsInternationalChannel(BasicEntryInternalExt.Channel());

    /// <summary>
    /// The exact opposite of the method above, so the host's answer, if there is one, decides this
    /// too.
    /// </summary>
    public static bool IsChineseChannels() => !IsChineseInternationalChannels();

    /// <summary>
    /// There is one handler for the whole process; a later call replaces the earlier one.
    /// </summary>
    public static void AddOpenProtocol(Func<string, LmJsonObject?> open) => openProtocol = open;
    /// <summary>
    /// Null means either that no handler is set or that it gave no answer;
    /// IsChineseInternationalChannels falls back in both cases.
    /// </summary>
    public static LmJsonObject? OpenProtocol(string url) => openProtocol?.Invoke(url);

    /// <summary>
    /// Case counts here, unlike in FromString: "a004" doesn't equal A004.
    /// </summary>
    public static bool Equals(LumoChannel channel, string channelStr) => channel.ToString() == channelStr;
    /// <summary>
    /// One unknown name makes the whole conversion throw.
    /// </summary>
    public static LumoChannel[] ToLumoChannelArray(IEnumerable<string> channels) => [.. channels.Select(FromString)];
    public static string[] ToChannelStringArray(IEnumerable<LumoChannel> channels) => [.. channels.Select(channel => channel.ToString())];
}
