using Lumetto.Zorbly.Mellowby.Barbecue;

namespace Zorbly.Street;

/// <summary>
/// A corn cob: dragged onto the skewer it goes to the grill at once, and in the end to the plate. It keeps to the same
/// rules as the slices of cucumber.
/// </summary>
public sealed class GrillFood : Component, IBeginDrag, IDrag, IEndDrag
{
    const float lift = 0.25f;         // while it is held
    const float grillScale = 0.36f;   // size on the grill
    const float plateScale = 0.32f;   // size on the plate
    const float onBars = -0.118f;     // height of the grill, in the table's own space

    public Camera Camera = null!;

    /// <summary>Its own stick, which it gets on the skewer.</summary>
    public SceneObject Stick = null!;
    public AudioClip? Lifted, Skewered;

    /// <summary>By what part of its size it grows while it is roasted.</summary>
    public float Swelling;

    /// <summary>How brown it is in the end. Vegetables get 1 and the marks of the grid.</summary>
    public float Browned = 1;

    /// <summary>How long the food has been roasted; it browns with that.</summary>
    public Image? ProgressBar;

    BBQManager manager = null!;
    Vector3 home;
    bool isHeld, isOnSkewer, isOnPlate;

    public bool IsOnSkewer => isOnSkewer;
    public bool IsOnPlate => isOnPlate;

    bool CanMove => manager.currOnState == onObjectState.CanMove && (manager.currBBQStep == BBQStep.ChuanYM ? !isOnSkewer : manager.currBBQStep == BBQStep.DragToPlate && !isOnPlate);

    protected override void OnStarted()
    {
        manager = BBQManager.Instance;
        home = Transform.Position;
        Stick.Active = false;
        manager.currDegree += TakeSauce;
    }

    protected override void OnDestroyed() => manager?.currDegree -= TakeSauce;

    protected override void OnFrame()
    {
        if (manager.currBBQStep != BBQStep.RoastYM || ProgressBar == null) return;
        Get<Renderer>()?.Material.SetFloat("_Degree", ProgressBar.FillAmount * Browned);
        if (Swelling > 0) Transform.LocalScale = new(grillScale * (1 + Swelling * ProgressBar.FillAmount));
    }

    void TakeSauce(YMDregree degree)
    {
        if (degree == YMDregree.TuJiang) Get<Renderer>()?.Material.ColorTo(Color.Hex(0xffe2a8), 1);
    }

    public void OnBeginDrag(PointerEvent drag)
    {
        if (!CanMove) return;
        isHeld = true;
        Tweens.Of(Transform).Kill();
        home = home with { Y = Transform.Position.Y };
        if (isOnSkewer) home = Transform.Position;
        Transform.Position += new Vector3(0, lift, 0);
        Audio.Play(Lifted);
    }

    public void OnDrag(PointerEvent drag)
    {
        if (!isHeld) return;
        var (origin, direction) = Camera.ScreenRay(drag.Position);
        if (MathF.Abs(direction.Y) > 1e-4f) Transform.Position = origin + direction * ((Transform.Position.Y - origin.Y) / direction.Y);
    }

    public void OnEndDrag(PointerEvent drag)
    {
        if (isHeld) Transform.MoveTo(home, 0.5f);
        isHeld = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!isHeld) return;
        if (other.Name == "Cube" && !isOnSkewer) StartRoutine(GoToGrill());
        else if (other.Name == "panziCollider") StartRoutine(GoToPlate());
    }

    IEnumerator GoToGrill()
    {
        (isHeld, isOnSkewer) = (false, true);
        Tweens.Of(Transform).Kill();
        manager.OnStateAction(onObjectState.onChuan);
        Audio.Play(Skewered);
        Stick.Active = true;
        yield return Transform.ScaleTo(grillScale * 1.25f, 0.15f).Yoyo(2);
        Transform.ScaleTo(grillScale, 0.4f);
        // The first places are meant for rows of slices, which begin there and are thicker.
        yield return Transform.LocalMoveTo(manager.r_YMPos[manager.PosNum] with { Y = onBars, Z = manager.r_YMPos[^1].Z }, 0.8f);
        manager.PosNum++;
        manager.OnStateAction(onObjectState.CanMove);
    }

    IEnumerator GoToPlate()
    {
        (isHeld, isOnPlate) = (false, true);
        Tweens.Of(Transform).Kill();
        manager.OnStateAction(onObjectState.onDragtoPlate);
        Transform.ScaleTo(plateScale, 0.3f);
        yield return Transform.LocalMoveTo(manager.completeYMPos[manager.PosNum], 0.5f);
        manager.PosNum++;
        if (manager.PosNum < 4) manager.OnStateAction(onObjectState.CanMove);
        else
        {
            manager.PosNum = 0;
            manager.OnStepAction(BBQStep.Show);
        }
    }
}
