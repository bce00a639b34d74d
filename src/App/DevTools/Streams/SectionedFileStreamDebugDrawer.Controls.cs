/*
 * Draws the last row of the drawer and turns the mouse into changes of its state. DrawControls
 * runs at the end of OnGui: a press starts a drag through Grip, and Follow then sets the scale or
 * offset that the next OnGui lays everything out with.
 */
namespace Lumetto.Yiro.Downloading;

public partial class SectionedFileStreamDebugDrawer
{
    static Vector2 Pointer => new(Input.MousePosition.X, Screen.Height - Input.MousePosition.Y);

    void DrawControls(Rect row)
    {
        float width = (row.Width - 5 * Pix(gap)) / 6;
        Rect Place(int index) => row with { X = row.X + index * (width + Pix(gap)), Width = width };

        bool isOnButton = true;
        if (Gui.Button(Place(0), "<", button)) ChangeTextMode((int)textMode - 1);
        else if (Gui.Button(Place(1), textModeShuffle ? "SH:Y" : "SH:N", button)) textModeShuffle = !textModeShuffle;
        else isOnButton = false;
        if (Gui.Button(Place(2), ">", button)) ChangeTextMode((int)textMode + 1);
        Gui.Box(Place(3), "SCL", button);
        Gui.Box(Place(4), "MOV", button);
        if (Gui.Button(Place(5), "X", button)) Enabled = false;

        if (Input.WentDown()) Grip(Place(3).Contains(Pointer) ? Drag.Scaling : Place(4).Contains(Pointer) ? Drag.Moving : Drag.None);
        if (drag != Drag.None || Input.WentUp() && !isOnButton) pointed = Pointer;
        Follow();
    }

    void Grip(Drag what)
    {
        // Follow reckons from these starting values, so a drag doesn't add up its own steps.
        drag = what;
        dragStart = Pointer;
        startScale = scale;
        startMoved = moved;
    }

    void Follow()
    {
        var way = Pointer - dragStart;
        if (drag == Drag.Moving) moved = startMoved + way;
        // Only the sign comes from way.X: 400 pixels straight to the right on 1280 by 720 add 1.5
        // * 400 / 1469, about 0.41.
        if (drag == Drag.Scaling) scale = MathF.Max(0.2f, startScale + MathF.Sign(way.X) * 1.5f * way.Length() / new Vector2(Screen.Width, Screen.Height).Length());
        if (!Input.IsDown()) drag = Drag.None;
    }
}
