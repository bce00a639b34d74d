namespace Lumetto.Yiro;

/// <summary>Adds the second receiver of the host's events to the object that has the first.</summary>
public class NativeMesasgeHandlerInitializer : IAppInitializer
{
    public void Initialize()
    {
        var receiver = SceneObject.Find(NativeMessageHandlerConsts.GAME_OBJECT_NAME);
        if (receiver == null)
        {
            receiver = new(NativeMessageHandlerConsts.GAME_OBJECT_NAME);
            receiver.Keep();
        }
        receiver.Add<NativeMessageHandler>();
    }
}
