using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>What the shell adds to the facts about the app.</summary>
public static class BasicEntryLmProductExt
{
    public static bool IsDedicatedChannel(this BasicEntry entry) => entry.IsAndroidPlatform && ApplicationMetaData.GetBoolean("FIRST_PUBLISH", false);

    public static LmBuildTarget BuildTarget(this BasicEntry entry) =>
        Enum.TryParse(YiroCfg.App.GetString("build_target"), ignoreCase: true, out LmBuildTarget target) && Enum.IsDefined(target) ? target : LmBuildTarget.Lumetto;

    /// <summary>As the host says. Its code for Indonesian is the older one.</summary>
    public static string GetPhoneLanguage(this BasicEntry entry) =>
        OpenProtocol.InvokeDirectly("base/getLanguage", null)?.AsString() switch { null => "zh", "id" => "in", var language => language };
}
