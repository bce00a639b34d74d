/*
 * Lets a zone on the road set off one effect when a collider tagged Player enters, chosen by the
 * zone's type in OnTriggerEnter. Most cases only pass the call on to the camera, the sounds or the
 * car. Slowing and restoring time are a pair on separate zones: SlowTime takes away control and
 * exhaust, and RestoreTime gives them back through Refresh. The state they change belongs to the
 * shared car and managers, so it outlasts the zone's own call.
 */
using Lumetto.Product;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>An invisible zone across the road. It acts each time the car drives in.</summary>
public class TriggersManager : Component
{
    public enum TriggerType
    {
        上坡 = 0, 平缓 = 1, 下坡 = 2, 火车触发点 = 3, 炮仗 = 4, 烟花 = 5, 时间减速 = 6, 时间减速恢复 = 7,
        光圈 = 8, 光圈声音 = 9, 再一次 = 10, 终点提示 = 11, None = 12, 场景环绕火车 = 13,
    }

    /// <summary>Path points from the car to a new charge prop.</summary>
    const int chargeDistance = 20;

    public TriggerType type;
    public Zhangai? zhangai;
    public float timeScale = 1;

    /// <summary>Trains that run in circles once they are let go.</summary>
    public SceneObject? huocheTemplate;
    [NotAuthored] public Animator? anim;

    /// <summary>Where the firework goes, under this zone.</summary>
    public Vector3 position, rotation;
    public float scale = 1;
    public Transform? belongFire;
    public string lightingIndex = "";

    static DriveCar car => DriveCar.Instance;

    /// <summary>Gives the car back its exhaust and to the child its control.</summary>
    public void Refresh()
    {
        car.stopAllControl = false;
        foreach (var exhaust in EffectManager.Instance._weiqi) exhaust.Active = true;
    }

    /// <summary>
    /// Looked up once. If belongFire is set later, anim stays null and SetOffFirework plays the
    /// particles without the animation.
    /// </summary>
    protected override void OnCreated() => anim = belongFire?.Get<Animator>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        // None has no case, so a zone of that type does nothing.
        switch (type)
        {
            case TriggerType.上坡: TestUpAndDown.Instance.UpBtn(); break;
            case TriggerType.平缓: TestUpAndDown.Instance.BackBtn(); break;
            case TriggerType.下坡: TestUpAndDown.Instance.DownBtn(); break;
            case TriggerType.火车触发点:
                zhangai?.canMove = true;
                RunnerSound.Play(RoadSounds.Train);
                break;
            case TriggerType.炮仗:
                // Stopped first, so that the effect begins anew even if it is still playing from
                // an earlier zone.
                car.fireEffect?.Stop();
                car.fireEffect?.Play();
                RunnerSound.Play(RoadSounds.Rocket);
                Get<MeshRenderer>()?.Enabled = false;
                ScoreManager.Instance.PlayTween();
                break;
            case TriggerType.烟花: SetOffFirework(); break;
            case TriggerType.时间减速: SlowTime(); break;
            case TriggerType.时间减速恢复: RestoreTime(); break;
            case TriggerType.光圈:
                // lightingIndex is joined to the sound's name, so rings can differ in what they
                // play.
                RunnerSound.Play(RoadSounds.RingStar + lightingIndex, once: true);
                RunnerSound.Play(RoadSounds.RingMagic);
                CommonUtility.PlayTransformAllParticle(Transform[0]);
                CommonUtility.PlayTransformAllParticle(EffectManager.Instance._hitGuangquan);
                break;
            case TriggerType.光圈声音: RunnerSound.Play(RoadSounds.RingAhead); break;
            case TriggerType.再一次:
                // The flag lives in the PowerManager, not in the zone: once one zone has set it,
                // others of this type do nothing until it is cleared elsewhere.
                if (PowerManager.Instance.isEntered) break;
                PowerManager.Instance.isEntered = true;
                car.CalculateRotationOfProps(chargeDistance);
                break;
            case TriggerType.终点提示: RunnerSound.Say(RoadSounds.AlmostThere); break;
            case TriggerType.场景环绕火车: huocheTemplate?.Active = true; break;
        }
    }

    void SetOffFirework()
    {
        RunnerSound.Play(RoadSounds.Firework);
        // Without a firework the zone still makes its sound.
        if (belongFire == null) return;
        // The parent comes first, because the local place, turn and size below are measured from
        // it.
        belongFire.SetParent(Transform);
        belongFire.LocalPosition = position;
        belongFire.LocalEuler = rotation;
        belongFire.LocalScale = new(scale);
        anim?.Play("烟花特效", 0, 0);
        CommonUtility.PlayTransformAllParticle(belongFire);
    }

    /// <summary>Time to look at the car.</summary>
    void SlowTime()
    {
        foreach (var animator in (Animator[])[car.anim, car.fenfenAnim])
        {
            // Keeps the show at its normal pace while the game slows: at a timeScale of 0.2, an
            // animation in game time would take five times as long.
            animator.IsInRealTime = true;
            animator.Play("车展示反馈");
        }
        Time.Scale = timeScale;
        car.stopAllControl = true;
        foreach (var exhaust in EffectManager.Instance._weiqi) exhaust.Active = false;
        TestUpAndDown.Instance.MoveView(-0.87f, 0.87f, 0.5f);
    }

    void RestoreTime()
    {
        car.SetSpeed(car._speedBase, 1);
        car.anim.IsInRealTime = false;
        car._currentCarModel.Transform[0].Object.Active = true;
        NativePluginEventHandler.StartTime();
        car.leftTween.Restart("14");
        car.shadow?.Active = true;
        // Returns what SlowTime took: stopAllControl is cleared and the exhausts come back.
        Refresh();
        TestUpAndDown.Instance.MoveView(0.5f, 2.5f, 0.5f);
    }
}
