using Lumetto.Yiro.Lib;
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>
/// The spine of the game: changes between its sections and makes the orders. What is static lives on while the scene
/// changes between the shop and the pond.
/// </summary>
public sealed class FishGameControl : Singleton<FishGameControl>
{
    /// <summary>The name by which this game is started.</summary>
    internal static string ModuleName => UMengEventControl.CurrentGame;

    /// <summary>Where a child was before that comes from home.</summary>
    internal const string Hall = "游戏大厅38新";

    /// <summary>The shop's small things fall slowly.</summary>
    static readonly Vector3 softGravity = new(0, -0.98f, 0);

    /// <summary>The order's level, 0 to 2.</summary>
    public static int currentGameLevel;

    /// <summary>How many fish it wants.</summary>
    public static int currentFishType;
    public static GameResult gameresult;

    /// <summary>Fish caught on this trip.</summary>
    public static int Arrestfish;

    /// <summary>Their kinds, in the order in which they were caught.</summary>
    public static readonly List<FishType> Arrestedfish = [];

    /// <summary>The child has served a customer and needs no first hints any more.</summary>
    public static bool isFirst;
    public static FishGameState currentGamestate;

    static FishSectionbase? _NowgameSection;

    public FishCustomTarget? fishcustomtarget;

    /// <summary>Pictures of the orders, by level.</summary>
    public Sprite[] numberImage = new Sprite[10];
    public Button? backBtn;

    public static void ChangeGameState(FishGameState state)
    {
        currentGamestate = state;
        GameStateEnter();
    }

    public static void GameStateEnter()
    {
        // A section that went with its scene has nothing left to end.
        if (_NowgameSection is Component { IsDestroyed: false }) _NowgameSection.Exit();
        _NowgameSection = currentGamestate switch
        {
            FishGameState.顾客进入 => FishNpcControl.Instance,
            FishGameState.做菜 => MakeFoodcontrol.Instance,
            FishGameState.搅拌 => MixingStoshControl.Instance,
            FishGameState.钓鱼 => GofishingControl.Instance,
            FishGameState.售卖 => FishSellControl.Instance,
            _ => null,
        };
        _NowgameSection?.Enter();
    }

    /// <summary>The order of a customer who has just come: larger after a success, smaller after a failure.</summary>
    public void Customedemand(SceneObject customer)
    {
        currentGameLevel = gameresult switch
        {
            GameResult.成功 => Math.Min(currentGameLevel + 1, 2),
            GameResult.失败 => Math.Max(currentGameLevel - 1, 0),
            _ => 0,
        };
        currentFishType = 4 + 2 * currentGameLevel;
        gameresult = GameResult.空;
        if (customer.Get<FishNPCinfo>()?.Needfishbit is { } bubble) bubble.Sprite = numberImage[currentGameLevel];
    }

    public int Returnreteation(FishType fishtype) => fishcustomtarget!.Current.RowOf(fishtype);

    public void Targetnumber(int num, SpriteRenderer renderer)
    {
        if (num is < 0 or > 9) return;
        Log.Info($"{num}");
        renderer.Sprite = numberImage[num];
    }

    /// <summary>Begins anew with the first customer.</summary>
    public void Enter()
    {
        FishNpcControl.currentCustomerIndex = -1;
        ChangeGameState(FishGameState.顾客进入);
        PlayMusic();
    }

    public void BackButton()
    {
        DebugBuild.Log("--游戏返回键修改--钓鱼--返回事件--");
        Forget();
        Road.Home();
    }

    protected override void OnStarted()
    {
        Physics.Gravity = softGravity;
        IOSPacker.PackerAssetBundleLoader.Main.SetReplaceBackAction(BackButton); // for the back key
        OwedCatch.Recall();
        if (DataPrefs.lastLevel == Hall || OwedCatch.IsThere) Forget();
        ChangeGameState(FishGameState.售卖);
        PlayMusic();
        SceneTrans.Expand(transitionTime: 0.5f);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        IOSPacker.PackerAssetBundleLoader.Main.RemoveReplaceBackAction(BackButton);
        Lumetto.zorblyV2.GlobalData.GravitySetToDefault();
    }

    static void PlayMusic() => AudioManager.PlaySound(Sounds.Music, loop: true);

    /// <summary>The next order is a fresh one. Fish that were caught for the last one are still paid for, however the game was left.</summary>
    static void Forget()
    {
        if (OwedCatch.IsThere)
        {
            if (gameresult == GameResult.空) gameresult = GofishingControl.IsComplete ? GameResult.成功 : GameResult.失败;
            return;
        }
        currentGameLevel = currentFishType = Arrestfish = 0;
        gameresult = GameResult.空;
        FishNpcControl.currentCustomerIndex = FishNpcControl.Allcustomers = 0;
    }
}
