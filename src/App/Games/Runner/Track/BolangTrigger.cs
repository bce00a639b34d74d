using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>
/// The way onto the waves: the car finds its way itself from here on. A trigger that is named as a camera point sets the waves
/// in motion and pulls the camera in.
/// </summary>
public class BolangTrigger : Component
{
    const string cameraPoint = "相机设置点", lastWaves = "最后一个波浪";

    /// <summary>Where the lanes lead: left, middle, right.</summary>
    public Transform[] target = [];
    [NotAuthored] public GroundAgent? nav;

    /// <summary>Holds the ground that moves.</summary>
    public SceneObject? meshBuilder;
    public Animator[] anim = [];

    /// <summary>Which row of points the path store uses.</summary>
    public int bolangIndex;

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.Digit9)) nav?.TurnsObject = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        if (Name == cameraPoint) SetWaves();
        else
        {
            nav = other.Object.Get<GroundAgent>();
            StartRoutine(TakeOver());
        }
    }

    IEnumerator TakeOver()
    {
        var car = DriveCar.Instance;
        car.StopAllRoutines();
        car.isInBolang = true;
        car.targetPos = target;
        car.isSpeedUp = false;
        car.bolangSpeed = nav!.Speed;
        yield return Wait.EndOfFrame;
        yield return Wait.PhysicsStep;
        nav.Enabled = true;
        car.useAutoMove = PositionHelp.Instance.useAutoMove = false;
        yield return Wait.EndOfFrame;
        car.HeadForLane();
        PositionHelp.Instance.Transform.Position = target[1].Position;
    }

    void SetWaves()
    {
        PathManager.Instance.currentBolang = bolangIndex;
        meshBuilder?.Active = true;
        foreach (var waves in anim.Take(2)) waves.Play("移动");
        if (Transform.Parent?.Name == lastWaves) PowerManager.isShowPowerProps = true;
        var (body, aim) = (TestUpAndDown.Instance.transposer, TestUpAndDown.Instance.conposer);
        Tweens.Change(() => aim.DeadZoneWidth, 0, 0.8f, width => aim.DeadZoneWidth = width).OwnedBy(this);
        Tweens.Change(() => body.FollowOffset.Z, 2, 1, z => body.FollowOffset.Z = z).OwnedBy(this);
    }
}
