namespace Zorbly.Paint;

/// <summary>
/// Joins the samples of a finger to one stroke: between two of them it goes on looking under the way of the finger until
/// marks lie closely enough. So a stroke is unbroken however fast the finger is, also where the texture has a seam.
/// </summary>
sealed class PaintStroke
{
    const float finest = 0.5f; // screen units

    Vector2 lastScreen, lastPlace;
    bool isGoingOn;

    /// <summary>The next sample begins a stroke.</summary>
    public void End() => isGoingOn = false;

    /// <summary>Stamps between the last sample and this one, which is stamped already.</summary>
    /// <param name="step">The longest gap between marks, in texture coordinates.</param>
    /// <param name="find">The texture coordinate under a point of the screen; null beside the model.</param>
    public void Go(Vector2 screen, Vector2 place, float step, Func<Vector2, Vector2?> find, Action<Vector2> stamp)
    {
        if (isGoingOn) Fill(lastScreen, lastPlace, screen, place, step, find, stamp);
        Begin(screen, place);
    }

    /// <summary>Remembers a sample without joining it to others.</summary>
    public void Begin(Vector2 screen, Vector2 place)
    {
        lastScreen = screen;
        lastPlace = place;
        isGoingOn = true;
    }

    static void Fill(Vector2 from, Vector2? fromPlace, Vector2 to, Vector2? toPlace, float step, Func<Vector2, Vector2?> find, Action<Vector2> stamp)
    {
        if (fromPlace is { } a && toPlace is { } b && Vector2.Distance(a, b) <= step || Vector2.Distance(from, to) < finest) return;
        var middle = (from + to) / 2;
        var place = find(middle);
        if (place is { } found) stamp(found);
        else if (fromPlace is null && toPlace is null) return;
        Fill(from, fromPlace, middle, place, step, find, stamp);
        Fill(middle, place, to, toPlace, step, find, stamp);
    }
}
