using Lumetto.CodingTools;

namespace Lumetto.Product;

/// <summary>Keeps the app-wide settings where save files are kept: on a device, among the host's private files.</summary>
public class LmProductAppSettingsPersistantProvider() : AssignAppSettingsPersistantProvider(".appsettings");
