/*
 * Lets scripts use SpeechEval without handling its exceptions. Requests that need a ready engine
 * go through Try, which turns CheckInit's exception into a warning. Initialize, IsAvaliable and
 * GetSoundPath go straight through, as they don't make that check. The event getters hand out
 * SpeechEval's own shared objects; events aren't repeated for late listeners, so add them before
 * the call whose report they wait for.
 */
namespace Lumetto.Product.SpeechEvaluation;

/// <summary>How well a child speaks. A request that the host's ear isn't ready for does nothing but a line in the log.</summary>
public static class SpeechEvalQuapi
{
    public static bool IsAvaliable() => SpeechEval.IsAvailable;
    /// <summary>
    /// False means idle or not ready; only the log tells which.
    /// </summary>
    public static bool IsEvaluating() => Try(static () => SpeechEval.IsEvaluating);

    public static void Initialize() => SpeechEval.Initialize();
    public static void Initialize(bool isLogEnable, bool isOutputLog, int logLevel, string userId, bool isOpenVAD, int frontVADTime, int backVADTime,
        bool isOpenVolume, bool isOpenRealTimeMode, int serverTimeout, int connectTimeout, int sampleRate, int sampleBytes, int channel) =>
        SpeechEval.Initialize(isLogEnable, isOutputLog, logLevel, userId, isOpenVAD, frontVADTime, backVADTime, isOpenVolume, isOpenRealTimeMode,
            serverTimeout, connectTimeout, sampleRate, sampleBytes, channel);

    /// <summary>
    /// evalType counts in the order of EvalType: 0 is sent as "ew", 3 as "cs". With a ready engine,
    /// 4 raises an ArgumentException, which Try lets through.
    /// </summary>
    public static void Start(int evalType, string refText) => Try(() => SpeechEval.Start((EvalType)evalType, refText));
    public static void Start(int evalType, string refText, int rank, bool symbol, float precision, float rateScale, int typeThreshold, bool phdet, bool feedback,
        bool syllable, bool syldet, string phones, bool outputPhones, int enableCompareAudio, string stdAudioUrl) =>
        Try(() => SpeechEval.Start((EvalType)evalType, refText, rank, symbol, precision, rateScale, typeThreshold, phdet, feedback, syllable, syldet, phones,
            outputPhones, enableCompareAudio, stdAudioUrl));

    /// <summary>
    /// Before the engine is ready onResult isn't kept, so it hears nothing.
    /// </summary>
    public static void RequestRecordPermission(Action<bool>? onResult) => Try(() => SpeechEval.RequestRecordPermission(onResult));
    public static void Stop() => Try(SpeechEval.Stop);
    public static void Cancel() => Try(SpeechEval.Cancel);
    public static void PlaybackSpeech(Action? onComplete) => Try(() => SpeechEval.PlaybackSpeech(onComplete));
    public static void StopPlaybackSpeech() => Try(SpeechEval.StopPlaybackSpeech);
    /// <summary>
    /// Needs no Try: without a recording, or an answer from the host, it is empty.
    /// </summary>
    public static string GetSoundPath() => SpeechEval.GetSoundPath();
    /// <summary>
    /// Before the engine is ready this only logs, and listeners stay.
    /// </summary>
    public static void Destroy() => Try(SpeechEval.Destroy);

    public static SpeechEval.EngineEvent GetReadyEvent() => SpeechEval.onReady;
    public static SpeechEval.EngineEvent GetBeginEvent() => SpeechEval.onBegin;
    public static SpeechEval.EngineEvent GetStopEvent() => SpeechEval.onStop;
    public static SpeechEval.EngineEvent GetPlaybackCompleteEvent() => SpeechEval.onPlaybackComplete;
    public static SpeechEval.EngineEvent GetFrontVADTimeoutEvent() => SpeechEval.onFrontVADTimeout;
    public static SpeechEval.EngineEvent GetBackVADTimeoutEvent() => SpeechEval.onBackVADTimeout;
    public static SpeechEval.EngineEvent GetRecordTimeoutEvent() => SpeechEval.onRecordTimeout;
    public static SpeechEval.StringEngineEvent GetErrorEvent() => SpeechEval.onError;
    public static SpeechEval.StringEngineEvent GetRealtimeEvalEvent() => SpeechEval.onRealtimeEval;
    public static SpeechEval.StringEngineEvent GetVolumeUpdateEvent() => SpeechEval.onVolumeUpdate;
    public static SpeechEval.StringEngineEvent GetResultEvent() => SpeechEval.onResult;
    public static SpeechEval.StringEngineEvent GetResultFileNameEvent() => SpeechEval.onResultFileName;
    /// <summary>
    /// Its listeners outlive Destroy. A script that adds the same one again after a new Initialize
    /// is told twice, unless it removes it first.
    /// </summary>
    public static SpeechEval.IntStringEngineEvent GetEndEvent() => SpeechEval.onEnd;

    /// <summary>
    /// The lambda returns a value and so binds to the overload below, which keeps the catch in one
    /// place.
    /// </summary>
    static void Try(Action call) => Try(() => { call(); return true; });

    /// <summary>
    /// Answers false for a refused call, which is what IsEvaluating passes on. Exceptions of other
    /// types reach the script.
    /// </summary>
    static bool Try(Func<bool> call)
    {
        try
        {
            return call();
        }
        catch (InvalidOperationException error)
        {
            Log.Warning(error.Message);
            return false;
        }
    }
}
