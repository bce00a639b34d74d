using Lumetto.Yiro.Lib;
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>
/// The trip to the pond: bait on the hook, cast, fight, until the order is complete or the sun has set. It knows all fish,
/// the one that goes for the bait, and what makes the fight harder.
/// </summary>
public sealed partial class GofishingControl : Singleton<GofishingControl>, FishSectionbase
{
    /// <summary>The fish that goes for the bait, or is on the hook.</summary>
    public static SceneObject? targetFish;
    public static readonly List<SceneObject> Allfishlist = [];

    /// <summary>Over the fish that goes for the bait.</summary>
    public Image? exclamatoryMark;
    [NotAuthored] public FishSection currentSection;
    public SceneObject? _mainCamera, TossfishhookUI;
    public FishCustomTarget? fishcustomtarget;

    /// <summary>Where the catch jumps to.</summary>
    public Transform? fishkegPos;

    /// <summary>Keeps what was caught in sight.</summary>
    public FullTub? Tub;
    public SceneObject? fishkeg { get; set; }
    public Animator? fisherAni;
    public SceneObject? KegWatereffect;

    /// <summary>The fish has bitten; no cast until it's over.</summary>
    [NotAuthored] public bool isArrival;

    /// <summary>The line over which a fish has to be pulled, and what marks it.</summary>
    public Transform[] endPoint = new Transform[2];
    public LineRenderer? endLine;
    public SceneObject? endlineEffect;

    /// <summary>The camera's place near the finch; far off it sees the whole pond.</summary>
    public Transform? pushCameraPos;
    [NotAuthored] public Vector3 OriginCameraPos;

    /// <summary>Marks the bait in the water.</summary>
    public SceneObject? RangeEffect;

    /// <summary>The finch.</summary>
    public Transform? fenfen;
    public SceneObject? rightJumpEffect, Verticalstruggle, CreateEffect;

    readonly Hashtable _jumptable = [];

    /// <summary>As many as were ordered are caught, the last of them perhaps still in the air.</summary>
    internal static bool IsComplete => FishGameControl.Arrestfish >= FishGameControl.currentFishType;

    public void Enter()
    {
        AudioManager.SlowPlayBgm(Sounds.PondMusic);
        ChangeFishsection(FishSection.挂鱼饵);
        targetFish = null;
        Allfishlist.Clear();
        fishkeg = SceneObject.Find("水桶");
        FishGameControl.Arrestedfish.Clear();
        OwedCatch.End();
    }

    public void Exit() { }

    public void ChangeFishsection(FishSection nowsection)
    {
        currentSection = nowsection;
        if (nowsection == FishSection.钓鱼中)
        {
            this.InvokeWaitForSeconds(Begin, 1);
            return;
        }
        FishBait.Instance.CreateBait();
        Utility.Event("挂鱼饵进入数");
        if (FirstGame.IsOn) Fishtip.Instance.Producefirstfish();
    }

    /// <summary>The first time, a voice counts down and a hand shows where to tap.</summary>
    public void StartFishing()
    {
        Fishtip.Instance.readyImage!.Active = true;
        AudioManager.PlaySound(Sounds.Countdown);
        this.InvokeWaitForSeconds(static () => { if (Fishtip.Instance.readyImage!.Active) Fishtip.Instance.ShowFirstPlay(); }, 3.2f);
    }

    /// <summary>Sends the nearest fish to the bait. Diving fish don't see it.</summary>
    public bool isRange(Vector3 fishbait)
    {
        const float reach = 1;
        float nearest = reach;
        targetFish = null;
        foreach (var fish in Allfishlist)
        {
            float distance = Vector3.Distance(fish.Transform[1].Position, fishbait);
            if (distance >= reach || distance > nearest || fish.Get<FishMoving>()!.movingtype != Movingtype.游动) continue;
            (nearest, targetFish) = (distance, fish);
        }
        if (targetFish == null) return false;
        Log.Info(targetFish.Name);
        targetFish.Get<FishMoving>()!.Changedestination(fishbait);
        return true;
    }

