namespace VXTK.Tween;

/// <summary>
/// Takes one property of an object from one value to another along curves that its author drew, one for each of x, y
/// and z. Scenes hold it as a component; code uses the engine's tweens.
/// </summary>
public abstract partial class VXTKTweenBase : Component
{
    public enum TweenerStyle { Once, Loop, PingPong }

    /// <summary>Its own transform unless another is set.</summary>
    public Transform? targetTransform;
    public bool autoPlay;

    /// <summary>Begins from what the object has at its start.</summary>
    public bool useCurrentValueAsStartingValue;

    /// <summary>Both values are added to what the object has at its start.</summary>
    public bool useRelativeValueBasedOnStartingValue;

    /// <summary>Draws other curves each time it begins.</summary>
    public bool generateRandomCurveBasedOnFromAndTo;
    public Vector3 fromValue, toValue;
    public AnimationCurve animationXCurve = Ramp(), animationYCurve = Ramp(), animationZCurve = Ramp();
    public TweenerStyle style;

    /// <summary>In seconds.</summary>
    public float startDelay, duration = 1;

    /// <summary>For scene files: these tweens always run in game time.</summary>
    public bool ignoreTimeScale = true;

    /// <summary>Raised at the end of a single run.</summary>
    public AuthoredEvent tweenEndEvent = new();

    protected Vector3 startingValue, currentValue, diffValue;

    /// <summary>Seconds since it began, its delay included.</summary>
    protected float accumulatedTime;
    protected bool isPlayingReverse, isCurrentAnimationBackwards, isTweenerPlaying;
    protected Routine? burstTweenRoutine;
    protected int playingFramesNumber;

    /// <summary>Bursts of frames also move it while it is paused.</summary>
    private protected virtual bool TakesFrameBursts => false;

    Vector3 Origin => useRelativeValueBasedOnStartingValue ? startingValue : default;

    // ---- for each property ----

    /// <summary>Reads what the object has at its start.</summary>
    protected abstract void PreStart();

    /// <summary>Gives the object its value, once the delay is over.</summary>
    public virtual void UpdateTweener() { }
    protected virtual void PostCurrentValueCalculation() { }

    private protected void BeginFrom(Vector3 value)
    {
        startingValue = value;
        if (useCurrentValueAsStartingValue) fromValue = value - Origin;
    }

    protected bool HasBegun => accumulatedTime > startDelay;

    // ---- its life ----

    protected static AnimationCurve Ramp() => new(new CurveKey(0, 0, 0, 1), new CurveKey(1, 1, 1, 0));

    protected override void OnCreated()
    {
        if (targetTransform == null) targetTransform = Transform;
    }

    protected override void OnStarted()
    {
        PreStart();
        Init();
        if (autoPlay) isTweenerPlaying = true;
    }

    protected override void OnFrame()
    {
        if (!isTweenerPlaying)
        {
            if (!TakesFrameBursts || playingFramesNumber < 1) return;
            playingFramesNumber--;
        }
        accumulatedTime += Time.Delta;
        CalculateCurrentValue();
        UpdateTweener();
    }

    protected virtual void CalculateCurrentValue()
    {
        if (accumulatedTime < startDelay) return;
        if (accumulatedTime > startDelay + duration) EndRound();
        currentValue = new(
            GetValueBasedOnAnimationCurve(animationXCurve, diffValue.X, fromValue.X + Origin.X),
            GetValueBasedOnAnimationCurve(animationYCurve, diffValue.Y, fromValue.Y + Origin.Y),
            GetValueBasedOnAnimationCurve(animationZCurve, diffValue.Z, fromValue.Z + Origin.Z));
        PostCurrentValueCalculation();
    }

    protected virtual float GetValueBasedOnAnimationCurve(AnimationCurve curve, float diffValue, float fromValue)
    {
        float share = duration > 0 ? (accumulatedTime - startDelay) / duration : 1;
        return curve.At(isCurrentAnimationBackwards != isPlayingReverse ? 1 - share : share) * diffValue + fromValue;
    }

    protected void GenerateRandomCurve(AnimationCurve curve, float slices)
    {
        curve.Keys = [];
        for (int i = 0; i <= slices; i++) curve.Add(i / slices, Chance.Value);
    }

    void EndRound()
    {
        accumulatedTime -= duration;
        if (style == TweenerStyle.PingPong) isCurrentAnimationBackwards = !isCurrentAnimationBackwards;
        if (style != TweenerStyle.Once) return;
        accumulatedTime = startDelay + duration;
        isTweenerPlaying = false;
        tweenEndEvent.Raise();
    }
}
