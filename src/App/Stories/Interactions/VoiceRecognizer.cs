/*
 * Runs one evaluation at a time through the static SpeechEvalQuapi. OpenRecognize stores the text,
 * the inherited permission check leads to OpenMicrophonePermissionSuccess, CheckReady waits for
 * the host, and EnterRecognize starts it. The outcome arrives through OnResult, or as a zero
 * through StopRecognize, and both go through Report. Callers share one instance and its callbacks,
 * so whoever leaves early has to call Cancel.
 */
using Lumetto.Product.SpeechEvaluation;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Lets the host hear the child say a text, and tells the score once for each registration. It ends with its scene.</summary>
public partial class VoiceRecognizer : MicrophonePermissionBase
{
    static VoiceRecognizer? _ins;

    string _content = "";
    int _evalType;
    Action? _startAction;
    Action<int>? _scoreAction;
    Action<ResultData?>? _resultDataAction;
    bool _isInit;

    /// <summary>
    /// Made on first use, and again after OnDestroyed has cleared _ins.
    /// </summary>
    public static VoiceRecognizer Ins => _ins == null ? _ins = new SceneObject("VoiceRecognizer").Add<VoiceRecognizer>() : _ins;

    // ---- settings ----

    public VoiceRecognizer Init(bool isLogEnable, bool isOutputLog, int logLevel, string userId, bool isOpenVAD, int frontVADTime, int backVADTime,
        bool isOpenVolume, bool isOpenRealTimeMode, int serverTimeout, int connectTimeout, int sampleRate, int sampleBytes, int channel)
    {
        // The first call's settings stay. StoryVoiceRecognizer calls Init with a frontVADTime of
        // 10000, so the 2000 that OpenRecognize passes afterwards has no effect.
        if (_isInit) return this;
        _isInit = true;
        SpeechEvalQuapi.Initialize(isLogEnable, isOutputLog, logLevel, userId, isOpenVAD, frontVADTime, backVADTime, isOpenVolume, isOpenRealTimeMode,
            serverTimeout, connectTimeout, sampleRate, sampleBytes, channel);
        SpeechEvalQuapi.GetEndEvent().AddListener(EndRecognize);
        SpeechEvalQuapi.GetResultEvent().AddListener(OnResult);
        return this;
    }

    /// <summary>Begins to listen at the end of this frame, so that callbacks can still be set.</summary>
    /// <param name="evalType">The host's kind of text: 0 and 1 a word, 2 and 3 a sentence, in English or Chinese.</param>
    public VoiceRecognizer OpenRecognize(string content, int evalType)
    {
        Init(true, false, 3, "guest", false, 2000, 2000, true, false, 60000, 20000, 16000, 2, 1);
        (_content, _evalType) = (content, evalType);
        this.InvokeWaitForEndOfFrame(OpenMicrophonePermissionChecking);
        return this;
    }

    public VoiceRecognizer OnRequestPermission(Action? callback) { _requestPermission = callback; return this; }
    public VoiceRecognizer OnOpenPermissionSuccess(Action? callback) { _openPermissionSuccess = callback; return this; }
    public VoiceRecognizer OnStart(Action? callback) { _startAction = callback; return this; }
    public VoiceRecognizer OnComplete(Action<int>? callback) { _scoreAction = callback; return this; }
    public VoiceRecognizer OnComplete(Action<ResultData?>? callback) { _resultDataAction = callback; return this; }

    // ---- its end ----

    /// <summary>Stops listening: no permission is awaited any more, and nothing recorded.</summary>
    internal void Cancel()
    {
        StopAllRoutines();
        // Left true, it would let OnFocused begin the check again when the app regains focus.
        IsCheckingMicrophonePermission = false;
        _requestPermission = null;
        _openPermissionSuccess = null;
        _startAction = null;
        (_scoreAction, _resultDataAction) = (null, null);
        // Comes after the callbacks are cleared, so a result brought on by stopping reaches
        // nobody.
        if (SpeechEvalQuapi.IsEvaluating()) SpeechEvalQuapi.Stop();
    }

    /// <summary>Counts as nothing heard.</summary>
    public void StopRecognize()
    {
        // Goes before Stop, because Report empties the callbacks and a later result then can't be
        // told to the same ones.
        Report(0, null);
        SpeechEvalQuapi.Stop();
    }

    public void EndRecognize() => SpeechEvalQuapi.Stop();
    public void EndRecognize(int code, string message) => EndRecognize();

    public void OnResult(string json)
    {
        ResultData? data = null;
        try { data = LmJson.Deserialize(json)?.To<ResultData>(); }
        catch (Exception error) when (Platform.IsDebug) { Log.Exception(error); }
        catch (Exception) { }
        // A report that can't be read still ends the turn, with 0 and an empty ResultData;
        // StopRecognize passes null instead.
        Report(data?.result?.overall ?? 0, data ?? new());
    }

    /// <summary>Each callback hears one result. It may register the next within the call.</summary>
    void Report(int score, ResultData? data)
    {
        // Taken out before the calls: clearing afterwards would wipe a callback registered from
        // within one.
        var (tellScore, tellData) = (_scoreAction, _resultDataAction);
        (_scoreAction, _resultDataAction) = (null, null);
        tellScore.Tell(score);
        tellData.Tell(data);
    }

    // ---- the microphone ----

    protected override void OpenMicrophonePermissionSuccess()
    {
        if (Platform.IsDebug) Log.Info("麦克风权限开启成功!!!");
        _openPermissionSuccess.Tell();
        StartRoutine(CheckReady());
    }

    protected override void OnDestroyed()
    {
        SpeechEvalQuapi.GetResultEvent().RemoveAllListeners();
        SpeechEvalQuapi.GetBeginEvent().RemoveAllListeners();
        SpeechEvalQuapi.GetEndEvent().RemoveAllListeners();
        if (_isInit) SpeechEvalQuapi.Destroy();
        else Log.Error("语音识别未初始化,当前场景名:" + Scenes.Active.Name);
        // The next Ins starts with _isInit false, so the host is initialized again after its
        // Destroy.
        _ins = null;
    }

    /// <summary>
    /// Asks once a frame; Cancel ends the wait through StopAllRoutines.
    /// </summary>
    IEnumerator CheckReady()
    {
        while (!SpeechEvalQuapi.IsAvaliable()) yield return null;
        EnterRecognize();
    }

    void EnterRecognize()
    {
        // The evaluation under way keeps its old text, and its result goes to the callbacks
        // registered by then.
        if (SpeechEvalQuapi.IsEvaluating())
        {
            if (Platform.IsDebug) Log.Error("识别流程中,重复的开启了识别流程!");
            return;
        }
        // StoryVoiceRecognizer starts its five-second limit here, so waiting for permission or the
        // host costs the child no time.
        _startAction.Tell();
        SpeechEvalQuapi.Start(_evalType, _content);
    }
}
