namespace Lumetto.Yiro;

/// <summary>Gives a service object its one instance, made when first asked for, from any thread.</summary>
public abstract class LazyEasyAccess<T> where T : LazyEasyAccess<T>, new()
{
    static readonly Lazy<T> _ins = new(static () => new T());

    public static T Ins => _ins.Value;
}
