using System.Reflection;

namespace Lumetto.Product;

/// <summary>A part of the app that hears of the host's events if this edition has it, found by its class name.</summary>
sealed class Service(string className)
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    readonly Type? type = Yiro.AppAssemblies.FindType(className);

    public bool Exists => type is not null;

    /// <summary>Calls a static method.</summary>
    public void Tell(string method, params object?[] args)
    {
        if (type is not null) type.Reflection().Invoke(method, args);
    }

    /// <summary>Raises the event object in a static field.</summary>
    public void Raise(string field, params object?[] args) => type?.GetField(field, Statics)?.GetValue(null)?.Reflection().Invoke("Invoke", args);

    public void Set(string field, object value) => type?.GetField(field, Statics)?.SetValue(null, value);
}
