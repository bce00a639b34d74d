namespace Fernhold.Bridging;

/// <summary>Script scenes follow the engine's by themselves, so there is nothing to tell them.</summary>
public static class VrelBridgeInternal
{
    public static void SceneChangeNotify() { }
}
