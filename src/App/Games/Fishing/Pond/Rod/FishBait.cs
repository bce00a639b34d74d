/*
 * Brings in a bait of the mixed colour, lets the child drag it to the rod, and opens the fishing
 * section once it hangs there. CreateBait slides the bait in and Offer lights it; Grab, Follow and
 * Drop then carry one drag, driven by OnFrame. A miss sends the bait back to wait again, while a
 * hit parents it to the hook and changes the section. Draging and backhead tell OnLateFrame
 * whether the head follows the bait or returns to rest.
 */
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The bait comes out of the water's edge, and the child hangs it on the hook while the finch watches.</summary>
public sealed class FishBait : Singleton<FishBait>
{
    /// <summary>Sixtieths of a second in which the head turns.</summary>
    const float turning = 20;

    /// <summary>Where along x the bait waits.</summary>
    const float offered = -0.483f;

    /// <summary>By colour, as are the lights that show where it goes.</summary>
    public SceneObject[] _baitList = new SceneObject[4], baitFishrod = new SceneObject[4];
    public Transform? baitTippos;
    public SceneObject? fenfenhead;

    /// <summary>The bait hangs on the hook; cleared when it first falls into the water.</summary>
    [NotAuthored] public bool isFrist;
    [NotAuthored] public bool Draging;
    SceneObject? _baitItem, baitRodeffect, baiteffect;
    Transform? _baitPos;
    float _distance, rotateTime;
    Vector2 _myoffset;
    Vector3 origin, headOriginrotate, headEndrotate;
    bool backhead;

    /// <summary>The bait while it waits for a hand.</summary>
    internal Transform? Offered => !Draging && baiteffect is { IsDestroyed: false, Active: true } ? _baitItem!.Transform : null;

    public void CreateBait()
    {
        Chiosebait();
        // Null only if no colour has matched yet; otherwise an earlier bait slides in again.
        if (_baitItem == null) return;
        this.InvokeWaitForSeconds(() =>
        {
            AudioManager.PlaySound(Sounds.BowlComes);
            _baitItem!.Transform.MoveXTo(offered, 0.5f).Ease(Ease.Linear).OnEnd(() => this.InvokeWaitForSeconds(Offer, 0.1f));
        }, 0.5f);
    }

    /// <summary>The colour that was mixed. Without one the last bait stays.</summary>
    public void Chiosebait()
    {
        int color = BaitColors.IndexOf(MakeFoodcontrol.selectColor);
        if (color < 0) return;
        _baitPos ??= SceneObject.Find("鱼饵出现的点")!.Transform;
        // The light is used twice: the original shows the goal during a drag, and this copy on the
        // bait marks it while it waits.
        baitRodeffect = baitFishrod[color];
        _baitItem = _baitList[color].Copy(_baitPos.Position with { Z = 8.65f }, _baitPos.Rotation);
        _baitItem.Transform.LocalScale = _baitPos.LocalScale;
        _baitItem.Active = true;
        baiteffect = baitRodeffect.Copy(_baitItem.Transform);
        baiteffect.Transform.LocalPosition = default;
        baiteffect.SetLayer(FishBoardDrag.HeldLayer, true);
        baiteffect.Active = false;
    }

    /// <summary>
    /// Needs an earlier Grab, which sets origin. Lighting the bait again also makes Offered return
    /// it, so the hint can come back.
    /// </summary>
    public void BackOrigin()
    {
        _baitItem!.Transform.MoveTo(origin, 0.5f);
        baiteffect!.Active = true;
    }

    public void Playsound()
    {
        // Type 4 is announced only while first_enter is 1; types without a case stay silent.
        string? order = FishGameControl.currentFishType switch
        {
            8 => Voices.Catch8,
            6 => Voices.Catch6,
            4 when Prefs.GetInt("first_enter") == 1 => Voices.Catch4,
            _ => null,
        };
        if (order is not null) AudioManager.PlayVoiceForDescription(order);
    }

    protected override void OnFrame()
    {
        if (Input.WentDown())
        {
            if (!Draging && GofishingControl.Instance.currentSection == FishSection.挂鱼饵) Grab();
        }
        else if (Draging && Input.WentUp()) Drop(Physics.RaycastAll(Camera.Main!.ScreenRay(Input.MousePosition)).Any(static hit => hit.Object.Name.Contains("鱼线起点")));
        else if (Draging) Follow();
    }

    protected override void OnPaused(bool paused)
    {
        // The release may have gone unseen during the pause, so a held bait counts as missed.
        if (!paused && Draging) Drop(isOnHook: false);
    }

