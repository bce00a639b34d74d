using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>Shows a child that plays for the first time what to do: a finger that drags or taps, and masks that leave one thing free.</summary>
public sealed class Fishtip : Singleton<Fishtip>
{
    /// <summary>The finger that drags, and the one that taps.</summary>
    public SceneObject[] Mousetip = new SceneObject[2];

    /// <summary>Where the dragging finger rests.</summary>
    [NotAuthored] public Vector3 startPos;

    /// <summary>Seconds for one way of the finger.</summary>
    [NotAuthored] public float DurationTime = 0.5f;

    /// <summary>So many ways; -1 goes on and on.</summary>
    public int MoveCount = -1;

    // Only at the pond.
    public SceneObject? readyImage, ShowtargetMask, ShowturntableMask;

    /// <summary>Where the first fish waits, and how it is turned.</summary>
    public Transform? firstTargetFish;
    public Camera? _tipcamera;

    public void Init() { }

    public void Enter(Transform tf, Vector3 dir, float time) => Enter(tf.Position, dir, time);

    /// <summary>A finger that drags from a place, again and again.</summary>
    internal void Enter(Vector3 from, Vector3 dir, float time)
    {
        clickExit();
        var finger = Point(Mousetip[0], from);
        DurationTime = time;
        Tweens.Of(finger).Kill();
        finger.MoveTo(finger.Position + dir, time).Ease(Ease.Linear).Yoyo(MoveCount);
    }

    public void Exit()
    {
        var finger = Mousetip[0].Transform;
        Tweens.Of(finger).Kill();
        finger.Position = startPos;
        finger.Object.Active = false;
        this.CancleInvokeAllWait();
    }

    public void clickEnter(Transform tf) => clickEnter(tf.Position);

    internal void clickEnter(Vector3 place)
    {
        Mousetip[0].Active = false;
        Point(Mousetip[1], place);
    }

    public void clickExit() => Mousetip[1].Active = false;

    public void WaitForSecondsToEnter(float wait, Transform tf, Vector3 dir, float time) => this.InvokeWaitForSeconds(() => Enter(tf, dir, time), wait);

    internal Vector3 FirstCast => SceneObject.Find("敲湖面提示点")!.Transform.Position;

    /// <summary>The first cast: a finger on the lake, and nothing else to press.</summary>
    public void ShowFirstPlay()
    {
        readyImage!.Active = false;
        ShowtargetMask!.Active = true;
        ((RectTransform)ShowtargetMask.Transform).AnchoredPosition = FishingUI.Instance.GetUIPosition(FirstCast);
        FishingUI.Instance.button!.IsInteractable = false;
        clickEnter(FirstCast);
        AudioManager.PlayVoiceForDescription(Voices.TapWater);
    }

    public void Showturntable(bool show)
    {
        ShowturntableMask!.Active = show;
        ShowturntableMask.Transform.Position = FishingTurntable.Instance.rotateTram!.Position;
        FishingTurntable.Instance.GuideRotate!.Active = show;
        FishingUI.Instance.button!.IsInteractable = !show;
        CancelCalls(nameof(Playtipsound));
        if (!show) return;
        Playtipsound();
        CallRepeatedly(nameof(Playtipsound), 5, 5);
    }

    public void Playtipsound() => AudioManager.PlayVoiceForDescription(Voices.TurnWheel);

    /// <summary>One of the two strongest kinds waits where the first cast goes.</summary>
    public void Producefirstfish()
    {
        var model = GofishingControl.Instance.fishcustomtarget!.Current.AllkindsFish[Chance.Range(6, 8)].fishModel!;
        var fish = model.Copy(firstTargetFish!.Position, Quaternion.Identity);
        fish.Name = "firstfish";
        fish.Active = true;
        fish.Transform.RotateTo(firstTargetFish.Rotation, 1);
        fish.Get<FishMoving>()!.Waits = true;
        fish.Get<FishMoving>()!.Changedestination(firstTargetFish.Position);
        GofishingControl.Allfishlist.Add(fish);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Above everything else that the screen shows.
        if (SceneObject.First<FishingUI>()?.Transform.Find("抛鱼钩") is { } hook) hook.MoveToEnd();
    }

    protected override void OnStarted()
    {
        startPos = Mousetip[0].Transform.Position;
        if (FishGameControl.currentGamestate == FishGameState.钓鱼) PlaceFirstFish();
    }

    protected override void OnFrame()
    {
        if (FishGameControl.currentGamestate != FishGameState.钓鱼 || !Input.WentDown() || !ShowtargetMask!.Active) return;
        if (!Physics.RaycastAll(_tipcamera!.ScreenRay(Input.MousePosition)).Any(static hit => hit.Object.Name == "中心点")) return;
        Drawfishline.Instance.firstPlay();
        ShowtargetMask.Active = false;
        FishingUI.Instance.button!.IsInteractable = true;
    }

    void PlaceFirstFish() => firstTargetFish!.Position = SceneObject.Find("第一次目标鱼点")!.Transform.Position;

    static Transform Point(SceneObject finger, Vector3 place)
    {
        finger.Transform.Position = place;
        finger.Active = true;
        return finger.Transform;
    }
}
