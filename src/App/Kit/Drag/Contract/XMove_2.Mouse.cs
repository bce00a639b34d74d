/*
 * Polls the mouse in each frame while IfUseMouseDown is set, and moves the object without pointer
 * events. A press that MouseDownPremise accepts sets if_mouse_can_move, and the drag and release
 * steps run only while that flag holds. OnDisabled clears it, and OnEnabled restores it if both
 * fall in the same frame.
 */
namespace Lumetto.Zorbly.X_2;

// Moved by the mouse itself, wherever it was pressed.
public partial class XMove_2
{
    public EnumUpdateMoveState UpdateMoveState;
    public bool IfUseMouseDown;
    public Camera? MouseDownCamera;

    bool if_mouse_can_move;

    protected virtual bool MouseDownPremise(Vector2 mouse) => true;
    protected virtual void MousePointDownEvent(Vector2 mouse) => Log.Info("Mouse Down");
    protected virtual void MouseDragEvent(Vector2 mouse) => Follow(mouse, MouseDownCamera, Ori_Z);
    protected virtual void MouseUpEvent(Vector2 mouse) => Log.Info("Mouse Up");

    /// <summary>It may be pressed, moved and released in one and the same frame.</summary>
    void FollowMouse()
    {
        var mouse = Input.MousePosition;
        if (Input.WentDown() && !HasMoreFingersThan(FingerLimitNumber))
        {
            if_mouse_can_move = MouseDownPremise(mouse);
            UpdateMoveState = if_mouse_can_move ? EnumUpdateMoveState.MousePointDownSuccess : EnumUpdateMoveState.MousePointDownError;
            if (if_mouse_can_move) MousePointDownEvent(mouse);
        }
        if (if_mouse_can_move && !HasMoreFingersThan(FingerLimitNumber))
        {
            UpdateMoveState = EnumUpdateMoveState.MouseMove;
            MouseDragEvent(mouse);
        }
        // The fingers aren't counted here: a second finger halts the movement, but the release
        // still ends it.
        if (!Input.WentUp() || !if_mouse_can_move) return;
        if_mouse_can_move = false;
        UpdateMoveState = EnumUpdateMoveState.MouseUp;
        MouseUpEvent(mouse);
    }
}
