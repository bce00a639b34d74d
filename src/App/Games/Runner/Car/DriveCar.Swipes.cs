using Zorbly.Runner;

namespace Lumetto.Zorbly;

// What the finger wants: to the left, to the right, or faster.
public partial class DriveCar
{
    /// <summary>Screen units from where a swipe begins to where it counts.</summary>
    const float swipe = 150;

    /// <summary>Degrees by which a swipe to the side may slope.</summary>
    const float steepest = 30;

    /// <summary>Screen units that a resting finger may tremble.</summary>
    const float restWay = 8;

    /// <summary>Seconds after which a resting finger may begin another swipe.</summary>
    const float restTime = 0.25f;

    /// <summary>Swipes are ignored on the road.</summary>
    [NotAuthored] public bool stopControl;

    /// <summary>Swipes are ignored everywhere.</summary>
    [NotAuthored] public bool stopAllControl;

    /// <summary>A swipe may still come in this touch.</summary>
    [NotAuthored] public bool move = true;

    /// <summary>A speed-up has come in this touch.</summary>
    [NotAuthored] public bool isInMove;
    [NotAuthored] public Vector2 downPos, pos;

    /// <summary>Sparkles under the finger.</summary>
    public RectTransform finger = null!;
    public Canvas canvas = null!;
    Transform fingerEffect = null!;
    RectTransform canvasRectTransform = null!;
    Vector2 restPos;
    float rested;

    /// <summary>The finger whose swipe is read; null until one steers.</summary>
    int? leader;

    /// <summary>Fingers steer now. Otherwise a touch is just a touch.</summary>
    internal bool TakesSwipes => !stopAllControl && (useAutoMove && !stopControl || nav.Enabled);

    /// <summary>A touch there is meant for the screen, not for the land behind it.</summary>
    internal static bool IsOnButton(Vector2 place) => Pointers.Cast(place).Object is { Transform: RectTransform };

    /// <summary>Answers a touch that doesn't steer: it honks and hops.</summary>
    internal void Greet()
    {
        RunnerSound.Play(RoadSounds.Honk, once: true);
        leftTween.Restart("hop");
        fenfenAnim.PlayOnce("加速"); // both wings up
    }

    /// <summary>Only the first finger counts.</summary>
    void ReadFinger()
    {
        if (!TakesSwipes || Input.Touches is not [var touch, ..])
        {
            leader = null;
            return;
        }
        if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled) Lift(touch.Position);
        else if (touch.Finger != leader)
        {
            leader = touch.Finger;
            BeginSwipe(touch.Position);
            CommonUtility.PlayTransformAllParticle(fingerEffect);
        }
        else if (Rests(touch.Position)) BeginSwipe(touch.Position);
        else
        {
            PlaceMarker(touch.Position);
            if (move) ReadSwipe(downPos - touch.Position);
        }
    }

    void Lift(Vector2 position)
    {
        CommonUtility.StopTransformAllParticle(fingerEffect);
        if (move && !IsOnButton(position)) Greet();
        isInMove = false;
        move = true;
        leader = null;
    }

    /// <param name="way">From the finger back to where it came from.</param>
    void ReadSwipe(Vector2 way)
    {
        float slope = float.RadiansToDegrees(MathF.Atan2(MathF.Abs(way.Y), MathF.Abs(way.X)));
        if (MathF.Abs(way.X) > swipe && slope < steepest)
        {
            move = false;
            if (way.X > 0) GoLeft();
            else GoRight();
        }
        if (way.Y < -swipe && canSpeedUp)
        {
            move = false;
            SpeedUp();
        }
    }

    void BeginSwipe(Vector2 position)
    {
        PlaceMarker(position);
        downPos = position;
        restPos = position;
        rested = 0;
        move = true;
    }

    /// <summary>Mice stand still between two frames, and small fingers tremble: neither ends a swipe.</summary>
    bool Rests(Vector2 position)
    {
        rested += Time.RealDelta;
        if (Vector2.Distance(position, restPos) > restWay) (restPos, rested) = (position, 0);
        return rested >= restTime;
    }

    void PlaceMarker(Vector2 position)
    {
        pos = canvasRectTransform.FromScreen(position, canvas.Viewer);
        finger.AnchoredPosition = pos;
    }
}
