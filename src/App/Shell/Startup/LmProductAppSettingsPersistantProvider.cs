using Lumetto.CodingTools;

namespace Lumetto.Product;

/// <summary>Keeps the app-wide settings where save files are kept: on a device, among the host's private files.</summary>
public class LmProductAppSettingsPersistantProvider() : AssignAppSettingsPersistantProvider(ANDROID_PRIVATE_PATH)
{
    public const string ANDROID_PRIVATE_PATH = ".appsettings";
}
