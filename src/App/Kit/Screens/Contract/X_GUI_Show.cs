/*
 * Draws a column of text lines on each GUI pass, or nothing while there is no main camera. The
 * order of the Show calls is the order on screen.
 */
using Lumetto.Zorbly.X_SYS;

/// <summary>Shows developers where the finger and its own object are.</summary>
public class X_GUI_Show : Component
{
    const float line = 40;

    static readonly GuiStyle green = new() { Color = Color.Green, FontSize = 15 };

    protected override void OnGui()
    {
        if (Camera.Main is not { } camera) return;
        var finger = Input.MousePosition;
        float row = 20;
        Show($"Screen pixels: {Screen.Width}:{Screen.Height}");
        Show($"Mouse position: {finger}");
        Show($"Input mousePosition: {finger}");
        // Minus the camera's z is its distance to the plane z = 0: a camera at z -10 gives 10.
        Show($"World position: {camera.ScreenToWorld(new(finger, -camera.Transform.Position.Z)):F3}");
        Show($"this world position: {Transform.Position}");
        Show($"this screen position: {this.WorldToScreenPos(Transform.Position, camera)}");
        Show($"Iput.touchCount: {Input.Touches.Count}", green);

        // Moves the shared row down after drawing, so labels start at 20, 60, 100.
        void Show(string text, GuiStyle? style = null)
        {
            Gui.Label(new(20, row, 900, line), text, style);
            row += line;
        }
    }
}