    /// <summary>The nearest fish, however far it is.</summary>
    public void Settargetfish(Vector3 fishbait)
    {
        if (Allfishlist.Count == 0) return;
        targetFish = Allfishlist.MinBy(fish => Vector3.Distance(fish.Transform.Position, fishbait))!;
        if (Vector3.Distance(targetFish.Transform.Position, fishbait) >= 1) AudioManager.PlayVoiceForDescription(Voices.NoFishHere);
        targetFish.Get<FishMoving>()!.Changedestination(fishbait);
    }

    public int Returnreteation(FishType fishtype) => fishcustomtarget!.Current.RowOf(fishtype);

    public void ShowMark(bool isShow)
    {
        exclamatoryMark!.Object.Active = isShow;
        if (targetFish?.Transform[0].Find("感叹号") is { } head) exclamatoryMark.Box.AnchoredPosition = FishingUI.Instance.GetUIPosition(head.Position);
    }

    /// <summary>The line is taut, and so is everything else.</summary>
    public void ShowEndline(bool isShow)
    {
        endLine!.Positions.Clear();
        if (isShow) endLine.Positions.AddRange(endPoint.Select(static end => end.Position));
        endlineEffect!.Active = isShow;
        fisherAni!.CrossFade(isShow ? "violentShake" : "slightShake", 0.1f);
    }

    /// <summary>Nearer with each turn of the wheel, or back to see the whole pond.</summary>
    public void ChangCameraPos(bool ispush, float speed = 0, float pass = 0)
    {
        var camera = _mainCamera!.Transform;
        if (ispush)
        {
            camera.Position = Vector3.Lerp(camera.Position, pushCameraPos!.Position, Math.Clamp(speed * pass, 0, 1));
            return;
        }
        if (FishingUI.Instance.isGameOver) return;
        // Most of the way at once: the child may cast already, and finds the bait where the finger was.
        camera.MoveTo(OriginCameraPos, 2).Ease(Ease.OutQuart);
        // Quick hands have cast again already.
        if (!Drawfishline.Instance.haveLine) LookAtChild();
    }

    /// <summary>So much further along z, on the way to the finch: straight on, the finch would leave the picture.</summary>
    internal void ApproachWith(float way)
    {
        var camera = _mainCamera!.Transform;
        float left = camera.Position.Z - pushCameraPos!.Position.Z;
        if (left > 0) camera.Position = Vector3.Lerp(camera.Position, pushCameraPos.Position, MathF.Min(1, way / left));
    }

    public void CameraBackmove(float legth)
    {
        var camera = _mainCamera!.Transform;
        camera.Position = Vector3.Lerp(OriginCameraPos, camera.Position, legth);
    }

