namespace VXTK.Tween;

// What scenes and scripts ask of a tween.
public abstract partial class VXTKTweenBase
{
    const int randomSlices = 10;

    public VXTKTweenBase Init(Vector3 start, Vector3 end, float time, float delay, bool autoPlay)
    {
        fromValue = start;
        toValue = end;
        startDelay = delay;
        duration = time;
        if (autoPlay) PlayWithDelay();
        else Init();
        return this;
    }

    /// <summary>Its object ends with it.</summary>
    public VXTKTweenBase InitAutoDestroySceneObject(Vector3 start, Vector3 end, float time, float delay, bool autoPlay)
    {
        tweenEndEvent.Listen(() =>
        {
            Object.Active = false;
            Object.Destroy();
        });
        return Init(start, end, time, delay, autoPlay);
    }

    /// <summary>The component goes at the end.</summary>
    public VXTKTweenBase InitAutoDestroyComponent(Vector3 start, Vector3 end, float time, float delay, bool autoPlay)
    {
        tweenEndEvent.Listen(() => Destroy());
        return Init(start, end, time, delay, autoPlay);
    }

    /// <summary>Only that is called at the end, nothing from the scene file.</summary>
    public VXTKTweenBase InitWithEndEvent(Vector3 start, Vector3 end, float time, float delay, Action endEvent, bool autoPlay)
    {
        tweenEndEvent = new();
        tweenEndEvent.Listen(endEvent);
        return Init(start, end, time, delay, autoPlay);
    }

    /// <summary>In place of what code had set before; the calls from the scene file stay.</summary>
    public void SetTweenEndEvent(Action? action)
    {
        tweenEndEvent.UnlistenAll();
        if (action is not null) tweenEndEvent.Listen(action);
    }

    /// <summary>At once, without its delay.</summary>
    public void Play() => Begin(isReverse: false, startDelay);
    public void PlayReverse() => Begin(isReverse: true, startDelay);
    public void PlayWithDelay() => Begin(isReverse: false, 0);
    public void PauseTweener() => isTweenerPlaying = false;
    public void ResumeTweener() => isTweenerPlaying = true;

    public void ResetTweener()
    {
        accumulatedTime = 0;
        diffValue = toValue - fromValue;
    }

    // The object changes in the next frame that it plays.
    public void SetToBeginning() => accumulatedTime = startDelay;
    public void SetToEndding() => accumulatedTime = startDelay + duration;

    /// <summary>Shows a moment, 0 to 1.</summary>
    public void SetToPercentagePoint(float percent)
    {
        accumulatedTime = startDelay + Math.Clamp(percent, 0, 1) * duration;
        CalculateCurrentValue();
        UpdateTweener();
    }

    public float GetCurrentPercentage() => duration > 0 ? Math.Clamp((accumulatedTime - startDelay) / duration, 0, 1) : 0;

    /// <summary>Goes on for so many frames, although it is paused.</summary>
    public void BurstTweenBasedOnFrames(int framesNum) => playingFramesNumber = framesNum;

    /// <summary>Goes on for so many seconds.</summary>
    public void BurstTweenBasedOnTime(float time)
    {
        burstTweenRoutine?.Stop();
        burstTweenRoutine = StartRoutine(Burst(time));
    }

    protected void Init()
    {
        ResetTweener();
        currentValue = fromValue + Origin;
        if (!generateRandomCurveBasedOnFromAndTo) return;
        GenerateRandomCurve(animationXCurve, randomSlices);
        GenerateRandomCurve(animationYCurve, randomSlices);
        GenerateRandomCurve(animationZCurve, randomSlices);
    }

    void Begin(bool isReverse, float time)
    {
        Init();
        isPlayingReverse = isReverse;
        isTweenerPlaying = true;
        accumulatedTime = time;
    }

    IEnumerator Burst(float time)
    {
        isTweenerPlaying = true;
        yield return Wait.Seconds(time);
        isTweenerPlaying = false;
        burstTweenRoutine = null;
    }
}
