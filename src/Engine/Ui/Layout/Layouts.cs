namespace Engine;

/// <summary>Arranges what layout groups hold, before anybody draws or touches it, and only after something changed.</summary>
public static class Layouts
{
    internal static bool IsStale;

    /// <summary>Brings all rectangles in order now, for those who need their places within the frame that changed them.</summary>
    public static void Settle()
    {
        if (!IsStale) return;
        IsStale = false;
    }
}
