using Lumetto.CodingTools;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>Something that is dragged to the mixer and pours itself in once it is there.</summary>
public abstract class MixDragbase : Component, IPointerDown, IDrag, IPointerUp
{
    public Camera? _miancamera;

    /// <summary>Where in the mixer it pours.</summary>
    public Transform? targetTra;
    [NotAuthored] public bool isDrag;
    [NotAuthored] public SceneObject? CurrentDragObj;

    /// <summary>It pours by itself; the finger has no say.</summary>
    [NotAuthored] public bool canPour;
    protected Vector3 origiPos;

    float _distance;
    Vector2 _offset;

    protected static MixStoshSection Section => MixingStoshControl.Instance.mixstoshSection;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (isDrag || pointer.Pointer > 1 || canPour) return;
        isDrag = true;
        CurrentDragObj = Object; // also if the finger is on what lies in it
        var shown = _miancamera!.WorldToScreen(Transform.Position);
        _offset = pointer.Position - new Vector2(shown.X, shown.Y);
        _distance = Vector3.Distance(_miancamera.Transform.Position, Transform.Position) - _miancamera.Near;
        Follow(pointer.Position);
        PointerDownHandle(pointer);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isDrag) Follow(pointer.Position);
        else if (pointer.Pointer > 1) return;
        DragBaseHandle(pointer);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        isDrag = false;
        CurrentDragObj = null;
        PointerUpHandle(pointer);
    }

    protected virtual void PointerDownHandle(PointerEvent pointer) { }
    protected virtual void PointerUpHandle(PointerEvent pointer) { }
    protected virtual void DragBaseHandle(PointerEvent pointer) { }

    protected virtual void OnResumed()
    {
        isDrag = false;
        CurrentDragObj = null;
    }

    protected override void OnPaused(bool paused) { if (!paused) OnResumed(); }

    /// <summary>Near enough on the ground plan, and not beyond the mixer's middle.</summary>
    protected bool IsOverMixer(float limit, float margin)
    {
        Vector3 place = Transform.Position, target = targetTra!.Position;
        return new Vector2(place.X - target.X, place.Z - target.Z).Length() < limit && place.X < target.X - margin;
    }

    /// <summary>Takes the thing out of the child's hand and tilts it over the mixer.</summary>
    protected void Tilt(float seconds, Action poured)
    {
        isDrag = false;
        canPour = true;
        if (Get<BoxCollider>() is { } body) body.Enabled = false;
        var pose = Transform.GetTransformInformation("倒")!;
        Transform.MoveTo(pose.position, seconds);
        Transform.RotateTo(pose.eulerAngles, seconds).OnEnd(poured);
    }

    void Follow(Vector2 finger)
    {
        var (from, way) = _miancamera!.ScreenRay(finger - _offset);
        CurrentDragObj!.Transform.Position = from + way * _distance;
    }
}
