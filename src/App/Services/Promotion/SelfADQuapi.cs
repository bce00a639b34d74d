/*
 * Forwards script calls to the current SelfAD.Ins. Without an instance the queries answer false or
 * null and the commands do nothing. Records that come back are written to JSON and read again as
 * the script-side type, so scripts don't hold the engine's own objects.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Quapi;
using Facade = Lumetto.Yiro.Quapi.DataConvert;

namespace Lumetto.Product.SuperApp;

/// <summary>Promotions as scripts reach them, by name.</summary>
public static class SelfADQuapi
{
    /// <summary>
    /// The comparison with true turns the null of a missing instance into false.
    /// </summary>
    public static bool IsAvaliable() => SelfAD.Ins?.IsAvailable == true;
    public static Facade.SelfADLaunchData? GetLaunchData() => Convert<Facade.SelfADLaunchData>(SelfAD.Ins?.GetLaunchData());
    public static Facade.SelfADOutputData? ShowSelfAD() => Convert<Facade.SelfADOutputData>(SelfAD.Ins?.ShowSelfAD());
    public static void AcceptAD() => SelfAD.Ins?.AcceptAD([]);
    public static void RejectAD() => SelfAD.Ins?.RejectAD([]);
    public static void AddModule(string name) => SelfAD.Ins?.AddModule(name);
    public static void RemoveModule(string name) => SelfAD.Ins?.RemoveModule(name);
    public static void RecordPlayTime() => SelfAD.Ins?.RecordPlayTime();

    /// <summary>Into the record of the same fields that scripts know.</summary>
    static T? Convert<T>(object? record) where T : class => record is null ? null : LmJson.Deserialize(LmJson.Serialize(record))?.To<T>();
}
