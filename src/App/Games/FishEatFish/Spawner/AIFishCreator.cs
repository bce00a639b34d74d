namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Fills the sea: decides when a fish comes, which one and from where, and keeps those that are gone to come again.</summary>
[ExecutionOrder(-100)] // ready before the game manager, who may begin a round in its first frame
public partial class AIFishCreator : Component
{
    /// <summary>At most so many at once, as long as the child's fish is small.</summary>
    public int maxFishCount0 = 17;

    /// <summary>The same later, when they are large themselves.</summary>
    public int maxFishCount1 = 13;

    /// <summary>Nothing new comes when the child hasn't touched the screen for so many seconds.</summary>
    public float maxIdleDuration = 5;

    /// <summary>Seconds between two of them.</summary>
    public float normalCreatInterval = 2, goldenCreatInterval = 1;

    /// <summary>With so many bigger ones about, only smaller ones come.</summary>
    public int maxBiggerCount = 4;

    /// <summary>One for each level, the smallest first: fish, what others touch of them, and their looks.</summary>
    public SceneObject[] aiFishPrefebs = [], aiFishShadowTriggers = [];
    public Texture2D[] normalSprites = [], goldenSprites = [];

    public Transform[] pathPoints = [];
    public Obstacle[] obstacles = [];
    public Transform mapLeftDownPoint = null!, mapRightUpPoint = null!;

    /// <summary>Beyond these, the child's fish is near the edge of the map.</summary>
    public Transform playerLeftLimitPoint = null!, playerRightLimitPoint = null!;

    /// <summary>So many of each level are made while a fish is chosen or shows itself, one in a frame.</summary>
    static readonly int[] stock = [20, 26, 20, 14, 14];

    readonly List<SceneObject> biggerFish = [];
    List<SceneObject> activeFish = [];
    readonly List<List<SceneObject>> hidden = [];
    readonly int[] madeOf = new int[stock.Length]; // so many of each level there are, parked or about
    readonly List<bool> tracks = []; // whether a fish uses that depth
    float creatTimer;
    int creatCount;
    AIFish? made; // ahead, in the last frame

    public static AIFishCreator? Instance { get; private set; }

    public bool isSuspend { get; private set; } = true; // until a round begins
    public bool isInGoldenTime { get; private set; }
    public float creatInterval => isInGoldenTime ? goldenCreatInterval : normalCreatInterval;

    /// <summary>Those that swim about, in order of creation.</summary>
    public List<SceneObject> activeAIFishList
    {
        get => activeFish;
        set => activeFish = value;
    }

    /// <summary>How many levels of fish come in this round.</summary>
    public int aiFishKind => aiFishPrefebs.Length - (Game.difficulty == Difficulty.Easy ? 1 : 0);

    public int maxFishCount =>
        EatFishGameManager.Instance is { playerFish: { IsDestroyed: false } child } && child.level >= aiFishKind - 2 ? maxFishCount1 : maxFishCount0;

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static int ChildLevel => Game.playerFish == null ? 0 : Game.playerFish.level;

    /// <summary>Gets ready for a round.</summary>
    public void Init()
    {
        biggerFish.Clear();
        tracks.Clear();
        tracks.AddRange(Enumerable.Repeat(false, maxFishCount * 10));
        creatTimer = -3;
    }

    public int GetBiggerFishCount() => biggerFish.Count;

    /// <summary>Those that would eat the child's fish: none in golden time, and null as long as the child has no fish.</summary>
    public SceneObject[]? GetBiggerFishes()
    {
        if (Game.playerFish == null) return null;
        return isInGoldenTime ? [] : [.. activeFish.Where(static fish => fish.Get<AIFish>()!.IsBigger)];
    }

    /// <summary>Turns the chances of each row into running sums.</summary>
    public static void TransformProbabilityTable(IEnumerable<float[]> table)
    {
        foreach (float[] row in table) TransformProbabilityTable(row);
    }

    public static void TransformProbabilityTable(float[] row)
    {
        for (int i = 1; i < row.Length; i++) row[i] += row[i - 1];
    }

    /// <summary>The child's fish has grown to this level: who is no longer bigger needs no warning.</summary>
    public void UpdateBiggerAIFishes(int level)
    {
        for (int i = biggerFish.Count - 1; i >= 0; i--)
        {
            var fish = biggerFish[i].Get<AIFish>()!;
            if (fish.level > level) continue;
            biggerFish.RemoveAt(i);
            fish.alarmUI?.Hide();
        }
    }

    public void UpdateBiggerEffect() => ForAll(static fish => fish.UpdateBiggerEffect());

    public void Suspend(bool suspendAnimator)
    {
        DebugBuild.Log("AI鱼生成器暂停");
        isSuspend = true;
        foreach (var fish in activeFish) fish.Get<AIFish>()!.Suspend(suspendAnimator);
    }

    public void UnSuspend()
    {
        DebugBuild.Log("AI鱼生成器解除暂停");
        isSuspend = false;
        ForAll(static fish => fish.UnSuspend());
    }

    /// <summary>Nothing new comes any more; who is there swims on.</summary>
    public void StopCreating() => isSuspend = true;

    public void StartGoldenTime()
    {
        isInGoldenTime = true;
        ForAll(fish =>
        {
            fish.StartGoldenTime(goldenSprites[fish.level]);
            fish.UpdateBiggerEffect();
        });
    }

    public void EndGoldenTime()
    {
        isInGoldenTime = false;
        ForAll(fish => fish.EndGoldenTime(normalSprites[fish.level]));
    }

    public void TestDebug()
    {
        Log.Info($"停止生成：暂停{isSuspend}鱼达上限{activeFish.Count}/{maxFishCount}挂机时间{Game.idleDuration}/{maxIdleDuration}引导中{Game.isInGuide}");
        foreach (var fish in activeFish) Log.Info($"{fish.Name}-----所有活着的鱼pos----{fish.Transform.LocalPosition}");
    }

    protected override void OnCreated()
    {
        Instance = this;
        foreach (var _ in aiFishPrefebs) hidden.Add([]);
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }

    protected override void OnFrame()
    {
        ParkMade();
        if (EatFishGameManager.Instance != null && (Game.playerFish == null || Game.playerFish.isShowTurning)) MakeAhead();
        if (EatFishGameManager.Instance is not { playerFish: { } child } game || child == null || isSuspend) return;
        if (!isInGoldenTime && (activeFish.Count >= maxFishCount || game.idleDuration >= maxIdleDuration || game.isInGuide)) return;
        creatTimer += Time.Delta;
        if (creatTimer < creatInterval) return;
        creatTimer -= creatInterval;
        int level = GetCreatFishLevel(child.level);
        var point = GetCreatFishPoint(level, out var obstacle, couldNearObstacle: true);
        CreatAIFish(level, point, obstacle);
    }

    void ForAll(Action<AIFish> action)
    {
        foreach (var fish in activeFish) action(fish.Get<AIFish>()!);
    }
}
