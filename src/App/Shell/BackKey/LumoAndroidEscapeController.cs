using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Chooses what the back key does in this edition.</summary>
public class LumoAndroidEscapeController : Component
{
    /// <summary>Null before the first frame.</summary>
    public static LumoEscapeModuleBase? CurrentInstance { get; private set; }

    protected override void OnStarted()
    {
        if (BasicEntry.Ins.IsIOSPlatform) return;
        CurrentInstance = BasicEntryInternalExt.IsChannelInternational() ? Object.Add<GoogleChannelBack>() : Object.Add<LumoEscapeAndroid>();
        CurrentInstance.InitEscape();
    }
}
