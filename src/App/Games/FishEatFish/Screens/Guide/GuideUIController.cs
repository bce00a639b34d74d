namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// Teaches by doing: a small fish is led before the child's fish to be caught, later a big one to flee from, and once the
/// crown is explained. A round window in a dark veil, a bubble, a voice and at last a hand show what to do.
/// </summary>
public sealed partial class GuideUIController : Component
{
    const float open = 6.4f;            // how far the window is open
    const float smallFishOpen = 8.6f;   // in the lesson of the small fish
    const float bigFishOpen = 8.8f;     // in that of the big fish
    const float crownOpen = 3.4f;       // in that of the crown

    const float windowRadius = 25;   // the clear part of a window of size 1, in canvas units
    const float fishRadius = 60;     // the room that a fish takes, in canvas units

    public RectTransform canvasRect = null!;

    /// <summary>The window in the veil.</summary>
    public RectTransform circleRect = null!, guideBubble = null!, finger = null!, selectFishFingerPoint = null!;
    public float fingerZ = -270;

    /// <summary>How far from the small fish a touch still means it.</summary>
    public float maxGuideHitRadius = 0.9f;

    /// <summary>Seconds in which the bone of a fish that was eaten in a lesson flies to the score.</summary>
    public float guideSmallFishBoneDuration = 0.8f;

    /// <summary>How far beyond the small fish the hand points.</summary>
    public float smallFishGuideDistance = 0.1f;

    /// <summary>How far away from the big fish it points.</summary>
    public float bigFishGuideDistance = 1.1f;

    /// <summary>So far from the big fish, the child has got away.</summary>
    public float guideEscapeDistance = 0.8f;

    /// <summary>A touch means fleeing if it is at most so far from straight away, in degrees.</summary>
    public float bigFishGuideAngle = 45;

    /// <summary>It has to be at least so far from the child's fish.</summary>
    public float bigfishGuideMinDistance = 0.3f;

    /// <summary>And at most so far.</summary>
    public float bigFishGuideMaxDistance = 6;

    [NotAuthored] public bool isInBigFishGuide;

    /// <summary>When the fish of the lesson came; -1 when the hand needn't show any more what to do.</summary>
    [NotAuthored] public float startPlaySmallFishVoiceTime = -1, bigFishArriveTime = -1;

    /// <summary>Where the hand points.</summary>
    [NotAuthored] public Vector3 fingerPoint;
    [NotAuthored] public bool isEatSmallFish;

    Vector3 hitPoint;
    Sequence? fingerSequence;

    /// <summary>The small fish was explained.</summary>
    public bool finishSmallVoice { get; private set; }

    /// <summary>Where the fish of the lesson waits; zero when there is none.</summary>
    public Vector3 finishGuideHitPoint => hitPoint;

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static PlayerFish Child => Game.playerFish!;

    public void Init()
    {
        guideBubble.Object.Active = false;
        hitPoint = default;
        isInBigFishGuide = finishSmallVoice = isEatSmallFish = false;
        startPlaySmallFishVoiceTime = bigFishArriveTime = -1;
        HideGuideFinger();
    }

    public void HidePlayGuide()
    {
        Init();
        Object.Active = false;
    }

    /// <summary>Whether the finger does what the lesson asks for.</summary>
    public bool IsFinishHitGuide()
    {
        if (hitPoint == default) return false;
        var touch = FishTools.FixedScreenPos(new(Input.MousePosition, 0));
        var point = FishTools.ScreenToSea(new(touch.X, touch.Y));
        if (!isInBigFishGuide) return Vector3.Distance(point, hitPoint) <= maxGuideHitRadius;
        Vector3 way = point - Child.Transform.Position, away = Child.Transform.Position - hitPoint;
        float length = way.Length();
        return length >= bigfishGuideMinDistance && length <= bigFishGuideMaxDistance
            && Vector3.Dot(way, away) >= length * away.Length() * MathF.Cos(float.DegreesToRadians(bigFishGuideAngle));
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null) return;
        bool isDue = bigFishArriveTime >= 0 && Time.Now - bigFishArriveTime > 3 || startPlaySmallFishVoiceTime >= 0 && Time.Now - startPlaySmallFishVoiceTime > 6;
        if (!isDue) return;
        bigFishArriveTime = startPlaySmallFishVoiceTime = -1;
        ShowGuideFinger();
    }

    // ---- the means ----

    /// <summary>A hand that goes from the child's fish to where it should go, again and again.</summary>
    public void ShowGuideFinger()
    {
        HideGuideFinger();
        var from = OnCanvas(Child.Transform.Position, fingerZ);
        var to = OnCanvas(fingerPoint, fingerZ - 10);
        fingerSequence = new Sequence()
            .Then(() =>
            {
                finger.AnchoredPosition3 = from;
                finger.Object.Active = true;
            })
            .Then(finger.AnchorTo(to, 1).Ease(Ease.InOutSine)).Then(() => finger.Object.Active = false).Wait(1).Repeat();
    }

    /// <summary>Shows who doesn't know what to do how a small fish is caught.</summary>
    public void PointTo(Vector3 prey)
    {
        fingerPoint = prey;
        ShowGuideFinger();
    }

    public void HideGuideFinger()
    {
        fingerSequence?.Kill();
        fingerSequence = null;
        finger.LocalScale = Vector3.One;
        finger.Object.Active = false;
    }

    /// <summary>Opens the window over a point of the sea, or where a thing of the canvas is.</summary>
    public void ShowGuideCircle(Vector3 worldPoint, bool needChange)
    {
        Object.Active = true;
        if (needChange) circleRect.AnchoredPosition3 = OnCanvas(worldPoint, 0);
        else circleRect.Position = worldPoint;
    }

    public void ShowGuideCircle(RectTransform target)
    {
        Object.Active = true;
        circleRect.AnchoredPosition = target.AnchoredPosition;
    }

    public void ShowGuideCircle(Transform target) => ShowGuideCircle(target.Position, needChange: false);

    public void HideGuideCircle()
    {
        Object.Active = false;
        circleRect.LocalScale = new(open);
    }

    /// <summary>A hand that taps somewhere on the screen.</summary>
    internal void TapAt(Vector3 place)
    {
        selectFishFingerPoint.Position = place;
        ShowSelectFishGuide(hasFish: true);
    }

    public void ShowSelectFishGuide(bool hasFish)
    {
        HideGuideFinger();
        finger.AnchoredPosition = selectFishFingerPoint.AnchoredPosition;
        finger.Object.Active = true;
        fingerSequence = new Sequence().Then(finger.ScaleTo(0.8f, 0.25f)).Then(finger.ScaleTo(1, 0.25f)).Wait(0.7f).Repeat();
    }

    public void HideSelectFishGuideGuide() => HideGuideFinger();

    Vector3 OnCanvas(Vector3 worldPoint, float z) => FishTools.WorldToUIPoint(canvasRect, worldPoint, z);

    /// <summary>How far the window opens to show two fish whole, however far apart they are.</summary>
    float WideEnoughFor(Vector3 one, Vector3 other, float least) =>
        MathF.Max(least, (Vector3.Distance(OnCanvas(one, 0), OnCanvas(other, 0)) / 2 + fishRadius) / windowRadius);

    /// <summary>The window opens with a swing.</summary>
    void OpenCircle(Vector3 worldPoint, float size, bool needChange = true)
    {
        ShowGuideCircle(worldPoint, needChange);
        Tweens.Of(circleRect).Kill();
        circleRect.LocalScale = new(size * 2.4f);
        circleRect.ScaleTo(size, 0.5f).Ease(Ease.OutBack);
    }
}
