/*
 * Holds Android permission names for checks in LumoAndroidExpand and requests in NativeEntry;
 * Android compares the exact text, so spelling matters.
 */
namespace Lumetto.Product;

/// <summary>What a device asks its user for.</summary>
public static class PermissionStrings
{
    public const string EXTERNAL_STORAGE = "android.permission.WRITE_EXTERNAL_STORAGE";
    public const string READ_EXTERNAL_STORAGE = "android.permission.READ_EXTERNAL_STORAGE";
    public const string RECORD_AUDIO = "android.permission.RECORD_AUDIO";
    public const string CAMERA = "android.permission.CAMERA";
}
