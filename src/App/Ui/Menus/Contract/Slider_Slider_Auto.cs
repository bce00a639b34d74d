using X_UI;

namespace X_TOOLS;

/// <summary>Lets a list run down by itself. A drag stops it; a tap on an item marks the item, and the list goes on a second later.</summary>
public class Slider_Slider_Auto : Component
{
    const float growing = 0.5f;

    public bool IfCanMove;

    /// <summary>Whether it waits to go on after a tap, and for how many seconds by now.</summary>
    [NotAuthored] public bool IfClock;
    [NotAuthored] public float clock_now;

    /// <summary>Seconds after a tap.</summary>
    public float clock_target = 1;

    /// <summary>The share of the list for a second.</summary>
    public float scroll_speed = 0.1f;

    UIScrollerBase? ScrollerBase;
    SceneObject? ClickObj;

    /// <summary>For the items' buttons. An item's first child is its mark.</summary>
    public void OnButtonClick(SceneObject clickObj)
    {
        if (ClickObj != null) ClickObj.Transform[0].ScaleTo(0, growing);
        Halt();
        IfClock = true;
        ClickObj = clickObj;
        DebugBuild.Log("you  click :" + clickObj.Name);
        var mark = clickObj.Transform[0];
        Tweens.Of(mark).Kill();
        mark.Object.Active = true;
        mark.LocalScale = Vector3.Zero;
        mark.ScaleTo(1, growing);
    }

    public void OnSliderDragBegin()
    {
        DebugBuild.Log("u OnSliderDragBegin");
        Halt();
    }

    public void OnSliderDragEnd() => DebugBuild.Log("u OnSliderDragEnd");
    public void OnSliderPointDown() => DebugBuild.Log("u OnSliderPointDown");
    public void OnSliderPointUp() => DebugBuild.Log("u OnSliderPointUp");

    void Halt()
    {
        IfCanMove = IfClock = false;
        clock_now = 0;
    }

    protected override void OnCreated() => ScrollerBase = Get<UIScrollerBase>();
    protected override void OnEnabled() => IfCanMove = true;
    protected override void OnDisabled() => IfCanMove = false;

    protected override void OnPhysicsStep()
    {
        if (IfCanMove && ScrollerBase != null)
        {
            float next = ScrollerBase.Value - Time.PhysicsStep * scroll_speed;
            ScrollerBase.Value = next > 0 ? next : 1;
        }
        if (!IfClock || (clock_now += Time.PhysicsStep) < clock_target) return;
        Halt();
        IfCanMove = true;
    }
}
