/*
 * Sends a request as soon as it is constructed and matches the host's later answer to it by a
 * random key. Accepted requests wait in one static list until HandleMessageCallback, the timeout
 * check or Abort takes them out. Leaving that list is what settles a request, so its callbacks are
 * told of one outcome at most. LoopCheck runs in the frame's HostEvents phase and after each
 * message that could be read.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>
/// A request to the maker's servers, which the host makes for the app. The answer comes as an event. Routines can yield
/// the request: it always ends, with an answer, without one in time, or when it is given up.
/// </summary>
public class LmServerDataExchange : IWaitable
{
    public const string CALLBACK_NAME = "SERVER_DATA_EXCHANGE_CALLBACK";

    /// <summary>The status of requests that no server answered.</summary>
    const int NoAnswer = 999;

    /// <summary>
    /// Holds only requests that the host accepted and that are still open. Remove an entry before
    /// calling back, or it could be settled twice.
    /// </summary>
    static readonly List<LmServerDataExchange> _requestingList = [];
    /// <summary>
    /// Stays true after the first accepted request, so LoopCheck is registered once for all of
    /// them.
    /// </summary>
    static bool isChecking;

    readonly string _url;
    readonly string _requestKey = Guid.NewGuid().ToString();
    readonly DateTime _timeOut;
    readonly Action<List<LmJsonObject?>?> _onSuccess;
    readonly Action<LmServerDataExchangeFailInfo>? _onFail;
    bool _isDone;

    /// <summary>
    /// With beta left null, the kind of build chooses the server.
    /// </summary>
    public LmServerDataExchange(string api, string json, Action<List<LmJsonObject?>?> onSuccess,
        Action<LmServerDataExchangeFailInfo>? onFail = null, bool? beta = null, int timeOut = 10)
        : this(beta is { } isBeta ? GetServerBaseUrl(isBeta) : ServerBaseUrl, api, json, onSuccess, onFail, timeOut) { }

    public LmServerDataExchange(string api, Dictionary<string, string>? form, Action<List<LmJsonObject?>?> onSuccess,
        Action<LmServerDataExchangeFailInfo>? onFail = null, bool? beta = null, int timeOut = 10)
        : this(api, ToJson(form), onSuccess, onFail, beta, timeOut) { }

    public LmServerDataExchange(string baseUrl, string api, Dictionary<string, string>? form, Action<List<LmJsonObject?>?> onSuccess,
        Action<LmServerDataExchangeFailInfo>? onFail = null, int timeOut = 10)
        : this(baseUrl, api, ToJson(form), onSuccess, onFail, timeOut) { }

    public LmServerDataExchange(string baseUrl, string api, string json, Action<List<LmJsonObject?>?> onSuccess,
        Action<LmServerDataExchangeFailInfo>? onFail = null, int timeOut = 10)
    {
        // One leading slash is dropped, so "/api.php" and "api.php" give the same address.
        _url = PathUtil.Build(baseUrl, api.StartsWith('/') ? api[1..] : api);
        _timeOut = Time.UtcDate.AddSeconds(timeOut);
        (_onSuccess, _onFail) = (onSuccess, onFail);
        // Comes last because a refusal by the host calls _onFail right here, before the
        // constructor has returned. The callback can't yet rely on the caller's variable for this
        // request.
        SendRequest(json);
    }

    public static string ServerBaseUrl => GetServerBaseUrl(BasicEntry.Ins.IsDebugBuild);
    public bool keepWaiting => !_isDone;
    bool IWaitable.IsOver => _isDone;

    public static string GetServerBaseUrl(bool beta) => beta ? ServerAddresses.Beta : ServerAddresses.Release;

    /// <summary>How the servers number the platforms.</summary>
    public static int GetPlatformNumber() =>
        !BasicEntry.Ins.IsAndroidPlatform ? 1 : BasicEntryInternalExt.Channel() == LumoChannel.A005 ? 3 : 2;

    /// <summary>Gives the request up: its callbacks hear nothing more, and routines that wait for it go on.</summary>
    public void Abort()
    {
        // On a request that has already ended this finds nothing and changes nothing.
        _requestingList.Remove(this);
        _isDone = true;
    }

    /// <summary>The host's event: answers by request.</summary>
    [HandleNativeMessage(CALLBACK_NAME)]
    public static void HandleMessageCallback(string message)
    {
        Log.Info(OpenProtocol.Discreet(message));
        // Expects an object with request keys as its members, each holding status, info and data.
        // Other texts are dropped.
        if (LmJson.DeserializeOrNull(message)?.AsDictionary() is not { } answers) return;
        foreach (var (key, answer) in answers)
        {
            // Keys without an open request are skipped, such as answers that come after a timeout
            // or an Abort.
            if (answer?.AsDictionary() is not { } members || _requestingList.Find(one => one._requestKey == key) is not { } request) continue;
            _requestingList.Remove(request);
            // Caught for each request, so a throwing success callback doesn't cost the remaining
            // ones their answers.
            try { request.Answer(members); }
            catch (Exception error) { Log.Exception(error); }
        }
        LoopCheck();
    }

    void SendRequest(string json)
    {
        var request = new
        {
            url = _url, post_params = json,
            callback_obj = NativeMessageHandlerConsts.GAME_OBJECT_NAME, callback_method = CALLBACK_NAME, callback_key = _requestKey,
        };
        if (OpenProtocol.Invoke("base/postRequest", request))
        {
            YLog.Info("请求lm服务器：", _url, "发送内容", OpenProtocol.Discreet(json));
            _requestingList.Add(this);
            if (!isChecking) Game.During(FramePhase.HostEvents, LoopCheck);
            isChecking = true;
        }
        else Fail(NoAnswer, "引用层访问错误！");
    }

    void Answer(Dictionary<string, LmJsonObject?> members)
    {
        // Set before the callbacks, so waiting routines go on even if one of them throws.
        _isDone = true;
        // A missing or unreadable status becomes 999 and so ends in Fail.
        if (!int.TryParse(members.GetValueOrDefault("status")?.AsString(), out int status)) status = NoAnswer;
        string info = members.GetValueOrDefault("info")?.AsString() ?? "无法获取状态及信息";
        // Status 1 without a data member fails too, so _onFail can receive a 1. A data member that
        // is null succeeds and hands null to _onSuccess.
        if (status == 1 && members.TryGetValue("data", out var data))
        {
            Log.Info("请求成功：" + _url);
            _onSuccess(data?.AsList());
        }
        else Fail(status, info);
    }

    void Fail(int status, string info)
    {
        _isDone = true;
        Log.Error($"status: {status}\ninfo: {info}\nurl: {_url}");
        try { _onFail?.Invoke(new(status, info)); }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>Ends what has waited too long.</summary>
    static void LoopCheck()
    {
        if (_requestingList.Count == 0) return;
        var now = Time.UtcDate;
        // FindAll makes a list of its own, so callbacks may start or abort requests during the
        // loop. Remove then skips those that an earlier callback aborted. With a timeOut of 10, a
        // request fails at the first check more than ten seconds after it was made.
        foreach (var late in _requestingList.FindAll(one => one._timeOut < now))
            if (_requestingList.Remove(late)) late.Fail(NoAnswer, "The server didn't answer in time.");
    }

    /// <summary>
    /// No form at all is posted as an empty object.
    /// </summary>
    static string ToJson(Dictionary<string, string>? form) => form is null ? "{}" : LmJson.Serialize(form);
}
