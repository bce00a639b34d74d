using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The hook and its line: cast in an arc to where the child taps the water, drawn in, or held by a fish.</summary>
public sealed class Drawfishline : Singleton<Drawfishline>
{
    /// <summary>Seconds that the hook takes back to the rod.</summary>
    const float back = 0.7f;

    /// <summary>How large the bait is in the water, where it's far away.</summary>
    const float afloat = 4;

    /// <summary>The rod's tip.</summary>
    public Transform? endPos;
    public SceneObject? clickEffect;

    /// <summary>The line in flight.</summary>
    public LineRenderer? fishRender;

    /// <summary>The straight line.</summary>
    public LineRenderer? backLinereder;

    /// <summary>Forward, in units a second.</summary>
    public float speed = 1;

    /// <summary>A tap on the water casts.</summary>
    [NotAuthored] public bool canLunchbait;

    /// <summary>The straight line follows the hook.</summary>
    [NotAuthored] public bool isBack;

    /// <summary>There has been a cast since the last catch.</summary>
    [NotAuthored] public bool haveLine;

    /// <summary>Towards this the wheel pulls a fish that fights.</summary>
    public Transform? Pull;

    Transform? LunchbaitPos, start;
    Vector3 target;
    float g, verticalSpeed, time;
    Routine? swing;

    /// <summary>The hook flies; it is being drawn in; it is about to fly.</summary>
    bool isBait, isRod, reLunchbait;

    public Transform? origin { get; set; }
    public float target_z => target.Z;
    /// <summary>A tap on the water casts now.</summary>
    internal bool CanCast => canLunchbait && Pond.currentSection == FishSection.钓鱼中 && !Pond.isArrival && !Pond.IsEnding && !GofishingControl.IsComplete;
    public bool IsAtRod => Transform.LocalPosition == default;

    static GofishingControl Pond => GofishingControl.Instance;

    /// <summary>The first cast, to where the hint has shown.</summary>
    public void firstPlay()
    {
        target = SceneObject.Find("敲湖面提示点")!.Transform.Position with { Y = 0 };
        if (FirstGame.IsOn) Fishtip.Instance.clickExit();
        changePos();
        haveLine = true;
    }

