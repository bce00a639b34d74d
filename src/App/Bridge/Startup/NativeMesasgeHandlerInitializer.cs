namespace Lumetto.Yiro;

/// <summary>Adds the second receiver of the host's events to the object that has the first. The steps after it may ask the host.</summary>
[YiroExecutionOrder(10)]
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
