using Lumetto.Zorbly.X;

namespace Lumetto.Zorbly.Universal;

/// <summary>Shows a child where to touch: a circle that waits for a tap, or a hand that drags. Places are points of the screen.</summary>
public class CanvsTipper : Singleton<CanvsTipper>
{
    static readonly Vector3 besideCircle = new(30, -60, -50);

    [Authored] EnumHandTipState state;
    public EnumHandTipState State => state;

    public SceneObject TipCircleEffect = null!;

    /// <summary>Shows the circle and the hand, and nothing else.</summary>
    public Camera TipCamera = null!;
    public TipperHand Hand = null!;

    Action? ClickAction;

    /// <param name="position">Its z is the distance from the camera.</param>
    /// <param name="action">For the tap. Without one, the last stays.</param>
    public void ShowTip(Vector3 position, Action? action = null)
    {
        ClickAction = action ?? ClickAction;
        TipCamera.Object.Active = true;
        TipCircleEffect.Transform.Position = TipCamera.ScreenToWorld(position);
        TipCircleEffect.Active = true;
        XSoundControl.Instance?.PlaySound("010001互动提示出现");
    }

    public void ShowHandThenMove(Vector3 start, Vector3 end)
    {
        TipCamera.Object.Active = true;
        Hand.Object.Active = true;
        Hand.TipMove(TipCamera.ScreenToWorld(start), TipCamera.ScreenToWorld(end));
    }

    public void HandMiss() => Hand.Object.Active = false;

    /// <param name="time">For callers.</param>
    public void StartTipTime(float time) => state = EnumHandTipState.WaitTip;

    protected override void OnCreated()
    {
        base.OnCreated();
        EventTriggerListener.Get(TipCircleEffect).onClick += OnClick;
        TipCircleEffect.Active = TipCamera.Object.Active = Hand.Object.Active = false;
    }

    void OnClick(SceneObject circle)
    {
        TipCamera.Object.Active = TipCircleEffect.Active = false;
        XSoundControl.Instance?.PlaySound("010002点击互动");
        ClickAction?.Invoke();
    }

    /// <summary>Points at the circle with the finger that lies below this, if there is one.</summary>
    public void TipFingerClick()
    {
        if (Transform.Find("点击手指引导") is not { } finger) return;
        finger.Object.Active = true;
        finger.Position = TipCircleEffect.Transform.Position + besideCircle;
    }
}
