namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// Shows the whole reef while a fish is chosen, then follows the child's fish when that leaves the middle of the picture,
/// and never shows what is beyond the map. With each level of the fish it sees more.
/// </summary>
public sealed class CameraController : Component
{
    /// <summary>What it follows: the child's fish, unless the scene says otherwise.</summary>
    public Transform? target;

    public UIToWorldPoint uIToWorldPoint = null!;

    /// <summary>About the seconds that it lags behind.</summary>
    public float smoothTime = 0.3f;

    /// <summary>How near the child's fish may come to the edges of the screen, in canvas units.</summary>
    public float horizontalAreaLength = 90, verticalAreaLengthUp = 90, verticalAreaLengthDown = 140;

    /// <summary>The corners of the map, and of the smaller one in the first lessons.</summary>
    public Transform mapLeftDownPoint = null!, mapRightUpPoint = null!, mapLeftDownPointGuide = null!, mapRightUpPointGuide = null!;
    public Transform startPoint = null!, overviewPoint = null!;

    /// <summary>Half the height of what is seen: during the choice, and by the level of the child's fish.</summary>
    public float overviewSize = 2.6f;
    public float[] sizes = [];

    /// <summary>How far from the edges of the map the child's fish stops, in canvas units.</summary>
    public float boundaryAreaDownLength, boundaryAreaUpLength, boundaryAreaHorizontalLength;

    Camera view = null!;
    float xVelocity, yVelocity;
    Vector2 offset; // how far it should move

    /// <summary>The corners of where the child's fish may go.</summary>
    public Vector3 boundaryLeftDownPoint { get; private set; }
    public Vector3 boundaryRightUpPoint { get; private set; }

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static PlayerFish? Child => Game.playerFish;
    static bool HasSmallMap => Game.isNeedGuide && !UIController.Instance!.guideUI.isInBigFishGuide;

    Vector3 leftDownPoint => (HasSmallMap ? mapLeftDownPointGuide : mapLeftDownPoint).Position;
    Vector3 rightUpPoint => (HasSmallMap ? mapRightUpPointGuide : mapRightUpPoint).Position;

    public void ToOverViewPoint()
    {
        StopMoving();
        Transform.Position = overviewPoint.Position;
        view.OrthographicSize = overviewSize;
    }

    /// <summary>A round begins.</summary>
    /// <param name="fromSelectFish">It flies in from the view of the whole reef.</param>
    public void Init(bool fromSelectFish)
    {
        StopMoving();
        Transform.Position = startPoint.Position;
        view.OrthographicSize = sizes[0];
        CalculateBoundaryPoints();
        if (!fromSelectFish) return;
        ToOverViewPoint();
        Transform.MoveTo(startPoint.Position, 0.7f);
        view.SizeTo(sizes[0], 0.7f);
    }

    /// <summary>The child's fish has grown.</summary>
    public void ChangeCamreaSize()
    {
        int level = Child!.level;
        float before = view.OrthographicSize;
        view.OrthographicSize = SizeAt(level);
        CalculateBoundaryPoints(); // for what will be seen
        view.OrthographicSize = before;
        view.SizeTo(SizeAt(level), 0.7f);
    }

    public void CalculateBoundaryPoints()
    {
        float side = Length(boundaryAreaHorizontalLength, true);
        boundaryLeftDownPoint = leftDownPoint + new Vector3(side, Length(boundaryAreaDownLength, false), 0);
        boundaryRightUpPoint = rightUpPoint - new Vector3(side, Length(boundaryAreaUpLength, false), 0);

        float Length(float margin, bool isXNotY) => CalculateBoundaryLength(1 - uIToWorldPoint.CalculatePercent(margin, isXNotY), isXNotY);
    }

    /// <summary>A part of half the screen as a length in the sea.</summary>
    public static float CalculateBoundaryLength(float halfPercent, bool isXNotY)
    {
        var end = isXNotY ? new Vector2(Screen.Width * halfPercent * 0.5f, 0) : new(0, Screen.Height * halfPercent * 0.5f);
        return Vector3.Distance(FishTools.ScreenToSea(default), FishTools.ScreenToSea(end));
    }

    protected override void OnCreated() => view = Get<Camera>()!;

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null || Child == null) return;
        UpdateOffset();
        CameraFollow();
    }

    void UpdateOffset()
    {
        if (target == null) target = Child!.Transform;
        var place = target.Position;
        var (left, right, top, bottom) = uIToWorldPoint.GetCameraMoveInfo(horizontalAreaLength, verticalAreaLengthUp, verticalAreaLengthDown);
        offset = new(MathF.Max(0, place.X - right) + MathF.Min(0, place.X - left), MathF.Max(0, place.Y - top) + MathF.Min(0, place.Y - bottom));
        Vector3 low = FishTools.ScreenToSea(default), high = FishTools.ScreenToSea(new(Screen.Width, Screen.Height));
        offset = new(Inside(offset.X, low.X, high.X, leftDownPoint.X, rightUpPoint.X), Inside(offset.Y, low.Y, high.Y, leftDownPoint.Y, rightUpPoint.Y));
    }

    /// <summary>Keeps what is seen within the map. Where the map is the smaller one, it stands in the middle.</summary>
    static float Inside(float offset, float seenFrom, float seenTo, float mapFrom, float mapTo) =>
        seenTo - seenFrom >= mapTo - mapFrom ? (mapFrom + mapTo - seenFrom - seenTo) / 2 : Math.Clamp(offset, mapFrom - seenFrom, mapTo - seenTo);

    void CameraFollow()
    {
        if (Child!.isBeEaten || !Child.Object.ActiveInScene || Tweens.IsTweening(Transform)) return;
        var place = Transform.Position;
        Transform.Position = place with
        {
            X = Smooth.Damp(place.X, place.X + offset.X, ref xVelocity, smoothTime),
            Y = Smooth.Damp(place.Y, place.Y + offset.Y, ref yVelocity, smoothTime),
        };
    }

    void StopMoving()
    {
        Tweens.Of(Transform).Kill();
        Tweens.Of(view).Kill();
        xVelocity = yVelocity = 0;
    }

    float SizeAt(int level) => sizes[Math.Min(level, sizes.Length - 1)];
}
