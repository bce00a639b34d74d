using Lumetto.CodingTools;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>A thing on the road that answers the car, once.</summary>
public partial class Zhangai : Component
{
    public enum propType { 路障 = 0, 充电道具 = 1, 不耗电 = 2, 耗电 = 3, 小鸟组合 = 4, 加速带 = 5, 火车 = 6, 终点 = 7, 容器 = 8, 炮仗 = 9 }

    const string ball = "球";              // a ball full of light isn't knocked away
    const string animated = "Point003";   // nor is the roadblock with an animation of its own

    /// <summary>Seconds at a charge prop.</summary>
    const float chargeTime = 1.4f;

    public zhangaiType type;
    [NotAuthored] public MeshRenderer? zhangaiMesh;
    public propType _prop;

    /// <summary>Which pool of games a charge prop leads to.</summary>
    public int index;
    [NotAuthored] public bool isEnter;

    /// <summary>A train waits until its zone sends it off.</summary>
    public bool canMove;

    /// <summary>In units a second, along its parent's x.</summary>
    public float trainSpeed;

    /// <summary>Belongs to the last charge prop on the road.</summary>
    public bool isLastProps;

    /// <summary>For the finish: where its own fireworks start, and what they look like.</summary>
    public List<Transform> firePos = [];
    public List<SceneObject> fires = [];

    /// <summary>The row that a rocket belongs to.</summary>
    [NotAuthored] public RocketRow? Row;

    static DriveCar car => DriveCar.Instance;

    protected override void OnCreated()
    {
        zhangaiMesh = Get<MeshRenderer>();
        // Used before the scene was left for another game.
        if (isLastProps && DataManager.isLastPropHit) Transform.Parent?.Parent?.Object.Active = false;
    }

    protected override void OnFrame()
    {
        if (_prop == propType.火车 && canMove) Transform.LocalPosition += new Vector3(trainSpeed * Time.Delta, 0, 0);
        if (_prop == propType.终点 && DeveloperKeys.WentDown(Key.Insert)) TryFinish();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (isEnter || other.Object.Tag != "Player") return;
        isEnter = true;
        switch (_prop)
        {
            case propType.路障: Hit(); BeHit(); break;
            case propType.充电道具: Charge(); break;
            case propType.不耗电: BeginGlide(); break;
            case propType.耗电: EndGlide(); break;
            case propType.小鸟组合: Startle(); break;
            case propType.加速带: car.SpeedUp(); break;
            case propType.火车: Hit(); Flee(); break;
            case propType.终点: Finish(); break;
            case propType.炮仗: Collect(); break;
        }
    }

    /// <summary>What it does to the car.</summary>
    static void Hit()
    {
        if (DataManager.Instance.isProtect) return;
        RunnerSound.Play(RoadSounds.Bump);
        car.leftTween.Restart("13");
        RunnerSound.Play(RoadSounds.Boing);
        car.isSpeedUp = false;
        car.TriggerBoth("hit");
        EffectManager.Instance.PlayEffect("撞击,1");
        RunnerSound.Play(Chance.Range(0, 2) == 0 ? RoadSounds.Oops : RoadSounds.Honk);
        if (car.isInBolang) car.nav.Speed = 13;
    }

    void BeHit()
    {
        switch (Object.Name)
        {
            case ball:
                RunnerSound.Play(RoadSounds.BallPops);
                var effects = EffectManager.Instance;
                effects.PlayNormalEffect(effects._lightingEffect, 3);
                Object.Active = false;
                break;
            case animated:
                Transform[0].Object.Active = false;
                Transform.Parent?.Parent?.Get<Animator>()?.Play("null");
                Get<BoxCollider>()?.Enabled = false;
                break;
            default:
                Transform.SetParent(null);
                Transform.LocalMoveTo(Transform.LocalPosition - 20 * Transform.Forward, 0.4f).Ease(Ease.InOutCirc);
                Transform.LocalRotateTo(new Vector3(-90, 0, 0), 0.4f).Ease(Ease.Linear).OnEnd(() => zhangaiMesh?.Enabled = false);
                break;
        }
    }

    /// <summary>Into the next lane, or it would drive through the car and through the view behind it.</summary>
    void Flee()
    {
        trainSpeed *= 2;
        Transform.LocalMoveZTo(Transform.LocalPosition.Z + car.pathOffset, 0.15f);
        Object.Destroy(3);
    }

    void Charge()
    {
        TestUpAndDown.Instance.ShowWayHome(false);
        NotificationManager<string, bool>.Ins.DispatchEvent("GAME_SHOW_BACKBTN", false);
        car.currentPowerProp = null;
        RunnerSound.Stop(RoadSounds.LowPower);
        RunnerSound.Play(RoadSounds.Charger);
        PropsManager.Instance?.GamePoolIndex = index;
        car.useAutoMove = PositionHelp.Instance.useAutoMove = false;
        PowerManager.Instance.HideWarnings();
        if (isLastProps) DataManager.isLastPropHit = true;
        // No game waits behind it: the car is charged on the spot and goes on.
        PowerManager.Instance.Recharge();
        StartRoutine(CarLighting());
    }

    /// <summary>Goes on after a charge prop.</summary>
    IEnumerator CarLighting()
    {
        yield return Wait.Seconds(chargeTime);
        TestUpAndDown.Instance.ShowWayHome(true);
        if (car.isInBolang) Tweens.Change(0, car.bolangSpeed, 1, speed => car.nav.Speed = speed).OwnedBy(car);
        else PowerManager.Instance.StartGame(true);
    }

    static void BeginGlide()
    {
        car.SetBoth("openSan", true);
        EffectManager.Instance.PlayEffect("撑伞,1");
        RunnerSound.Play(RoadSounds.GliderOpens);
        RunnerSound.Loop(RoadSounds.Wind);
        TestUpAndDown.Instance.transposer.FollowOffset.Y = 1;
        PowerManager.Instance.isBegin = false;
        car.ShowOnGround(false);
        car.SetSpeed(4, 4);
        car.anim.SetBool("isLowSpeed", false);
    }

    static void EndGlide()
    {
        car.SetBoth("openSan", false);
        RunnerSound.Play(RoadSounds.Landing);
        RunnerSound.Stop(RoadSounds.Wind);
        PowerManager.Instance.isBegin = true;
        car.leftTween.Restart("14");
        car.ShowOnGround(true);
        car.SetSpeed(car._speedBase, 4);
    }

    void Startle()
    {
        RunnerSound.Play(RoadSounds.Birds);
        foreach (var flight in Object.GetAllInChildren<TweenAnimation>()) flight.Restart();
    }

    void Collect()
    {
        Transform.SetParent(null);
        car.fireEffect?.Stop();
        car.fireEffect?.Play();
        RunnerSound.Play(RoadSounds.Rocket, pitch: Row?.Catch() ?? 1);
        zhangaiMesh?.Enabled = false;
        ScoreManager.Instance.PlayTween();
        PropsPools.Instance.DeSpawn(Object, type);
    }
}
