/*
 * Adds one back key module to its own object at start, activates it and publishes it as
 * CurrentInstance. Domestic channels get LumoEscapeAndroid; international ones get the class found
 * by name through reflection, or LumoEscapeEmpty if there is none.
 */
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
        Log.Info("Init LumoAndroidEscapeController");
        Log.Info("Init LumoAndroidEscapeController2222");
        Object.Keep();
        // On iOS no module is added and CurrentInstance stays null.
        if (BasicEntry.Ins.IsIOSPlatform) return;
        var module = BasicEntryInternalExt.IsChannelInternational() ? FindInternational() : typeof(LumoEscapeAndroid);
        CurrentInstance = (LumoEscapeModuleBase)Object.Add(module);
        CurrentInstance.InitEscape();
    }

    /// <summary>Each edition brings its own, under the same name.</summary>
    Type FindInternational()
    {
        Log.Info("Init SelectChaneelBack");
        // Only the class name is compared, not the namespace, and the class must derive from
        // LumoEscapeModuleBase, or the cast in OnStarted would fail.
        if (ReflectionUtil.FindSubTypesInAllAssemblies<LumoEscapeModuleBase>().Find(static type => type.Name == ownModule) is not { } found)
        {
            Log.Info("Init GoogleChannelBack notfind");
            return typeof(LumoEscapeEmpty);
        }
        Log.Info($"Init GoogleChannelBack find:{Name}  active:{Object.ActiveInScene}");
        if (Transform.Parent is { } parent) Log.Info($"Init GoogleChannelBack find:{parent.Name}  actrive:{parent.Object.ActiveInScene}");
        return found;
    }
}
