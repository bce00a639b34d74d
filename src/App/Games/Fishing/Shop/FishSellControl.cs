using Lumetto.CodingTools;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>
/// The customer comes back for the fish: the child hands over the box, is thanked and paid, and says goodbye. Every visit
/// of the shop begins so. At the first one there are no fish yet, and the customer only leaves.
/// </summary>
public sealed class FishSellControl : Lumetto.Zorbly.Singleton<FishSellControl>, FishSectionbase
{
    const float patience = 4;   // seconds that the coins wait for a finger before they roll into the till by themselves
    const float gap = 0.2f;     // seconds between two of them

    static readonly string[] goodbyes = [Voices.HedgehogLeaves, Voices.RabbitLeaves, Voices.HippoLeaves];

    /// <summary>As they come back, in the same order as they came to order.</summary>
    public SceneObject[] customerList = new SceneObject[3];

    /// <summary>What lies in the box, by the rows of the level's fish.</summary>
    public SceneObject[] Barrelfish = new SceneObject[8];
    public Transform? DragbarrelTip;
    public Animator? cashregisterAni;
    public Transform? cashregisterPos;

    /// <summary>Coins on the counter, as many as the best customer pays.</summary>
    public List<SceneObject> coins = [];

    /// <summary>A coin that flies over the screen, where to, and what is seen there.</summary>
    public SceneObject? jinbiPf;
    public RectTransform? coinUIPos;
    public SceneObject? jinbiEffect;

    /// <summary>The gold in the jar, and what rains down when a customer pays.</summary>
    public Image? Gold;
    public ParticleSystem? CoinRain;

    [NotAuthored] public bool isClicked;

    /// <summary>What this customer pays.</summary>
    [NotAuthored] public int Allgold;

    /// <summary>How much of it still lies there.</summary>
    [NotAuthored] public int goldSum;

    /// <summary>A finger so near to a coin, in screen units, takes it along.</summary>
    const float reach = 95;

    /// <summary>With so many coins the jar is half full. It always has room for one more.</summary>
    const float half = 14;
    const string purse = "fishingCoins";

    float waited;

    /// <summary>All coins lie on the counter.</summary>
    bool isPaid;

    static Animator Fenfen => FishNpcControl.Instance.fenfenAnimation!;

    public void Enter()
    {
        FishNpcControl.customer = null;
        if (FishGameControl.currentGameLevel is >= 0 and <= 2) Allgold = FishGameControl.currentGameLevel + 3;
        CreateNpc();
        Utility.Event("卖鱼页面进入数");
    }

    public void Exit() { }

    public void CreateNpc()
    {
        int index = FishNpcControl.currentCustomerIndex;
        bool hasCatch = FishGameControl.Arrestfish > 0;
        var customer = hasCatch ? customerList[index].Copy() : FishNpcControl.Instance.customerTemplates[index].Copy();
        if (!hasCatch) customer.Transform.Position = SceneObject.Find("顾客到达位置")!.Transform.Position;
        customer.Active = true;
        customer.Get<FishNpcexit>()!.ProduceBoxfish();
        FishNpcControl.customer = customer;
        this.InvokeWaitForSeconds(() => Comment(hasCatch), 0.5f);
    }

    public string fenfenVoice() => (FishGameControl.gameresult, FishGameControl.Arrestfish > 0) switch
    {
        (GameResult.失败, true) => Voices.GiveThese,
        (GameResult.失败, false) => Voices.NoFishToday,
        (GameResult.成功, _) => Voices.GiveFish,
        _ => "",
    };

    /// <summary>After the thanks, or what was said instead.</summary>
    public void ShowMoney()
    {
        OwedCatch.End();
        if (FishGameControl.gameresult == GameResult.失败)
        {
            GameEvent.ModuleComplete(FishGameControl.ModuleName, static () => { });
            Leave();
        }
        else if (FishGameControl.gameresult == GameResult.成功)
        {
            FishNpcControl.customer!.Get<FishNpcexit>()!.customerAniamtor!.CrossFade("daiji", 0.1f);
            StartRoutine(Pay());
        }
    }

    public void Playcashregister(bool open)
    {
        cashregisterAni!.Play(open ? "TanChu" : "ShouQi", normalizedTime: 0);
        AudioManager.PlaySound(Sounds.Till);
    }

    /// <summary>Tells the code that started the game that a customer has been served, and goes on with the next.</summary>
    internal static void Report()
    {
        static void Next() => FishGameControl.ChangeGameState(FishGameState.顾客进入);
        // Without a listener, the next customer would never be called.
        if (!GameEvent.ModuleComplete(FishGameControl.ModuleName, Next)) Next();
    }

    protected override void OnStarted() => Gold!.FillAmount = Fullness;

