namespace Lumetto.Yiro;

/// <summary>Where the host sends its events.</summary>
public static class NativeMessageHandlerConsts
{
    public const string GAME_OBJECT_NAME = "NativePluginEventHandler";
}
