using Lumetto.zorblyV2;

// How things answer a finger, and how they ask for one.
public partial class CommonUtility
{
    const string clickSound = "Audios/Sound/sfxQVOX00001";
    const float pressTime = 0.2f;

    public static void TweenTouchObjScale(Transform touchTransform, float scaleValue, float time, Action? action)
    {
        Tweens.Of(touchTransform).Complete(silently: true);
        touchTransform.ScaleTo(touchTransform.LocalScale * scaleValue, time).Yoyo(2).OnEnd(action);
    }

    /// <param name="scaleValue">How much it swells.</param>
    /// <param name="time">Seconds each way.</param>
    /// <param name="action">Called when it is back.</param>
    /// <param name="isPlayAudio">With a sound.</param>
    /// <param name="audioPlayAction">Makes the sound, instead of the usual click.</param>
    /// <param name="isNeedCloseRay">It takes no touches meanwhile.</param>
    /// <param name="isUnTimeScale">In real time.</param>
    public static void TweenTouchUIScale(Transform touchTransform, float scaleValue, float time, Action? action = null,
        bool isPlayAudio = false, Action? audioPlayAction = null, bool isNeedCloseRay = false, bool isUnTimeScale = false)
    {
        if (isPlayAudio) Click(touchTransform.Object, audioPlayAction);
        Swell(touchTransform, scaleValue, time, action, isNeedCloseRay, isUnTimeScale);
    }

    /// <summary>Plays the clip of the object's own source; only one without a clip gets the one of that name.</summary>
    public static void PlayUIClickAudio(SceneObject obj, string audioName)
    {
        var source = obj.GetOrAdd<AudioSource>();
        if (source.Clip == null) source.Clip = Resources.Load<AudioClip>(audioName);
        if (source.Clip == null)
        {
            DebugHelper.LogError("找不到音效: " + audioName);
            return;
        }
        source.PlayOnStart = source.Loop = false;
        source.Play();
    }

    /// <summary>Gives a button its usual click ahead, so that the first press doesn't have to wait for it.</summary>
    public static void PrepareClick(SceneObject obj)
    {
        var source = obj.GetOrAdd<AudioSource>();
        source.PlayOnStart = false;
        source.Clip = Resources.Load<AudioClip>(clickSound);
    }

    /// <summary>Makes a button do this and nothing else, also not what its author gave it.</summary>
    /// <param name="btn">The button. It takes no press while it answers one.</param>
    /// <param name="action">Called when the button has swollen and is back.</param>
    /// <param name="clickAction">Called at once.</param>
    /// <param name="scale">How much it swells.</param>
    /// <param name="isPlayAudio">With a sound.</param>
    /// <param name="audioPlayAction">Makes the sound, instead of the usual click.</param>
    public static void AddUIButtonListener(Button? btn, Action? action, Action? clickAction = null, float scale = 1.1f,
        bool isPlayAudio = true, Action? audioPlayAction = null)
    {
        if (btn == null)
        {
            DebugHelper.LogError("---添加按钮点击事件---按钮为null");
            return;
        }
        DebugHelper.LogError("---移除并添加按钮点击事件----------监听" + btn.Name);
        btn.Clicked = new();
        btn.Clicked.Listen(() =>
        {
            DebugHelper.LogError("---按钮点击事件----------监听" + btn.Name);
            if (clickAction is not null)
            {
                DebugHelper.LogError("点击回调");
                clickAction.Tell();
            }
            if (isPlayAudio && btn != null) Click(btn.Object, audioPlayAction);
            if (btn == null) return; // its own callbacks may have destroyed it
            btn.Enabled = false;
            // Killing the button's motion must not leave it disabled.
            Swell(btn.Transform, scale, pressTime, Answer, isNeedCloseRay: false, isUnTimeScale: true).OnCut(() => btn.Enabled = true);
        });

        void Answer()
        {
            btn.Enabled = true;
            DebugHelper.LogError(btn.Name);
            action?.Invoke();
        }
    }

    /// <summary>Breathes to draw attention. If it does so already, it begins anew.</summary>
    /// <param name="scaleValue">How much it swells.</param>
    /// <param name="time">Seconds each way.</param>
    /// <param name="isLoop">For ever, without a call at the end.</param>
    /// <param name="loopCount">Ways, there and back counted apart.</param>
    /// <param name="backAction">Called at the end.</param>
    public static void LoopScaleTweenBigToLittle(Transform tran, float scaleValue, float time, bool isLoop, int loopCount, Action? backAction = null)
    {
        var breath = new Repeated(nameof(LoopScaleTweenBigToLittle), tran);
        Tweens.WithId(breath).Rewind();
        Tweens.WithId(breath).Kill();
        tran.ScaleTo(tran.LocalScale * scaleValue, time).WithId(breath).Yoyo(loopCount).Ease(Ease.Linear).OnEnd(() =>
        {
            if (isLoop) LoopScaleTweenBigToLittle(tran, scaleValue, time, true, loopCount);
            else backAction?.Invoke();
        });
    }

    /// <summary>Ends the breathing at the size at which it began.</summary>
    public static void StopLoopScaleTween(Transform tran)
    {
        Tweens.Of(tran).Rewind();
        Tweens.Of(tran).Kill();
        if (tran.Get<Button>() is { } button) button.Enabled = true;
    }

    static void Click(SceneObject obj, Action? ownSound)
    {
        if (ownSound is null) PlayUIClickAudio(obj, clickSound);
        else ownSound.Tell();
    }

    static Tween Swell(Transform touched, float scale, float time, Action? action, bool isNeedCloseRay, bool isUnTimeScale)
    {
        var image = touched.Get<Image>();
        if (isNeedCloseRay) image?.TakesPointers = false;
        Tweens.Of(touched).Kill();
        var size = touched.LocalScale;
        var tween = touched.ScaleTo(size * scale, time).Yoyo(2).OnCut(GoBack).OnEnd(Open).OnEnd(action);
        return isUnTimeScale ? tween.InRealTime() : tween;

        void Open() => image?.TakesPointers = true;

        // The next press starts from the true size, however often a child presses.
        void GoBack()
        {
            if (touched != null) touched.LocalScale = size;
            Open();
        }
    }
}
