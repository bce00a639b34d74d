/*
 * Stores and fetches one text per ident and game ID through LmServerDataExchange. Records travel
 * as JSON and bytes as base64, and both kinds share the same place, so a reader has to use the
 * form that was last uploaded. Each request first passes CanAsk, which asks the host for the ident
 * if none is held.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Keeps one piece of game data for each account of the parents on the maker's servers. Without an account nothing happens.</summary>
public static class PluginGameCenterExt
{
    /// <summary>
    /// Read once when the class is initialised; a later change of the configuration has no effect.
    /// </summary>
    static readonly string _gameID = ReadGameID();
    static string _ident = "";

    public static bool IsLogedIn => _ident != "";
    public static string BaseUrl => LmServerDataExchange.ServerBaseUrl;

    /// <summary>Asks the host who is signed in.</summary>
    public static void ReadLoginStat()
    {
        YLog.Info("AccountCenter:正在刷新登入状态");
        if (_gameID == "") return;
        // Forgotten before asking, so an answer without a readable ident counts as signed out.
        _ident = "";
        var info = OpenProtocol.InvokeDirectly("account/getUserInfo", null);
        // The host writes it as a text, sometimes in another text.
        while (info?.Raw is string text)
        {
            // Each pass unwraps one layer: a text holding a quoted JSON object gives a text first,
            // then the dictionary with the ident. Anything that is no longer a text, or can't be
            // parsed, ends the loop.
            info = LmJson.DeserializeOrNull(text);
            if (info?.AsDictionary()?.GetValueOrDefault("ident")?.AsString() is { } ident) _ident = ident;
        }
        YLog.Info("_ident", IsLogedIn); // not whose it is
    }

    public static void UploadGameData<T>(T data, Action? onSuccess, Action<string?>? onFailed) => UploadGameDataPrivate(LmJson.Serialize(data), onSuccess, onFailed);
    public static void UploadGameDataBinary(byte[] data, Action? onSuccess, Action<string?>? onFailed) => UploadGameDataPrivate(Convert.ToBase64String(data), onSuccess, onFailed);

    /// <summary>Nothing stored gives nothing.</summary>
    public static void FetchGameData<T>(Action<T?> onData, Action<string?>? onFailed) =>
        FetchGameDataPrivate(onData is null ? null : text => onData(LmJson.DeserializeOrNull(text) is { } data ? data.To<T>() : default), onFailed);

    public static void FetchGameDataBinary(Action<byte[]?> onData, Action<string?>? onFailed) => FetchGameDataPrivate(text =>
    {
        byte[]? data = null;
        // Text that isn't base64 is logged and reaches onData as null, just like nothing stored;
        // onFailed hears only of a failed exchange.
        try { data = text is null ? null : Convert.FromBase64String(text); }
        catch (FormatException error) { Log.Exception(error); }
        onData(data);
    }, onFailed);

    static void UploadGameDataPrivate(string data, Action? onSuccess, Action<string?>? onFailed)
    {
        // Without an ident neither callback is called, so callers can't wait for one.
        if (!CanAsk()) return;
        _ = new LmServerDataExchange(BaseUrl, "sysgamedata", new Dictionary<string, string> { ["ident"] = _ident, ["game_data"] = data, ["platform_id"] = _gameID },
            _ => onSuccess?.Invoke(), fail => onFailed?.Invoke(fail.info));
    }

    static void FetchGameDataPrivate(Action<string?>? onData, Action<string?>? onFailed)
    {
        if (!CanAsk()) return;
        if (onData is null) throw new NullReferenceException(nameof(onData));
        _ = new LmServerDataExchange(BaseUrl, "getgamedata", new Dictionary<string, string> { ["ident"] = _ident, ["platform_id"] = _gameID },
            answer => onData(answer?.FirstOrDefault()?.AsDictionary()?.GetValueOrDefault("game_data")?.AsString() is { Length: > 0 } text ? text : null),
            fail => onFailed?.Invoke(fail.info));
    }

    static string ReadGameID()
    {
        string id = YiroCfg.App.GetString("account_center_gameid") ?? "";
        if (id == "") DebugBuild.LogError("AccountCenter的重要参数gameID无法获取，请在config.ini中添加");
        return id;
    }

    static bool CanAsk()
    {
        // A known ident is reused; a change of account shows only after ReadLoginStat runs again.
        if (!IsLogedIn) ReadLoginStat();
        if (_gameID == "") YLog.Error("AccountCenter:config.ini中account_center_gameid未设置");
        return IsLogedIn;
    }
}
