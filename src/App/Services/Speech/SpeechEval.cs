/*
 * Sends speech commands to the host through OpenProtocol and remembers how far it has come:
 * accepted, ready, evaluating. Initialize sets only the first, so most commands can still throw in
 * CheckInit after it. Start marks an evaluation as running, and Stop, Cancel or Destroy ends that
 * mark. The host's reports arrive through SpeechEvalUtil.NativeCallback, which finds the members
 * here by their names. The state is static, so all callers share one engine.
 */
using Lumetto.Yiro;

namespace Lumetto.Product.SpeechEvaluation;

/// <summary>
/// The host's ear: it hears a child say a word or a sentence and tells how well. It has to accept an initialization and
/// report that it is ready; everything else before that is a mistake of the caller.
/// </summary>
public static class SpeechEval
{
    /// <summary>
    /// NativeCallback looks up Invoke by its name alone, so it has to stay public and without
    /// overloads in these classes.
    /// </summary>
    public sealed class EngineEvent : SpeechEvalEvent<Action> { public void Invoke() => Listeners.Tell(); }
    public sealed class StringEngineEvent : SpeechEvalEvent<Action<string>> { public void Invoke(string text) => Listeners.Tell(text); }
    public sealed class IntStringEngineEvent : SpeechEvalEvent<Action<int, string>> { public void Invoke(int code, string text) => Listeners.Tell(code, text); }

    // The host's reports set and raise these by name.
    public static readonly EngineEvent onReady = new(), onBegin = new(), onStop = new(), onPlaybackComplete = new(),
        onFrontVADTimeout = new(), onBackVADTimeout = new(), onRecordTimeout = new();
    /// <summary>
    /// Renaming a field cuts it off from its reports: NativeCallback finds nothing under the old
    /// name and drops them without an error.
    /// </summary>
    public static readonly StringEngineEvent onError = new(), onRealtimeEval = new(), onVolumeUpdate = new(), onResult = new(), onResultFileName = new();
    public static readonly IntStringEngineEvent onEnd = new();

    /// <summary>
    /// _isEvaluating follows the commands given here, not the host's reports: onEnd or onResult
    /// doesn't clear it in this class.
    /// </summary>
    static bool _inited, _isReady, _isEvaluating;
    /// <summary>
    /// Holds one request. A second one before the answer takes the first one's place.
    /// </summary>
    static Action<bool>? _recordPermissionAction;

    public static bool IsReady => _isReady;

    /// <summary>The host has accepted the initialization. One without an ear never does.</summary>
    public static bool IsInitialized => _inited;

    /// <summary>
    /// Asks the host anew at each reading, and answers false instead of throwing when nothing is
    /// initialized.
    /// </summary>
    public static bool IsAvailable => (_inited || _isReady) && OpenProtocol.Invoke("soundevaluation/isEnable", null, out var data) && data?.To<bool>() == true;

    public static bool IsEvaluating
    {
        get
        {
            // Even reading this throws before the engine is ready.
            CheckInit();
            return _isEvaluating;
        }
    }

    public static void Initialize()
    {
        // A refusal leaves _inited false, so a later call tries again.
        if (!_inited) _inited = OpenProtocol.Invoke("soundevaluation/init", null);
    }

    public static void Initialize(bool isLogEnable, bool isOutputLog, int logLevel, string userId, bool isOpenVAD, int frontVADTime, int backVADTime,
        bool isOpenVolume, bool isOpenRealTimeMode, int serverTimeout, int connectTimeout, int sampleRate, int sampleBytes, int channel)
    {
        // Once accepted, other settings are ignored until Destroy has cleared the flag.
        if (_inited) return;
        // Members without a name of their own take the parameter's, so renaming a parameter
        // changes the payload. logEnable goes as 1 or 0, while isOutputLog stays a bool.
        var payload = new
        {
            userId, logEnable = isLogEnable ? 1 : 0, logLevel, isOutputLog, isOpenVad = isOpenVAD, frontVadTime = frontVADTime, backVadTime = backVADTime,
            isOpenVolume, isOpenRealTimeMode, serverTimeout, connectTimeout, sampleRate, sampleBytes, channel,
        };
        YLog.Info(LmJson.Serialize(payload));
        _inited = OpenProtocol.Invoke("soundevaluation/init", payload);
    }

