namespace Zorbly.Runner;

/// <summary>Keys that test something. Small hands bang on keyboards, so they work in development builds only.</summary>
static class DeveloperKeys
{
    public static bool WentDown(Key key) => Lumetto.Yiro.YiroCfg.IsDebugBuild && Input.WentDown(key);
}
