namespace Engine;

/// <summary>
/// Draws the cameras' picture aside and brings it to the window with smooth rims: by several samples for each pixel where
/// a graphics card takes them, else by a filter. Canvases come later and don't need it. Without a graphics card, the
/// processor looks for the rims itself.
/// </summary>
static class SmoothScreen
{
    static Material smoothing => field ??= new("SmoothRims");

    static bool isSoft; // for this picture

    public static bool IsWanted { get; set; } = true;

    /// <summary>What stands for the screen while the cameras draw.</summary>
    public static RenderTexture? Aside { get; private set; }

    public static void Begin()
    {
        if (!IsWanted) return;
        if (FineScreen.IsSoftware)
        {
            isSoft = true;
            return;
        }
        if (FineScreen.IsCheap)
        {
            FineScreen.Begin();
            return;
        }
        var (_, _, width, height) = Screen.PixelArea;
        Aside = RenderTexture.Borrow(width, height);
    }

    public static void End()
    {
        if (isSoft) SoftRims.Smooth();
        isSoft = false;
        FineScreen.End();
        if (Aside is not { } drawn) return;
        Aside = null;
        Smooth(drawn, null);
        drawn.Return();
    }

    public static void Smooth(RenderTexture from, RenderTexture? to) => Picture.Copy(from, to, smoothing);
}
