namespace Engine;

/// <summary>Tells others that something has happened. Each listener fails for itself: its error is logged, and the others hear.</summary>
public static class Listeners
{
    public static void Tell(this Action? listeners) =>
        TellEach(listeners, 0, static (listener, _) => listener());

    public static void Tell<T>(this Action<T>? listeners, T value) =>
        TellEach(listeners, value, static (listener, value) => listener(value));

    public static void Tell<TFirst, TSecond>(this Action<TFirst, TSecond>? listeners, TFirst first, TSecond second) =>
        TellEach(listeners, (first, second), static (listener, values) => listener(values.first, values.second));

    /// <summary>For delegates of other types.</summary>
    /// <param name="values">What <paramref name="call"/> hands to each listener.</param>
    public static void TellEach<TListener, TValues>(TListener? listeners, TValues values, Action<TListener, TValues> call) where TListener : Delegate
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try { call(listener, values); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
