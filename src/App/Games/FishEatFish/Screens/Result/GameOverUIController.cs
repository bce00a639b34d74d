using Lumetto.Yiro;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// How a round went: the child's fish swims in, and its stars fill one by one. Who has reached golden time wins a crown,
/// and with it the next fish. Then a fish is chosen again, by itself.
/// </summary>
public sealed partial class GameOverUIController : Component
{
    /// <summary>The fish as they dance here, in the order in which they are chosen.</summary>
    public SceneObject[] gameoverFishPrefebs = [];
    public Transform swimStartPoint = null!, swimTargetPoint = null!;
    public StarEffect threeStarEffect = null!, fourStarEffect = null!;

    /// <summary>Empty, and filled.</summary>
    public Sprite[] stars = [];
    public Image[] threeStarsImage = [], fourStarsImage = [];
    public SceneObject threeStars = null!, fourStars = null!;

    /// <summary>Its first child is seen when a fish was won, its second when the child has them all.</summary>
    public SceneObject crown = null!, ribbons = null!;

    /// <summary>How high over the middle of each fish a crown sits on its head, in canvas units.</summary>
    public float[] crownHeights = [];
    public ToSelectFishBG toSelectFishBG = null!;

    /// <summary>How far the fish's way bulges, in world units.</summary>
    public float bezierMulX = -14, bezierMulY = -4;

    /// <summary>False while the crown still has a fish to show.</summary>
    [NotAuthored] public bool needToSelectFishWhileFinishAni = true;

    Vector3? crownPlace;
    Vector3[]? threeStarsPosition, fourStarsPosition;
    GameOverFish? gameOverFish, nextFishModle;
    AudioData? starSoundData;

    /// <summary>The fish that is seen: the child's, and then the one that was won.</summary>
    public GameOverFish? Dancer => nextFishModle ?? gameOverFish;
    public int DancerIndex { get; private set; }

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static bool HasThree => Game.difficulty == Difficulty.Easy;
    static bool IsGolden => Game.currentPoint >= Game.goldenPoint;

    Image[] StarImages => HasThree ? threeStarsImage : fourStarsImage;
    Vector3[] StarPositions => (HasThree ? threeStarsPosition : fourStarsPosition)!;
    StarEffect Sparkles => HasThree ? threeStarEffect : fourStarEffect;

    /// <summary>One for each time that the fish has grown; all of them for golden time.</summary>
    public int GetStarCount() => IsGolden ? StarImages.Length : Math.Min(Game.PlayerLevel, StarImages.Length);

    public void SaveGameRes() => Game.SaveGameRes(GetStarCount());

    public void Show()
    {
        SaveGameRes();
        Object.Active = true;
        threeStarsPosition ??= Array.ConvertAll(threeStarsImage, static star => star.Transform.LocalPosition);
        fourStarsPosition ??= Array.ConvertAll(fourStarsImage, static star => star.Transform.LocalPosition);
        threeStars.Active = HasThree;
        fourStars.Active = !HasThree;
        crown.Active = ribbons.Active = false;
        crownPlace ??= crown.Transform.LocalPosition;
        crown.Transform.LocalPosition = crownPlace.Value;
        needToSelectFishWhileFinishAni = true;
        Empty(threeStarsImage, threeStarsPosition);
        Empty(fourStarsImage, fourStarsPosition);
        MyPoolManager.DespawnAll("FishBone");
        gameOverFish = Make(Game.currentFishIndex);
        gameOverFish.Init(swimStartPoint.Position);
        gameOverFish.StartMove(() => StartRoutine(ShowStars()));
        GameAudio.Sfx.Play(Sounds.Arrive);
    }

    public void Hide()
    {
        if (gameOverFish != null) gameOverFish.Object.Destroy();
        if (nextFishModle != null) nextFishModle.Object.Destroy();
        gameOverFish = nextFishModle = null;
        foreach (var star in (Image[])[.. threeStarsImage, .. fourStarsImage]) star.Sprite = stars[0];
        threeStarEffect.Hide();
        fourStarEffect.Hide();
        ribbons.Active = false;
        Object.Active = false;
    }

    /// <summary>Behind everything else of this screen.</summary>
    GameOverFish Make(int index)
    {
        DancerIndex = index;
        var fish = gameoverFishPrefebs[index].Copy(Transform).Get<GameOverFish>()!;
        fish.Transform.MoveToFront();
        return fish;
    }

    void Empty(Image[] images, Vector3[] positions)
    {
        for (int i = 0; i < images.Length; i++)
        {
            images[i].Object.Active = false;
            images[i].Sprite = stars[0];
            images[i].Transform.LocalPosition = positions[i] - new Vector3(0, starRise, 0);
            images[i].Transform.LocalScale = Vector3.One;
        }
    }
}
