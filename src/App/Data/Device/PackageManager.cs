namespace Lumetto.Yiro.Internal;

/// <summary>What a device answers when asked for a permission.</summary>
public static class PackageManager
{
    public const int PERMISSION_GRANTED = 0;
    public const int PERMISSION_DENIED = -1;
}