    protected override void OnFrame()
    {
        coinUIPos!.Object.Active = FishGameControl.currentGamestate is FishGameState.顾客进入 or FishGameState.售卖;
        if (!isPaid || goldSum <= 0 || FishGameControl.currentGamestate != FishGameState.售卖) return;
        waited += Time.Delta;
        if (Input.IsDown() && Input.Touches.Count <= 1)
        {
            // One swipe takes them all.
            foreach (var coin in coins)
                if (coin is { Active: true, Name: "金币" } && IsUnderFinger(coin)) Collect(coin);
        }
        else if (waited > patience && coins.Find(static coin => coin is { Active: true, Name: "金币" }) is { } left)
        {
            waited = patience - gap;
            RollIn(left);
        }
    }

    /// <summary>The finch says how it went. Then it's the child's turn, or the customer's to say goodbye.</summary>
    void Comment(bool hasCatch)
    {
        Fenfen.SetBool("Istalk", true);
        this.InvokeWaitForSeconds(static () => Fenfen.SetBool("Istalk", false), 3.5f);
        AudioManager.PlayVoiceForDescription(fenfenVoice(), () =>
        {
            Fenfen.SetBool("Istalk", false);
            if (!hasCatch) SayGoodbye();
            else if (!FishGameControl.isFirst) Fishtip.Instance.Enter(DragbarrelTip!, new(0.53f, 0, 0), 1);
        });
    }

    static void SayGoodbye()
    {
        var customer = FishNpcControl.customer!;
        var animator = customer.Get<FishNpcexit>()!.customerAniamtor!;
        animator.SetBool("talk", true);
        AudioManager.PlayVoiceForDescription(goodbyes.ElementAtOrDefault(FishNpcControl.currentCustomerIndex), () =>
        {
            animator.SetBool("talk", false);
            animator.SetBool("walk", true);
            customer.Transform.RotateTo(new Vector3(0, -180, 0), 1).OnEnd(customer.Get<FishNpcexit>()!.GoHome);
        });
    }

    /// <summary>Coins hop onto the counter one by one.</summary>
    IEnumerator Pay()
    {
        // Paid is paid, whatever happens before the coins are in the jar.
        Prefs.Set(purse, Prefs.GetInt(purse) + Allgold);
        Prefs.Save();
        goldSum = Allgold;
        Playcashregister(open: true);
        CoinRain!.Play();
        for (int i = 0; i < Allgold; i++)
        {
            var coin = coins[i];
            coin.Active = true;
            var place = coin.Transform.Position;
            coin.Transform.Position = FishNpcControl.customer!.Transform.Position + new Vector3(0, 0.3f, 0);
            coin.Transform.JumpTo(place, 0.25f, 0.4f).Ease(Ease.Linear);
            yield return Wait.Seconds(0.12f);
        }
        (isPaid, waited) = (true, 0);
    }

    /// <summary>From under the finger up to where the child keeps its coins.</summary>
    void Collect(SceneObject coin)
    {
        (isClicked, waited) = (true, 0);
        AudioManager.PlaySound(Sounds.Coin);
        coin.Active = false;
        var flying = jinbiPf!.Copy(SceneObject.Find("Canvas")!.Transform);
        flying.Active = true;
        var place = Camera.Main!.WorldToScreen(coin.Transform.Position);
        flying.Transform.Position = place with { Z = 0 };
        flying.Transform.MoveTo(coinUIPos!.Position, 0.5f).Ease(Ease.InOutQuad).OnEnd(() =>
        {
            flying.Destroy();
            jinbiEffect!.Active = true;
            this.InvokeWaitForSeconds(() => jinbiEffect.Active = false, 0.3f);
            isClicked = false;
            TakeOne();
        });
    }

    void RollIn(SceneObject coin)
    {
        coin.Name = "";
        coin.Transform.JumpTo(cashregisterPos!.Position, 0.2f, 0.35f).Ease(Ease.Linear).OnEnd(() =>
        {
            AudioManager.PlaySound(Sounds.Coin);
            coin.Active = false;
            TakeOne();
        });
    }

    /// <summary>Of the picture, in which the jar's glass begins above the lower edge.</summary>
    float Fullness => Prefs.GetInt(purse) - goldSum is > 0 and var coins ? 0.18f + 0.6f * coins / (coins + half) : 0;

    static bool IsUnderFinger(SceneObject coin)
    {
        var place = Camera.Main!.WorldToScreen(coin.Transform.Position);
        return Vector2.Distance(Input.MousePosition, new(place.X, place.Y)) < reach;
    }

    /// <summary>One more is seen in the jar, which keeps what every customer has paid.</summary>
    void TakeOne()
    {
        goldSum--;
        Gold!.FillTo(Fullness, 0.3f);
        coinUIPos!.LocalScale = new(1.15f, 0.88f, 1);
        coinUIPos.ScaleTo(1, 0.4f).Ease(Ease.OutElastic);
        if (goldSum > 0) return;
        Playcashregister(open: false);
        Leave();
    }

    static void Leave() => FishNpcControl.customer!.Get<FishNpcexit>()!.PlayBackanimation(walk: false);
}