    protected override void OnLateFrame()
    {
        if (!Draging && !backhead) return;
        rotateTime += 60 * Time.Delta;
        // Time counts in sixtieths, so the turn takes a third of a second: at 10 the share is 0.5,
        // and from 20 on it stays 1.
        float share = MathF.Min(1, rotateTime / turning);
        var head = fenfenhead!.Transform;
        var now = head.LocalEuler;
        if (backhead)
        {
            // Starts from the last angles of the drag. Angles wrap, so from 350 to 0 the head
            // turns 10 degrees forward, not 350 back.
            head.LocalEuler = new(Angle(headEndrotate.X, 0, share), 0, Angle(headEndrotate.Z, 0, share));
            backhead = share < 1;
            return;
        }
        var way = _baitItem!.Transform.Position - head.Position;
        // Both are zero when the bait lies 90 degrees from Forward and 40 from Up; at 70 and 60
        // degrees, x and z are both 20.
        float x = 90 - AngleBetween(head.Forward, way), z = AngleBetween(head.Up, way) - 40;
        head.LocalEuler = headEndrotate = new(Angle(headOriginrotate.X, x, share), 0, Angle(now.Z, z, share));
    }

    void Offer()
    {
        // Quick hands have it already.
        if (Draging || GofishingControl.Instance.currentSection != FishSection.挂鱼饵) return;
        baiteffect!.Active = true;
        AudioManager.PlayVoiceForDescription(Voices.HangBait);
        if (FirstGame.IsOn) Fishtip.Instance.Enter(baitTippos!, new(-0.8f, -0.39f, 0), 1.5f);
    }

    void Grab()
    {
        var camera = Camera.Main!;
        // The first thing the ray meets must be the bait or something beneath it in the hierarchy.
        if (_baitItem == null || !Physics.Raycast(camera.ScreenRay(Input.MousePosition), out var hit) || !hit.Object.Transform.IsBelow(_baitItem.Transform) && hit.Object != _baitItem) return;
        headOriginrotate = fenfenhead!.Transform.LocalEuler;
        Fishtip.Instance.Exit();
        baitRodeffect!.Active = true;
        // Clearing backhead breaks off a return of the head, which would otherwise win over
        // following the bait.
        baiteffect!.Active = backhead = false;
        Draging = true;
        rotateTime = 0;
        var bait = _baitItem.Transform;
        // Quick hands take it on its way in; let go, it comes to where it can be seen.
        Tweens.Of(bait).Kill();
        // Only x is replaced: a bait caught at x = -1 returns to -0.483, with its own y and z.
        origin = bait.Position with { X = offered };
        _distance = Vector3.Distance(bait.Position, camera.Transform.Position) - camera.Near;
        var shown = camera.WorldToScreen(bait.Position);
        // Keeps the gap between finger and bait, so that the bait doesn't jump to the finger when
        // Follow subtracts it.
        _myoffset = Input.MousePosition - new Vector2(shown.X, shown.Y);
        Follow();
        FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.钓鱼前待机);
    }

    void Follow()
    {
        var (from, way) = Camera.Main!.ScreenRay(Input.MousePosition - _myoffset);
        // The distance stays fixed during the drag, so the bait moves across the view without
        // coming nearer along the ray.
        _baitItem!.Transform.Position = from + way * _distance;
    }

    void Drop(bool isOnHook)
    {
        Draging = baitRodeffect!.Active = false;
        backhead = true;
        rotateTime = 0;
        if (!isOnHook)
        {
            BackOrigin();
            return;
        }
        var hook = SceneObject.Find("鱼饵挂钩")!.Transform;
        // Parented before the move, so the bait belongs to the hook from here on; the section
        // changes only when the move ends.
        _baitItem!.Transform.SetParent(hook);
        AudioManager.PlaySound(Sounds.HangBait);
        _baitItem.Transform.MoveTo(hook.Position, 0.1f).OnEnd(() =>
        {
            _baitItem.Transform.LocalScale = Vector3.One;
            baiteffect!.Active = false;
            _baitItem.SetLayer(Layers.Default, true);
            // It was there to be hit with bait. Now it would keep taps from the water behind it.
            Drawfishline.Instance.origin!.Object.Get<Collider>()?.Enabled = false;
            GofishingControl.Instance.ChangeFishsection(FishSection.钓鱼中);
            // Drawfishline reads this when the hook lands, to hide the hung bait once.
            isFrist = true;
            Playsound();
        });
    }

    /// <summary>
    /// The first vector must have length one. The clamp keeps a rounded dot product such as
    /// 1.0000001 from making Acos return NaN.
    /// </summary>
    static float AngleBetween(Vector3 one, Vector3 other) =>
        float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(one, Vector3.Normalize(other)), -1, 1)));

    /// <summary>The shorter way round.</summary>
    static float Angle(float from, float to, float share) => from + MathF.IEEERemainder(to - from, 360) * share;
}
