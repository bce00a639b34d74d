using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Chooses what the back key does in this edition.</summary>
public class LumoAndroidEscapeController : Component
{
    const string ownModule = "GoogleChannelBack";

    /// <summary>Null before the first frame.</summary>
    public static LumoEscapeModuleBase? CurrentInstance { get; private set; }

    protected override void OnStarted()
    {
        if (BasicEntry.Ins.IsIOSPlatform) return;
        var module = BasicEntryInternalExt.IsChannelInternational() ? FindInternational() : typeof(LumoEscapeAndroid);
        CurrentInstance = (LumoEscapeModuleBase)Object.Add(module);
        CurrentInstance.InitEscape();
    }

    /// <summary>Each edition brings its own, under the same name.</summary>
    static Type FindInternational() =>
        ReflectionUtil.FindSubTypesInAllAssemblies<LumoEscapeModuleBase>().Find(static type => type.Name == ownModule) ?? typeof(LumoEscapeEmpty);
}
