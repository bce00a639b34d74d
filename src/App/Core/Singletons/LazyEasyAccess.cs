namespace Lumetto.Yiro;

/// <summary>Gives a service object its one instance, made when first asked for, from any thread.</summary>
public abstract class LazyEasyAccess<T> where T : LazyEasyAccess<T>, new()
{
    static T? _ins;
    static bool isMade;
    static object? making;

    public static T Ins => LazyInitializer.EnsureInitialized(ref _ins, ref isMade, ref making, static () => new T())!;
}
