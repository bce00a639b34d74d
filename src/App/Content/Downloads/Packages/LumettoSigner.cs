using System.Globalization;
using System.Text;

namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>
/// Asks the content servers where files lie. Their addresses and the credentials are settings; as delivered there are none,
/// and nothing is asked.
/// </summary>
public static class LumettoSigner
{
    const string storedDomain = "h03本地存储的域名";
    const int digits = 3;

    public static string getDomainUrl => At("api_server", "/api.php/v3/rs");
    public static string getResRealUrl => At("api_server", "/api.php/v3/get_file_url");
    public static string getStandbyDomainUrl => At("data_server", "/api.php/UserNet/bakDomain/flag/1");
    public static string getDomainJsonUrl => At("content_list_server", "/apijson/3d/resourse_2_0.json");

    /// <summary>The content server that the app comes with.</summary>
    internal static string ConfiguredDomain => YiroCfg.App.GetString("content_server") ?? "";

    /// <summary>The content server used last; without one that of the configuration.</summary>
    public static string NowStandbyDomainUrl
    {
        get => AppSettings.Current.GetString(storedDomain, null) is { Length: > 0 } used ? used : ConfiguredDomain;
        set => AppSettings.Current.SetValue(storedDomain, value);
    }

    public static string CommonMidUrl => Common.EscapeURL("Public/Vaultfile/车趣城/AssetBundle/Android/");

    public static DomainJsonData? jsonData { get; set; }

    static string Marker => YiroCfg.App.GetString("content_signature_marker") ?? "";

    /// <summary>The address with all that the server wants to know. Never log it.</summary>
    public static string Encrypt(string resourcePath, out string accessKey, out long expires, out string signature, int seconds)
    {
        accessKey = KeyValueList.GetValue("accessKey", "");
        expires = TimeUtil.ToTimeStamp(Time.Date.AddSeconds(seconds));
        string secret = Convert.ToBase64String(Encoding.UTF8.GetBytes(KeyValueList.GetValue("secretKey", "")));
        signature = Scramble(string.Create(CultureInfo.InvariantCulture, $"{Marker}|{expires}|{EscapePath(resourcePath)}|{secret}"), (int)expires);
        return string.Create(CultureInfo.InvariantCulture, $"{getResRealUrl}?AccessKey={accessKey}&Expires={expires}&Signature={signature}");
    }

    /// <summary>Whether a text signed by <see cref="Encrypt"/> is one of ours.</summary>
    public static bool Decrypt(string? message)
    {
        const string field = "Signature=";
        if (message?.IndexOf(field, StringComparison.Ordinal) is not (>= 0 and var at)) return false;
        string text = message[(at + field.Length)..];
        if (text.Length < digits || !TryNumber(text, text.Length - digits, out int swaps)) return false;
        int end = text.Length - digits - swaps * 2 * digits;
        if (end <= 0) return false;
        char[] plain = text[..end].ToCharArray();
        for (int i = swaps - 1; i >= 0; i--)
        {
            int pair = end + i * 2 * digits;
            if (!TryNumber(text, pair, out int a) || !TryNumber(text, pair + digits, out int b) || a >= end || b >= end) return false;
            (plain[a], plain[b]) = (plain[b], plain[a]);
        }
        return new string(plain).Split('|')[0] == Marker;
    }

    /// <summary>Asks for the signed path of a folder. Like the other requests from here it is on its way.</summary>
    public static WebRequest CreateWWW(string resourcePath, int seconds)
    {
        Encrypt(resourcePath, out string accessKey, out long expires, out string signature, seconds);
        return WebRequest.Post(getResRealUrl, new Dictionary<string, string>
        {
            ["AccessKey"] = accessKey,
            ["Expires"] = expires.ToString(CultureInfo.InvariantCulture),
            ["Signature"] = signature,
        }).Send();
    }

    /// <summary>The same while the caller waits. Empty if the server refuses; a server that can't be reached is an error.</summary>
    public static string GetTrueUrl(string resourcePath, int seconds)
    {
        using var request = CreateWWW(resourcePath, seconds);
        ResLoader.YieldToStop(request);
        if (request.Status >= 300) return "";
        if (request.Error != "")
        {
            Log.Error("资源地址解析出错 " + request.Error);
            throw new IOException(request.Error);
        }
        string path = PathOfReply(request.Text);
        if (path == "") Log.Error("资源地址解析出错：JSONNode解析出错");
        return path;
    }

    public static WebRequest GetDomainUrl() => WebRequest.Post(getDomainUrl, platform).Send();
    public static WebRequest GetStandbyDomainUrl() => WebRequest.Post(getStandbyDomainUrl, platform).Send();

    internal static string PathOfReply(string reply) => FirstOfReply(reply, "url")?.Raw as string ?? "";

    /// <summary>A member of the first record that a server sends; null if there is no such thing.</summary>
    internal static LmJsonObject? FirstOfReply(string? reply, string member) =>
        LmJson.DeserializeOrNull(reply)?.AsDictionary()?.GetValueOrDefault("data")?.AsList()?.FirstOrDefault()?.AsDictionary()?.GetValueOrDefault(member);

    static readonly Dictionary<string, string> platform = new() { ["platform"] = "2" };

    static string At(string server, string path) => YiroCfg.App.GetString(server) is { Length: > 0 } address ? address.TrimEnd('/') + path : "";

    /// <summary>Leaves the signs that have a meaning in addresses.</summary>
    static string EscapePath(string path) => ";/?:@&=+$,#[]!'()*".Aggregate(Uri.EscapeDataString(path), static (text, sign) => text.Replace(Uri.HexEscape(sign), sign.ToString()));

    /// <summary>Swaps characters and adds the places, so that the server can swap them back.</summary>
    static string Scramble(string text, int seed)
    {
        if (text.Length >= 1000) throw new ArgumentException("The path is too long to be signed");
        var random = new Random(seed);
        char[] mixed = text.ToCharArray();
        var places = new StringBuilder();
        int swaps = random.Next(10, 30);
        for (int i = 0; i < swaps; i++)
        {
            int a = random.Next(mixed.Length), b = random.Next(mixed.Length);
            (mixed[a], mixed[b]) = (mixed[b], mixed[a]);
            places.Append(CultureInfo.InvariantCulture, $"{a:D3}{b:D3}");
        }
        return string.Create(CultureInfo.InvariantCulture, $"{new string(mixed)}{places}{swaps:D3}");
    }

    static bool TryNumber(string text, int at, out int number) => int.TryParse(text.AsSpan(at, digits), NumberStyles.None, CultureInfo.InvariantCulture, out number);
}