    /// <summary>The finch turns to the place and swings the rod.</summary>
    public void changePos()
    {
        AudioManager.PlaySound(Sounds.Cast);
        Pond.fenfen!.FaceTo(target with { Y = Pond.fenfen!.Position.Y }, 0.5f);
        FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.抛线);
        swing?.Stop(); // who taps twice casts once
        swing = this.InvokeWaitForSeconds(() => reLunchbait = true, 0.7f);
    }

    public void LaunchBaiting()
    {
        if (FishingUI.Instance.isGameOver) return;
        Transform.SetParent(LunchbaitPos);
        Transform.LocalPosition = default;
        g = target.Z < 3.5f ? 11 : 13;
        verticalSpeed = g * (Vector3.Distance(Transform.Position, target) / speed * 0.5f);
        time = 0;
        backLinereder!.Positions.Clear();
        Transform.LookAt(target);
        isBait = true;
        fishRender!.Positions.Clear();
        fishRender.Positions.Add(endPos!.Position);
    }

    /// <summary>Draws the hook in.</summary>
    public void FishingRod(Action? callback = null)
    {
        Object.SetLayer(Layers.Default, true);
        PullToRod();
        Transform.SetParent(origin);
        AudioManager.PlaySound(Sounds.TakeLine);
        fishRender!.Positions.Clear();
        CancelCalls();
        isBait = false;
        isRod = true;
        time = 0;
        Tweens.Of(Transform).Kill();
        Transform.LocalMoveTo(default, back).OnEnd(() =>
        {
            AudioManager.StopSound(Sounds.TakeLine);
            isRod = false;
            Transform.LocalScale = Vector3.One;
            callback?.Invoke();
        });
    }

    /// <summary>
    /// The wheel pulls a fish straight to the finch, towards a point far behind it. The farther that is, the stronger the wheel: towards
    /// the rod's tip alone, a whirlpool would hold the fish.
    /// </summary>
    /// <param name="depth">Where the point lies along z.</param>
    internal void PullToFinch(Vector3 fish, float depth)
    {
        var way = (Pond.endPoint[0].Position + Pond.endPoint[1].Position) / 2 - fish;
        Pull!.Position = new(fish.X + way.X * (depth - fish.Z) / MathF.Max(2, way.Z), 0, depth);
        if (origin == start) origin = Pull; // or others have chosen where to
    }

    /// <summary>From now on to the rod's tip.</summary>
    internal void PullToRod()
    {
        if (origin == Pull) origin = start;
    }

    internal void HideLine() => fishRender!.Enabled = backLinereder!.Enabled = false;

    public void Init()
    {
        isBack = false;
        canLunchbait = true;
        haveLine = false;
    }

    /// <summary>The fish hangs on the rod now.</summary>
    public void RaiseLine()
    {
        Transform.SetParent(origin);
        Transform.LocalPosition = default;
        Transform.LocalScale = Vector3.One;
        isBack = true;
    }

    public void ChangeLunchPosition(Vector3 point)
    {
        Transform.Position = point;
        Draw(backLinereder!, endPos!.Position, point);
    }

    /// <summary>The hook goes where the fish's mouth goes.</summary>
    public void ChangeFishLine()
    {
        fishRender!.Positions.Clear();
        Draw(backLinereder!, endPos!.Position, origin!.Position);
        if (GofishingControl.targetFish?.Get<FishMoving>()?.fishMouth is { } mouth) Transform.SetParent(mouth);
    }

    /// <summary>Asks again whether a fish has come near.</summary>
    public void repeatjudgeRange()
    {
        if (Pond.isRange(target)) CancelCalls();
    }

    protected override void OnStarted()
    {
        origin = start = SceneObject.Find("鱼线起点")!.Transform;
        LunchbaitPos = SceneObject.Find("抛线位置")!.Transform;
        canLunchbait = !FirstGame.IsOn;
    }

    protected override void OnFrame()
    {
        if (reLunchbait && !isRod)
        {
            reLunchbait = false;
            LaunchBaiting();
        }
        if (Input.WentDown()) Tap();
        if (isBait && target != default && Transform.Position.Y <= target.Y + 0.11f && time > 0) Land();
        if (FishingUI.Instance.isGameOver) return;
        if (isBait) Fly();
        if (fishRender!.Positions.Count > 0) Hang();
    }

    /// <summary>After the rod has moved, or the line would begin beside its tip.</summary>
    protected override void OnLateFrame()
    {
        if (fishRender!.Positions.Count == 0) Draw(backLinereder!, endPos!.Position, Transform.Position);
    }

    void Tap()
    {
        if (!CanCast) return;
        // What lies on the screen, the finch and the tub want their touches for themselves.
        if (Pointers.Cast(Input.MousePosition).Object is { } over && (over.Transform is RectTransform || over.GetInParents<IPointerDown>() is not null)) return;
        // Invisible areas lie over the water.
        var hit = Array.Find(Physics.RaycastAll(Camera.Main!.ScreenRay(Input.MousePosition)), static hit => IsWater(hit) || FishOf(hit) is not null);
        if (hit.Collider is null) return;
        CancelCalls();
        target = (FishOf(hit)?.Transform.Position ?? hit.Point) with { Y = 0 };
        AudioManager.PlaySound(Sounds.TapWater);
        if (IsWater(hit))
        {
            var splash = clickEffect!.Copy(target);
            splash.Active = true;
            splash.Destroy(2);
        }
        if (GofishingControl.targetFish != null) GofishingControl.targetFish.Get<FishMoving>()!.originaldestination(true);
        GofishingControl.targetFish = null;
        if (!haveLine)
        {
            changePos();
            haveLine = true;
            return;
        }
        Pond.RangeEffect!.Active = false;
        if (IsAtRod) changePos();
        else if (isRod)
        {
            Log.Info("正在收线");
            CallLater(nameof(changePos), 1);
        }
        else
        {
            Log.Info("收线");
            FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.收杆);
            FishingRod();
            CallLater(nameof(changePos), 1);
        }
    }

    static FishMoving? FishOf(RayHit hit) => hit.Object.GetInParents<FishMoving>();
    static bool IsWater(RayHit hit) => hit.Object.Name.Contains("可点击区域");

    void Land()
    {
        isBait = false;
        Transform.LocalScale = new(afloat);
        Pond.RangeEffect!.Active = true;
        Pond.RangeEffect.Transform.Position = Transform.Position with { Y = 0 };
        AudioManager.StopSound(Sounds.Cast);
        if (FishBait.Instance.isFrist)
        {
            Transform.Find("鱼饵挂钩")!.Object.Active = false;
            FishBait.Instance.isFrist = false;
        }
        if (FirstGame.IsOn && SceneObject.Find("firstfish") is { } first)
        {
            GofishingControl.targetFish = first;
            first.Get<FishMoving>()!.Changedestination(target);
            return;
        }
        canLunchbait = true;
        if (!Pond.isRange(target)) CallRepeatedly(nameof(repeatjudgeRange), 0.7f, 0.5f);
    }

    void Fly()
    {
        time += Time.Delta;
        Transform.Position += (Transform.Forward * speed + Transform.Up * (verticalSpeed - time * g)) * Time.Delta;
        if (Time.Delta > 0) fishRender!.Positions.Add(Transform.Position);
    }

    /// <summary>The line runs from the rod's tip along the hook's way. When the hook has landed, it sinks until it hangs loose.</summary>
    void Hang()
    {
        const float sinking = 1.6f; // units a second
        var line = fishRender!.Positions;
        var tip = line[0] = endPos!.Position;
        if (isBait) return;
        for (int i = 1; i < line.Count; i++)
        {
            float left = 1 - i / (line.Count - 1f), loose = MathF.Max(0.03f, tip.Y * left * left);
            line[i] = line[i] with { Y = MathF.Max(MathF.Min(line[i].Y, loose), line[i].Y - sinking * Time.Delta) };
        }
    }

    static void Draw(LineRenderer line, Vector3 from, Vector3 to)
    {
        line.Positions.Clear();
        line.Positions.Add(from);
        line.Positions.Add(to);
    }
}
