namespace Lumetto.CodingTools;

/// <summary>Gives a plain class its one instance, made when first asked for, from any thread.</summary>
public abstract class Singleton<T> where T : class, new()
{
    static readonly Lock _lock = new();
    static volatile T? _ins;

    public static T Instance
    {
        get
        {
            if (_ins is { } made) return made;
            lock (_lock) return _ins ??= new();
        }
    }
}
