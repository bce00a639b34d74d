using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;

namespace Lumetto.Yiro;

/// <summary>Takes audio keys apart: "am://", the game's code name unless it is understood, the bundle, the file.</summary>
public static partial class AMProtocolUtil
{
    internal const string Scheme = "am://";

    [GeneratedRegex(AudioAssetBundleUtil.AM2_PROTOCOL_MATCHING_PATTERN)]
    private static partial Regex WithCodeName { get; }

    [GeneratedRegex(AudioAssetBundleUtil.AM_PROTOCOL_MATCHING_PATTERN)]
    internal static partial Regex WithoutCodeName { get; }

    public static bool TryResolveProtocol(
        string protocol, out string? codeName, [NotNullWhen(true)] out string? bundleName, [NotNullWhen(true)] out string? fileName)
    {
        codeName = bundleName = fileName = null;
        if (WithCodeName.Match(protocol) is { Success: true } three)
        {
            codeName = three.Groups[1].Value;
            bundleName = three.Groups[2].Value;
            fileName = three.Groups[3].Value;
        }
        else if (WithoutCodeName.Match(protocol) is { Success: true } two)
            (bundleName, fileName) = (two.Groups[1].Value, two.Groups[2].Value);
        return fileName is not null;
    }

    internal static bool IsKey([NotNullWhen(true)] string? text) => text is not null && text.StartsWith(Scheme, StringComparison.Ordinal);

    /// <summary>False, with a line in the log, for no key at all. A path where a key belongs is a mistake in the code.</summary>
    internal static bool CheckKey([NotNullWhen(true)] string? key)
    {
        if (string.IsNullOrEmpty(key))
        {
            Log.Error("参数key为空");
            return false;
        }
        if (!IsKey(key)) throw new ArgumentException("当前key使用了并未使用\"am://\"协议,旧的路径key已经被弃用");
        return true;
    }
}
