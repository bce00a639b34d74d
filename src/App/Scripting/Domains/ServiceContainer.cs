namespace Fernhold;

/// <summary>One instance for each interface.</summary>
public sealed class ServiceContainer
{
    readonly Dictionary<Type, object> services = [];

    /// <summary>What is registered already has to go first.</summary>
    public void Register<T>(T instance) where T : class => services.Add(typeof(T), instance);
    public void Unregister<T>() where T : class => services.Remove(typeof(T));
    public T? Resolve<T>() where T : class => (T?)services.GetValueOrDefault(typeof(T));
}
