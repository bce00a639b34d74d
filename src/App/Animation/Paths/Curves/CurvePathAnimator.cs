/*
 * Carries animateObject along a path by percent, which time moves towards one end. Play, Pause and
 * Stop switch isPlaying, while the object itself is moved from OnFrame: it calls Place for the
 * present share, moves the share on and lets animateMode decide what happens at the end. The
 * direction follows from animateMode and pingPongDirection, and both ends of the way follow from
 * the direction.
 */
namespace Lumetto.PathCreator;

public delegate void AnimationStartedEventHandler();
public delegate void AnimationPausedEventHandler();
public delegate void AnimationStoppedEventHandler();
public delegate void AnimationFinishedEventHandler();
public delegate void AnimationLoopedEventHandler();
public delegate void AnimationPingPongEventHandler();

/// <summary>Moves something along a <see cref="CurvePath"/>.</summary>
public class CurvePathAnimator : Component
{
    /// <summary>
    /// The modes once and reverse finish at the far end, the loops jump back to their beginning,
    /// and pingPong turns round.
    /// </summary>
    public enum AnimateMode { once, loop, reverse, reverseLoop, pingPong }
    public enum OrientationMode { lookAt, lerp, slerp, lookForward, none }

    /// <summary>So far ahead it looks, as a share of the way.</summary>
    const float ahead = 0.01f;

    [Authored] CurvePath? _pathObject;
    public Transform? animateObject;

    /// <summary>For editors.</summary>
    public bool animateSceneObjectInEditor;

    /// <summary>How much of the way is done, 0 to 1.</summary>
    public float percent;

    /// <summary>Ways a second.</summary>
    public float animationSpeed = 1;
    public bool playOnAwake;
    public AnimateMode animateMode;
    public OrientationMode orientationMode = OrientationMode.none;
    public Transform? lookAtTarget;

    /// <summary>How it is turned at the ends of the way, if it is turned from one to the other.</summary>
    public Quaternion start = Quaternion.Identity, end = Quaternion.Identity;

    /// <summary>
    /// 1 or -1, and of use in pingPong alone. Stop keeps it, so a way back that is stopped begins
    /// again from 1.
    /// </summary>
    int pingPongDirection = 1;

    public event AnimationStartedEventHandler? AnimationStartedEvent;
    public event AnimationPausedEventHandler? AnimationPausedEvent;
    public event AnimationStoppedEventHandler? AnimationStoppedEvent;
    public event AnimationFinishedEventHandler? AnimationFinishedEvent;
    public event AnimationLoopedEventHandler? AnimationLoopedEvent;
    public event AnimationPingPongEventHandler? AnimationPingPongEvent;

    public bool isPlaying { get; private set; }

    /// <summary>That of its own object unless another is set.</summary>
    public CurvePath? pathObject => _pathObject != null ? _pathObject : _pathObject = Get<CurvePath>();

    bool isReversed => animateMode is AnimateMode.reverse or AnimateMode.reverseLoop || animateMode == AnimateMode.pingPong && pingPongDirection < 0;
    float Beginning => isReversed ? 1 : 0;

    /// <summary>Goes on, or begins anew after a whole way.</summary>
    public void Play()
    {
        if (isPlaying) return;
        isPlaying = true;
        if (animateMode == AnimateMode.once && percent == 1) percent = 0;
        // Going on from the middle raises nothing. Comparing floats exactly works here, as Clamp
        // and the resets give exactly 0 or 1.
        if (percent == Beginning) AnimationStartedEvent?.Invoke();
    }

    public void Pause()
    {
        if (!isPlaying) return;
        isPlaying = false;
        AnimationPausedEvent?.Invoke();
    }

    /// <summary>The next time it begins at the beginning.</summary>
    public void Stop()
    {
        if (!isPlaying) return;
        isPlaying = false;
        // Only the share goes back; the object stays where it is until the next frame that plays.
        percent = Beginning;
        AnimationStoppedEvent?.Invoke();
    }

    /// <summary>Turns back from where it is.</summary>
    public void Reverse()
    {
        // The share is kept and so is the kind of ending: once at 0.3 becomes reverse and finishes
        // at 0.
        if (animateMode == AnimateMode.pingPong) pingPongDirection = -pingPongDirection;
        else animateMode = animateMode switch
        {
            AnimateMode.once => AnimateMode.reverse,
            AnimateMode.reverse => AnimateMode.once,
            AnimateMode.loop => AnimateMode.reverseLoop,
            _ => AnimateMode.loop,
        };
    }

    protected override void OnCreated()
    {
        if (playOnAwake) isPlaying = true;
    }

    protected override void OnFrame()
    {
        if (!isPlaying) return;
        // Placed before the share moves on, so that the first frame shows the beginning. That is
        // why a finished way needs Place once more below.
        Place();
        float end = 1 - Beginning;
        // From 0.98, a step of 0.05 is cut to 1, which equals the end; the rest of the step is
        // dropped.
        percent = Math.Clamp(percent + Time.Delta * animationSpeed * (isReversed ? -1 : 1), 0, 1);
        if (percent != end) return;
        switch (animateMode)
        {
            case AnimateMode.once or AnimateMode.reverse:
                Place();
                // Cleared before the event, or a Play from a listener would return at once.
                isPlaying = false;
                AnimationFinishedEvent?.Invoke();
                break;
            case AnimateMode.pingPong:
                Listeners.TellEach(AnimationPingPongEvent, 0, static (listener, _) => listener());
                // Arriving at 1 gives -1. If a listener stopped it there, percent is 0 again and
                // the direction stays 1.
                pingPongDirection = percent == 1 ? -1 : 1; // it may have been stopped
                break;
            default:
                Listeners.TellEach(AnimationLoopedEvent, 0, static (listener, _) => listener());
                // Read after the listeners: a Reverse from one of them makes loop a reverseLoop,
                // whose beginning is 1, so it turns back on the spot.
                percent = Beginning; // it may have been turned round
                break;
        }
    }

    void Place()
    {
        if (animateObject == null || pathObject is not { } path) return;
        animateObject.Position = path.GetPosition(percent);
        switch (orientationMode)
        {
            case OrientationMode.lookAt when lookAtTarget != null:
                animateObject.LookAt(lookAtTarget.Position);
                break;
            case OrientationMode.lerp:
                animateObject.Rotation = Quaternion.Lerp(start, end, percent);
                break;
            case OrientationMode.slerp:
                animateObject.Rotation = Quaternion.Slerp(start, end, percent);
                break;
            // At 0.995 the point ahead would be 1.005, for which GetPosition gives the world's
            // origin; the last turn is kept instead.
            case OrientationMode.lookForward when percent + (isReversed ? -ahead : ahead) is >= 0 and <= 1 and var next:
                animateObject.LookAt(path.GetPosition(next));
                break;
        }
    }
}
