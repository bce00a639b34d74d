/*
 * Answers whether initialisation is manual by reading the boolean "manual_initialize"; the
 * shortcut passes YiroCfg.App.
 */
namespace Lumetto.Yiro;

/// <summary>Switches of the start-up.</summary>
public static class YiroCfgAppIntiailzierExt
{
    public static bool ManualInitialize() => YiroCfg.App.ManualInitialize();
    public static bool ManualInitialize(this YiroCfg.AppClass app) => app.GetBool("manual_initialize");
}
