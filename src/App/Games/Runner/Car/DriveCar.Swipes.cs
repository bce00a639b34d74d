using Zorbly.Runner;

namespace Lumetto.Zorbly;

// What the finger wants: to the left, to the right, or faster.
public partial class DriveCar
{
    const float swipe = 150, steepest = 30; // screen units, degrees

    /// <summary>A tip is content with less.</summary>
    const float shortSwipe = 60;

    /// <summary>A tap beside the car steers too: it comes no further and takes no longer.</summary>
    const float tapWay = 40, tapTime = 0.4f, carWidth = 110;

    /// <summary>A finger that comes no further than this in so many seconds rests, and may begin another swipe.</summary>
    const float restWay = 8, restTime = 0.25f;

    /// <summary>Swipes are ignored on the road, or everywhere.</summary>
    [NotAuthored] public bool stopControl, stopAllControl;

    /// <summary>A swipe may still come in this touch; a speed-up has come.</summary>
    [NotAuthored] public bool move = true, isInMove;
    [NotAuthored] public Vector2 downPos, pos;

    /// <summary>Sparkles under the finger.</summary>
    public RectTransform finger = null!;
    public Canvas canvas = null!;
    Transform fingerEffect = null!;
    RectTransform canvasRectTransform = null!;
    Vector2 restPos, touchPos;
    float rested, touched;

    /// <summary>This touch has done something already.</summary>
    bool hasActed;

    /// <summary>Touches that didn't do what the open tip asks for. After so many it helps itself along.</summary>
    int failures;
    const int patience = 2;

    /// <summary>The finger that came last steers; others may rest on the picture.</summary>
    int? leader;

    /// <summary>Fingers steer now. Otherwise a touch is just a touch.</summary>
    internal bool TakesSwipes => !stopAllControl && (useAutoMove && !stopControl || nav.Enabled);

    /// <summary>A touch there is meant for the screen, not for the land behind it.</summary>
    internal static bool IsOnButton(Vector2 place) => Pointers.Cast(place).Object is { Transform: RectTransform };

    void ReadFinger()
    {
        if (!TakesSwipes)
        {
            leader = null;
            return;
        }
        ReadKeys();
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began && !IsOnButton(touch.Position)) leader = touch.Finger;
            if (touch.Finger == leader) Follow(touch);
        }
    }

    void Follow(Touch touch)
    {
        touched += Time.RealDelta;
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                touchPos = touch.Position;
                touched = 0;
                hasActed = false;
                BeginSwipe(touch.Position);
                CommonUtility.PlayTransformAllParticle(fingerEffect);
                break;
            case TouchPhase.Ended or TouchPhase.Canceled:
                CommonUtility.StopTransformAllParticle(fingerEffect);
                if (!hasActed && touched < tapTime && Vector2.Distance(touch.Position, touchPos) < tapWay) Tap(touch.Position.X);
                if (TipManager.Instance.isOpenTip && ++failures >= patience) Tap(touch.Position.X);
                isInMove = false;
                move = true;
                leader = null;
                break;
            default:
                PlaceMarker(touch.Position);
                if (Rests(touch.Position))
                {
                    // Small children press and hold: that means the same as a tap.
                    // That goes for a finger too that lay there before a tip came, when the child has seen what the tip shows.
                    if (!hasActed && Vector2.Distance(touch.Position, touchPos) < tapWay || TipManager.Instance.WasSeen) Tap(touch.Position.X);
                    BeginSwipe(touch.Position);
                }
                else if (move) ReadSwipe(downPos - touch.Position);
                break;
        }
    }

    /// <summary>Keys do what swipes do; each press counts as a touch.</summary>
    void ReadKeys()
    {
        if (Input.WentDown(Key.Left)) GoLeft();
        if (Input.WentDown(Key.Right)) GoRight();
        if (!Input.WentDown(Key.Up) || !canSpeedUp) return;
        isInMove = false;
        Boost();
        isInMove = false;
    }

    /// <summary>Small children tap before they swipe: that does what a tip asks for, or steers towards the finger.</summary>
    void Tap(float x)
    {
        hasActed = true;
        if (TipManager.Instance.Asked is { } asked)
        {
            Obey(asked);
            return;
        }
        if (Camera.Main is not { } view) return;
        float way = x - view.WorldToScreen(Transform.Position).X;
        if (way < -carWidth && _currentPath != Path.左边) GoLeft();
        else if (way > carWidth && _currentPath != Path.右边) GoRight();
        else Greet();
    }

    /// <summary>Does what the open tip asks for.</summary>
    internal void Obey(TipType asked)
    {
        if (asked == TipType.右提示) GoRight();
        else if (asked == TipType.左提示) GoLeft();
        else SpeedUp();
        failures = 0;
        TipManager.Instance.GiveIn();
    }

    /// <summary>A touch that can't steer is answered too: it honks and hops.</summary>
    internal void Greet()
    {
        RunnerSound.Play(RoadSounds.Honk, once: true);
        leftTween.Restart("hop");
        fenfenAnim.PlayOnce("加速"); // both wings up
    }

    /// <summary>Speeds up by hand, which takes some power.</summary>
    void Boost()
    {
        if (!isInMove && !isSpeedUp && !TipManager.Instance.isOpenTip) PowerManager.Instance.UseForSpeed();
        SpeedUp();
    }

    /// <param name="way">From the finger back to where it came from.</param>
    void ReadSwipe(Vector2 way)
    {
        float swipe = TipManager.Instance.isOpenTip ? shortSwipe : DriveCar.swipe;
        float slope = float.RadiansToDegrees(MathF.Atan2(MathF.Abs(way.Y), MathF.Abs(way.X)));
        if (MathF.Abs(way.X) > swipe && slope < steepest)
        {
            move = false;
            hasActed = true;
            if (way.X > 0) GoLeft();
            else GoRight();
        }
        if (way.Y < -swipe && canSpeedUp)
        {
            move = false;
            hasActed = true;
            Boost();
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

    /// <summary>A place of the screen as the canvas counts it, from its middle.</summary>
    internal Vector2 OnCanvas(Vector2 position) => canvasRectTransform.FromScreen(position, canvas.Viewer);

    void PlaceMarker(Vector2 position)
    {
        pos = OnCanvas(position);
        finger.AnchoredPosition = pos;
    }
}
