namespace Lumetto.CodingTools;

/// <summary>The hub of events that are only a key. Listeners are called newest first and get the key.</summary>
public class NotificationManager<T> : NotificationHub<NotificationManager<T>, T, Action<T>> where T : notnull
{
    public bool DispatchEvent(T key) => Listeners.Dispatch(key, 0, static (listener, key, _) => listener(key));
}

/// <summary>The hub of events with one payload.</summary>
public class NotificationManager<T, T1> : NotificationHub<NotificationManager<T, T1>, T, Action<T, T1>> where T : notnull
{
    public bool DispatchEvent(T key, T1 data) => Listeners.Dispatch(key, data, static (listener, key, data) => listener(key, data));
}

/// <summary>The hub of events with two payloads.</summary>
public class NotificationManager<T, T1, T2> : NotificationHub<NotificationManager<T, T1, T2>, T, Action<T, T1, T2>> where T : notnull
{
    public bool DispatchEvent(T key, T1 data1, T2 data2) =>
        Listeners.Dispatch(key, (data1, data2), static (listener, key, data) => listener(key, data.data1, data.data2));
}

/// <summary>The hub of events with three payloads.</summary>
public class NotificationManager<T, T1, T2, T3> : NotificationHub<NotificationManager<T, T1, T2, T3>, T, Action<T, T1, T2, T3>> where T : notnull
{
    public bool DispatchEvent(T key, T1 data1, T2 data2, T3 data3) =>
        Listeners.Dispatch(key, new Payload(data1, data2, data3), static (listener, key, data) => listener(key, data.First, data.Second, data.Third));

    readonly record struct Payload(T1 First, T2 Second, T3 Third);
}
