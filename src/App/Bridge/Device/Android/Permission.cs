using Lumetto.Product;

namespace Lumetto.Framework.Android;

/// <summary>The framework's names of what a device asks its user for.</summary>
public static class Permission
{
    public const string EXTERNAL_STORAGE = PermissionStrings.EXTERNAL_STORAGE;
    public const string READ_EXTERNAL_STORAGE = PermissionStrings.READ_EXTERNAL_STORAGE;
    public const string RECORD_AUDIO = PermissionStrings.RECORD_AUDIO;
    public const string CAMERA = PermissionStrings.CAMERA;
}