    public static void RequestRecordPermission(Action<bool>? onResult)
    {
        CheckInit();
        _recordPermissionAction = onResult; // first: the host may answer within the call
        OpenProtocol.Invoke("soundevaluation/requestRecordAudioPermssion", null);
    }

    public static void OnRecordPermissionCallback(string data)
    {
        var action = _recordPermissionAction;
        // Cleared before the call, so that an action that asks again doesn't lose its new request.
        // A repeated answer finds null and does nothing.
        _recordPermissionAction = null;
        action?.Invoke(data == "1");
    }

    public static void Start(EvalType evalType, string refText, int rank = 100, bool symbol = false, float precision = 1, float rateScale = 1,
        int typeThreshold = 4, bool phdet = false, bool feedback = false, bool syllable = false, bool syldet = false, string? phones = null,
        bool outputPhones = false, int enableCompareAudio = 0, string? stdAudioUrl = null)
    {
        CheckInit();
        // Most switches go as 1 or 0, but outputPhones below stays a bool. An unknown evalType
        // throws in GetCoreType before anything is sent.
        var payload = new Dictionary<string, object>
        {
            ["coreType"] = SpeechEvalUtil.GetCoreType(evalType), ["refText"] = refText, ["rank"] = rank, ["symbol"] = symbol ? 1 : 0,
            ["precision"] = precision, ["rateScale"] = rateScale, ["typeThres"] = typeThreshold, ["phdet"] = phdet ? 1 : 0,
            ["feedback"] = feedback ? 1 : 0, ["syllable"] = syllable ? 1 : 0, ["syldet"] = syldet ? 1 : 0,
        };
        if (!string.IsNullOrEmpty(phones)) payload["phones"] = phones;
        payload["outputPhones"] = outputPhones;
        // The comparison goes only with an address: enableCompareAudio = 1 without stdAudioUrl
        // sends neither key.
        if (!string.IsNullOrEmpty(stdAudioUrl))
        {
            payload["std_audio_url"] = stdAudioUrl;
            payload["enableCompareAudio"] = enableCompareAudio;
        }
        OpenProtocol.Invoke("soundevaluation/start", payload);
        // From here on Stop and Cancel reach the host.
        _isEvaluating = true;
    }

    public static void Stop() => EndWith("soundevaluation/stop");
    public static void Cancel() => EndWith("soundevaluation/cancel");

    /// <summary>The last recording's file; empty if there is none.</summary>
    public static string GetSoundPath() => OpenProtocol.Invoke("soundevaluation/getSoundPath", null, out var data) ? data?.AsString() ?? "" : "";

    public static void PlaybackSpeech(Action? onComplete = null)
    {
        CheckInit();
        OpenProtocol.Invoke("soundevaluation/playBack", null);
    }

    public static void StopPlaybackSpeech()
    {
        CheckInit();
        OpenProtocol.Invoke("soundevaluation/stopPlayBack", null);
    }

    /// <summary>Gives the host's ear back. Listeners are forgotten, except at <see cref="onEnd"/>.</summary>
    public static void Destroy()
    {
        // Throws also when the host has accepted the initialization but isn't ready yet.
        CheckInit();
        OpenProtocol.Invoke("soundevaluation/release", null);
        // With these cleared, commands throw again and Initialize can start anew.
        _inited = _isReady = _isEvaluating = false;
        // The event objects stay and only their listeners go, so whoever holds an event can add to
        // it again.
        foreach (var plain in (EngineEvent[])[onReady, onBegin, onStop, onPlaybackComplete, onFrontVADTimeout, onBackVADTimeout, onRecordTimeout]) plain.RemoveAllListeners();
        foreach (var text in (StringEngineEvent[])[onError, onRealtimeEval, onVolumeUpdate, onResult, onResultFileName]) text.RemoveAllListeners();
    }

    static void EndWith(string operation)
    {
        CheckInit();
        // With nothing running the host isn't told, so a Stop followed by a Cancel sends only the
        // stop.
        if (!_isEvaluating) return;
        OpenProtocol.Invoke(operation, null);
        _isEvaluating = false;
    }

    /// <summary>Raises an error before the host's ear is ready.</summary>
    public static void CheckInit()
    {
        // Two messages tell a missing Initialize from a host that isn't ready yet. Both have to be
        // InvalidOperationException, the one type that SpeechEvalQuapi catches.
        if (!_inited) throw new InvalidOperationException("必须先初始化SpeechEval!");
        if (!_isReady) throw new InvalidOperationException("SpeechEval尚未初始化成功!");
    }
}
