namespace Engine;

/// <summary>
/// A plain GUI for debugging, drawn by calling it again in each frame, in <c>OnGui</c> callbacks. Rectangles count from
/// the top left of the screen, in its units.
/// </summary>
public static class Gui
{
    const float titleHeight = 34;
    static readonly Color ground = new(0, 0, 0, 0.55f), face = new(0.25f, 0.25f, 0.3f, 0.9f), lit = new(0.35f, 0.55f, 0.9f, 0.95f);
    static readonly Stack<(Vector2 Origin, Rect? Free)> outer = new();
    static Vector2 origin;
    static Rect? free; // what scroll views around leave to be seen
    static int movedWindow = -1;
    static Vector2 grip, dragged;

    /// <summary>How everything is written unless a call brings a style of its own.</summary>
    public static GuiStyle Style { get; } = new();

    public static void Label(Rect place, string text, GuiStyle? style = null) => Write(place, text, style ?? Style, (style ?? Style).Align);

    /// <summary>A dark ground with a text at its upper edge.</summary>
    public static void Box(Rect place, string text = "", GuiStyle? style = null)
    {
        Fill(place, ground);
        Write(place, text, style ?? Style, TextAlign.UpperCenter);
    }

    public static void Fill(Rect place, Color color) => Draw(place, null, color);
    public static void Draw(Rect place, Texture? texture) => Draw(place, texture, Color.White);

    /// <summary>True in the frame in which it was pressed and let go.</summary>
    public static bool Button(Rect place, string text, GuiStyle? style = null)
    {
        bool isHeld = GuiPointer.IsDown && Has(place, GuiPointer.PressPosition) && Has(place, GuiPointer.Position);
        Fill(place, isHeld ? lit : face);
        Write(place, text, style ?? Style, TextAlign.MiddleCenter);
        return GuiPointer.WentUp && Has(place, GuiPointer.PressPosition) && Has(place, GuiPointer.Position);
    }

    /// <summary>Returns whether it is on now.</summary>
    public static bool Toggle(Rect place, bool isOn, string text, GuiStyle? style = null)
    {
        if (GuiPointer.WentUp && Has(place, GuiPointer.PressPosition) && Has(place, GuiPointer.Position)) isOn = !isOn;
        float size = MathF.Min(place.Height, 28);
        var box = new Rect(place.X, place.Y + (place.Height - size) / 2, size, size);
        Fill(box, face);
        if (isOn) Fill(new(box.X + 6, box.Y + 6, size - 12, size - 12), lit);
        Write(place with { X = place.X + size + 8, Width = place.Width - size - 8 }, text, style ?? Style, TextAlign.MiddleLeft);
        return isOn;
    }

    /// <summary>Returns the text as it is now. It has the keys after it was pressed.</summary>
    public static string TextField(Rect place, string text, GuiStyle? style = null)
    {
        bool hasKeys = Has(place, GuiPointer.PressPosition);
        if (hasKeys)
        {
            GuiPointer.HasField = true;
            foreach (char letter in GuiPointer.Letters)
                if (letter != '\b') text += letter;
                else if (text.Length > 0) text = text[..^(text.Length > 1 && char.IsLowSurrogate(text[^1]) ? 2 : 1)];
        }
        Fill(place, hasKeys ? face : ground);
        Write(place with { X = place.X + 8, Width = place.Width - 16 }, hasKeys && Time.RealNow % 1 < 0.5f ? text + "|" : text, style ?? Style, TextAlign.MiddleLeft);
        return text;
    }

    /// <summary>
    /// Begins a part that shows a piece of something bigger; what follows is placed inside it. The wheel moves it, and
    /// dragging. Returns how far it is scrolled now.
    /// </summary>
    public static Vector2 BeginScroll(Rect view, Vector2 position, Vector2 content)
    {
        if (Has(view, GuiPointer.Position)) position -= GuiPointer.Scroll * 40;
        if (GuiPointer.IsDown && !GuiPointer.WentDown && Has(view, GuiPointer.PressPosition)) position -= GuiPointer.Position - dragged;
        dragged = GuiPointer.Position;
        position = Vector2.Clamp(position, Vector2.Zero, Vector2.Max(Vector2.Zero, content - view.Size));
        Fill(view, ground);
        outer.Push((origin, free));
        free = Seen(view);
        origin += view.Min - position;
        return position;
    }

    public static void EndScroll() => (origin, free) = outer.Pop();

    /// <summary>A box with a title by which it can be moved. Returns its place now.</summary>
    /// <param name="id">Tells it from other windows.</param>
    /// <param name="content">Draws what is inside, counting from below the title.</param>
    public static Rect Window(int id, Rect place, string title, Action content)
    {
        if (GuiPointer.WentDown && Has(place with { Height = titleHeight }, GuiPointer.Position)) (movedWindow, grip) = (id, GuiPointer.Position - place.Min);
        if (movedWindow == id)
        {
            place = place with { X = GuiPointer.Position.X - grip.X, Y = GuiPointer.Position.Y - grip.Y };
            if (!GuiPointer.IsDown) movedWindow = -1;
        }
        Fill(place, ground);
        Fill(place with { Height = titleHeight }, face);
        Write(place with { Height = titleHeight }, title, Style, TextAlign.MiddleCenter);
        outer.Push((origin, free));
        origin += place.Min + new Vector2(0, titleHeight);
        try { content(); }
        finally { (origin, free) = outer.Pop(); }
        return place;
    }

    /// <summary>Whether a point of the screen lies in a rectangle and isn't cut off there.</summary>
    static bool Has(Rect place, Vector2 point) => (place with { X = place.X + origin.X, Y = place.Y + origin.Y }).Contains(point)
        && (free is not { } seen || seen.Contains(new(point.X, Screen.Height - point.Y)));

    /// <summary>From the bottom left, and without what is cut off around it.</summary>
    static Rect Seen(Rect place)
    {
        var area = OnScreen(place);
        if (free is not { } around) return area;
        var low = Vector2.Max(area.Min, around.Min);
        return Rect.Between(low, Vector2.Max(low, Vector2.Min(area.Max, around.Max)));
    }

    static Rect OnScreen(Rect place) => place with { X = place.X + origin.X, Y = Screen.Height - origin.Y - place.Y - place.Height };

    static void Draw(Rect place, Texture? texture, Color color)
    {
        var area = OnScreen(place);
        float right = area.X + area.Width, top = area.Y + area.Height;
        Picture.Batch.Clip = free;
        Picture.Batch.Quad(texture, new(area.X, area.Y, 0), new(area.X, top, 0), new(right, top, 0), new(right, area.Y, 0), new(0, 0, 1, 1), color);
    }

    static void Write(Rect place, string text, GuiStyle style, TextAlign align)
    {
        if (text == "" || !Engine.Window.IsOpen) return;
        var area = OnScreen(place);
        Picture.Batch.Clip = free;
        GuiText.Draw(text, new(area.X, area.Y + area.Height), area.Size, style, align);
    }
}