    /// <summary>The finch has it.</summary>
    public void CompleteLunch()
    {
        AudioManager.StopSound(Sounds.PullAshore);
        FishingTurntable.Instance.CanDrag = false;
        FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.钓起);
        SceneObject.Find("垂直挣扎(Clone)")?.Destroy(0.5f);
        Drawfishline.Instance.RaiseLine();
    }

    /// <summary>Into the tub with it, and with its friends.</summary>
    public void AddtargetFish(SceneObject tagetfish)
    {
        Utility.Event("成功钓到鱼的次数");
        tagetfish.SetLayer(Layers.Default, true);
        // It counts from here on, whatever ends while it flies.
        int place = FishGameControl.Arrestfish++;
        // The last one, lifted out while the sun set.
        if (IsEnding && IsComplete) FishGameControl.gameresult = GameResult.成功;
        FishGameControl.Arrestedfish.Add(tagetfish.Get<FishMoving>()!.fishtype);
        Fly(tagetfish, place, 0.15f, () => Count(tagetfish));
        var water = KegWatereffect!.Copy();
        water.Active = true;
        water.Destroy(2);
        if (obstacletype == ObstacleType.旋涡) CloseWhirlpools();
        else if (obstacletype == ObstacleType.鱼群) Addshoalfish();
        OwedCatch.Keep();
    }

    /// <summary>A little aside: straight on, the rod would hide the finch's belly.</summary>
    internal void LookAtChild()
    {
        const float aside = 3;
        var camera = _mainCamera!.Transform.Position;
        fenfen!.FaceTo(new(camera.X - aside, fenfen!.Position.Y, camera.Z), 0.5f);
    }

    /// <summary>The child may cast again.</summary>
    public void OverFeedBack()
    {
        if (IsEnding) return;
        Drawfishline.Instance.canLunchbait = true;
        ChangCameraPos(false);
    }

    /// <summary>A number below another that hasn't been drawn yet.</summary>
    public int RangeJumpnumber(int num)
    {
        if (_jumptable.Count >= num) _jumptable.Clear();
        return Lots.Draw(0, num, _jumptable);
    }

    /// <summary>This device has never seen the game. What belongs to other games, and the coins, stay.</summary>
    public void clearPlayer()
    {
        foreach (string key in (string[])["firstGame", "xuanwo", "houtui", "AddFishtime", "yuqun"]) Prefs.Set(key, "");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneTrans.Expand(transitionTime: 0.5f);
    }

    protected override void OnStarted()
    {
        IOSPacker.PackerAssetBundleLoader.Main.SetReplaceBackAction(Zorbly.Home.Road.Home); // for the back key
        OriginCameraPos = SceneObject.Find("推远")!.Transform.Position;
        this.InvokeWaitForSeconds(static () => FishGameControl.ChangeGameState(FishGameState.钓鱼), 0.5f);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        IOSPacker.PackerAssetBundleLoader.Main.RemoveReplaceBackAction(Zorbly.Home.Road.Home);
    }

    void Begin()
    {
        Utility.Event("钓鱼进入数");
        fisherAni!.Play("slightShake");
        var place = SceneObject.Find("推远")!.Transform;
        var camera = _mainCamera!.Transform;
        camera.RotateTo(place.Rotation, 1);
        camera.MoveTo(place.Position, 1).Ease(Ease.Linear).OnEnd(() =>
        {
            TossfishhookUI!.Active = true;
            ProduceFishs.Instance.CreateAwardfish();
            if (!FirstGame.IsOn) FishingUI.Instance.StartCountTime();
            else if (Prefs.GetInt("first_enter") == 1) StartFishing();
            else
            {
                FishingUI.Instance.TimeBarMaskShow();
                AudioManager.PlayVoiceForDescription(Voices.BeforeSunset, () =>
                {
                    FishingUI.Instance.TimeBarMaskHide();
                    StartFishing();
                });
            }
        });
        CallRepeatedly(nameof(Updowns), 8, 4);
        CallRepeatedly(nameof(Jumpfish), 16, 7);
    }

    /// <summary>In a high arc into the tub, where it lights up its place of the order.</summary>
    /// <param name="size">How small it gets on its way.</param>
    void Fly(SceneObject fish, int place, float size, Action there)
    {
        var flying = fish.Transform;
        Tweens.Of(flying).Kill();
        flying.ScaleTo(size, 1);
        flying.JumpTo(fishkegPos!.Position, 1.5f, 1).Ease(Ease.Linear).OnEnd(() =>
        {
            var moving = fish.Get<FishMoving>()!;
            FishingUI.Instance.ShowKind(place, fishcustomtarget!.Current.AllkindsFish[Returnreteation(moving.fishtype)].fishImage);
            FishingUI.Instance.FreshenTargetimage(place);
            Tub!.Take(moving);
            there();
            fish.Destroy();
        });
    }

    void Count(SceneObject fish)
    {
        var moving = fish.Get<FishMoving>()!;
        if (FirstGame.IsOn) FishingUI.Instance.ShowTaskbarmask();
        if (moving.Awardtime && !FishingUI.Instance.isGameOver)
        {
            AudioManager.PlayVoiceForDescription(Voices.GoldenFish);
            FishingUI.Instance.AddtimeEffect(true);
        }
        Allfishlist.Remove(fish);
        isArrival = false;
        this.InvokeWaitForSeconds(() =>
        {
            FishingUI.Instance.AddtimeEffect(false);
            obstacletype = ObstacleType.空;
        }, 1.2f);
    }

    static FishMoving? AnyFish() =>
        Allfishlist.Count > 0 && Allfishlist[Chance.Range(0, Allfishlist.Count)] is var fish && fish != targetFish ? fish.Get<FishMoving>() : null;

    public void Updowns() => AnyFish()?.UpandDown();

    public void Jumpfish()
    {
        if (AnyFish() is { fishtype: FishType.鲂鱼 or FishType.灯笼鱼 or FishType.刺豚 or FishType.小丑鱼 } fish) fish.ShowJump();
    }
}
