namespace Engine;

/// <summary>Arranges what layout groups hold, before anybody draws or touches it, and only after something changed.</summary>
public static class Layouts
{
    internal static bool IsStale;
}
