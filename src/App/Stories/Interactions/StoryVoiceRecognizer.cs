using Lumetto.Product;
using Lumetto.Product.SpeechEvaluation;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Something to say aloud. Without speech recognition, the child has its turn all the same.</summary>
public class StoryVoiceRecognizer : LittleInteractivBase
{
    public enum EvalType { 英文单词 = 1, 中文单词, 英文句子, 中文句子 }

    const float TurnTime = 3;     // seconds for the child to speak when nobody listens
    const float ListenTime = 5;   // seconds after which nothing was heard
    const float WrongTime = 2;    // seconds for which it shows that something else was heard

    public EvalType ET = EvalType.中文句子;

    /// <summary>What is to be said.</summary>
    public string Content = "";

    /// <summary>From this score on it was right.</summary>
    public int TargetScore = 60;

    /// <summary>Says what to do.</summary>
    public AudioClip? TipVoice;

    /// <summary>Comforts.</summary>
    public AudioClip? RightVoice;
    public AudioClip? WrongSound;
    public SceneObject? Microphone;

    /// <summary>Asks for the microphone.</summary>
    public SceneObject? PermissionOpenTip;

    /// <summary>Leads from there to the settings.</summary>
    public SceneObject? SetButtonTrigger;

    /// <summary>Leads out of it.</summary>
    public SceneObject? CloseButtonTrigger;

    /// <summary>Shows by its colour whether the microphone is on.</summary>
    public Material? Material;
    public Texture? YellowTexture, RedTexture;

    Routine? _waitCoroutine;
    int _times;
    VoiceRecognizer? _listener;

    protected override void OnStarted() => Recognizer();

    /// <summary>The next task may be one to speak too, and begin before this one is destroyed.</summary>
    public override void Complete()
    {
        StopListening();
        base.Complete();
    }

    protected override void OnDestroyed() => StopListening();

    /// <summary>The listener outlives this.</summary>
    void StopListening()
    {
        if (_listener != null) _listener.Cancel();
        _listener = null;
    }

    void Recognizer()
    {
        if (BasicEntry.Ins.InternetReachability == 0)
        {
            NoUse();
            return;
        }
        Show(YellowTexture);
        VoiceRecognizer.Ins.Init(true, false, 3, "guest", true, 10000, 2000, true, false, 60000, 20000, 16000, 2, 1);
        if (!SpeechEval.IsInitialized)
        {
            NoUse();
            return;
        }
        _listener = VoiceRecognizer.Ins;
        _listener.OpenRecognize(Content, (int)ET - 1)
            .OnRequestPermission(RequestPermission).OnOpenPermissionSuccess(OpenPermissionSuccess).OnStart(StartRecognizer).OnComplete(Result);
    }

    /// <summary>Without speech recognition the story waits for a while.</summary>
    void NoUse()
    {
        if (Microphone != null) Microphone.Active = true;
        this.InvokeWaitForSeconds(Complete, TurnTime);
    }

    void RequestPermission()
    {
        if (PermissionOpenTip != null) PermissionOpenTip.Active = true;
        SetButtonTrigger?.OnDown(NativeQuapi.OpenSettings);
        CloseButtonTrigger?.OnDown(Complete);
    }

    void OpenPermissionSuccess()
    {
        if (Microphone != null) Microphone.Active = true;
        if (PermissionOpenTip != null) PermissionOpenTip.Active = false;
    }

    void StartRecognizer()
    {
        _waitCoroutine?.Stop();
        _waitCoroutine = this.InvokeWaitForSeconds(VoiceRecognizer.Ins.StopRecognize, ListenTime);
    }

    internal void Result(int score)
    {
        _waitCoroutine?.Stop();
        _times++;
        if (score >= TargetScore) Complete();
        else if (score > 0) StartRoutine(Correct());
        else if (_times == 1) PlayVoice(TipVoice, Recognizer);
        else Complete();
    }

    IEnumerator Correct()
    {
        Show(RedTexture);
        var wrong = WrongSound == null ? null : AudioManager.Ins.PlaySound(WrongSound);
        wrong?.IsLoop = true;
        yield return Wait.Seconds(WrongTime);
        wrong?.DisposeAudio();
        if (_times >= 3) PlayVoice(RightVoice, Complete);
        else PlayVoice(TipVoice, Recognizer);
    }

    void PlayVoice(AudioClip? voice, Action next) =>
        this.InvokeWaitForSeconds(next, voice == null ? 0 : AudioManager.Ins.PlayVoice(voice).Length);

    void Show(Texture? state)
    {
        if (state != null) Material?.SetTexture("_MainTex", state);
    }
}
