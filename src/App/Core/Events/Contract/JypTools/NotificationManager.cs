/*
 * Sends typed events with none to three payloads; registration and the singleton come from
 * EventCentre. Each combination of type arguments has its own instance and listeners, so sender
 * and listener must name the same types. A key without listeners does nothing.
 */
namespace Lumetto.JypTools;

/// <summary>Events that are only a key.</summary>
public class NotificationManager<T0> : EventCentre<NotificationManager<T0>, T0, Action<T0>> where T0 : notnull
{
    /// <summary>
    /// Delegates are immutable, so a listener that adds or removes others during the call affects
    /// only later dispatches.
    /// </summary>
    public void DispatchEvent(T0 eventKey) => Of(eventKey)?.Invoke(eventKey);
}

/// <summary>Events with a payload.</summary>
public class NotificationManager<T0, T1> : EventCentre<NotificationManager<T0, T1>, T0, Action<T0, T1>> where T0 : notnull
{
    public void DispatchEvent(T0 eventKey, T1 data) => Of(eventKey)?.Invoke(eventKey, data);
}

/// <summary>Events with two payloads.</summary>
public class NotificationManager<T0, T1, T2> : EventCentre<NotificationManager<T0, T1, T2>, T0, Action<T0, T1, T2>> where T0 : notnull
{
    public void DispatchEvent(T0 eventKey, T1 data1, T2 data2) => Of(eventKey)?.Invoke(eventKey, data1, data2);
}

/// <summary>Events with three payloads.</summary>
public class NotificationManager<T0, T1, T2, T3> : EventCentre<NotificationManager<T0, T1, T2, T3>, T0, Action<T0, T1, T2, T3>> where T0 : notnull
{
    public void DispatchEvent(T0 eventKey, T1 data1, T2 data2, T3 data3) => Of(eventKey)?.Invoke(eventKey, data1, data2, data3);
}
