/*
 * Brings two host events to static methods found by reflection. Each event method hands a class
 * name, a method name and the host's text to InvokeMessageHandler, which looks the class up in
 * typesDict, finds the method and calls it. Classes are registered only while the object is built,
 * so a class that can't be found by then stays unknown to this handler.
 */
using System.Reflection;
using Lumetto.Product;

namespace Lumetto.Yiro;

/// <summary>Passes two of the host's events on to static methods, which may live in parts that this one doesn't know.</summary>
public class NativeMessageHandler : Component
{
    const string CatalogScene = "Lumetto.CodingTools.ContentCatalogInitScene";

    readonly Dictionary<string, Type> typesDict = new() { [typeof(LmServerDataExchange).FullName!] = typeof(LmServerDataExchange) };
    readonly Dictionary<string, MethodInfo> methodsDict = [];

    public NativeMessageHandler()
    {
        if (AppAssemblies.FindType(CatalogScene) is { } type) typesDict[CatalogScene] = type;
    }

    public void END_SPLASH(string data) => InvokeMessageHandler(CatalogScene, "EndSplash", data);

    public void SERVER_DATA_EXCHANGE_CALLBACK(string data) =>
        InvokeMessageHandler(typeof(LmServerDataExchange).FullName!, nameof(LmServerDataExchange.HandleMessageCallback), data);

    /// <summary>Does nothing when there is no such class or method.</summary>
    public void InvokeMessageHandler(string classFullName, string methodName, string? data)
    {
        if (!typesDict.TryGetValue(classFullName, out var type)) return;
        string key = classFullName + "|" + methodName;
        if (!methodsDict.TryGetValue(key, out var method))
        {
            // Case is ignored, so "EndSplash" also finds END_SPLASH's target if that is spelled
            // endSplash. Parameters aren't compared: of several overloads, the first that
            // reflection lists is taken and then kept in methodsDict.
            method = Array.Find(type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic),
                found => string.Equals(found.Name, methodName, StringComparison.OrdinalIgnoreCase));
            // A miss isn't remembered, so the next event searches again.
            if (method is null) return;
            methodsDict[key] = method;
        }
        // Null data means a call with no arguments at all, not with one null. Whatever the target
        // throws is logged and doesn't reach the engine.
        try { method.Invoke(null, data is null ? null : [data]); }
        catch (Exception error) { YLog.Exception(error); }
    }
}
