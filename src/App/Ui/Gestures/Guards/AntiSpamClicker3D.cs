namespace Lumetto.Yiro;

/// <summary>
/// Guards a thing of the scene. It only watches the pointer, so clicks still reach what else listens to them, and while it
/// is locked it sees no press at all. A press that turned or pushed the thing is no click.
/// </summary>
public class AntiSpamClicker3D : ClickGuard
{
    bool isMouseDown;
    Vector2 lastMousePoint;

    protected override void OnFrame()
    {
        bool isPress = Input.WentDown(), isRelease = isMouseDown && Input.WentUp();
        if (!isPress && !isRelease || IsLocked || !UniversalRaycaster.IsOnTop(Object)) return;
        if (clickMode == AntiSpamClickMode.MouseDown)
        {
            if (isPress) Accept();
            return;
        }
        isMouseDown = isPress;
        if (isPress) lastMousePoint = Input.MousePosition;
        else if (Vector2.Distance(lastMousePoint, Input.MousePosition) < Pointers.DragThreshold) Accept();
    }
}
