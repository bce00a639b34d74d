namespace Lumetto.Yiro;

/// <summary>
/// Runs routines for code that has no component of its own. A routine ends when its owner is no longer referred to;
/// without an owner it goes on across scenes.
/// </summary>
public class EasyCoroutine : LazyBehaviourSingleton<EasyCoroutine>
{
    readonly LiveList<EasyCoroutineScript> _items = new();
    BehaviourPool<EasyCoroutineScript> _pool = null!;

    /// <summary>Gives a number by which the routine can be stopped. Once it is over, the number passes to a later one.</summary>
    public uint StartCoroutine(IEnumerator coroutine, EngineObject? refObj = null) => Start(coroutine, refObj);

    [Obsolete("Name the owner last")]
    public uint StartCoroutine(object? refObj, IEnumerator coroutine) => Start(coroutine, refObj);

    /// <summary>Stops all routines of that owner.</summary>
    public void StopCoroutine(object refObj) => Reclaim(refObj, static (host, owner) => ReferenceEquals(host.Owner, owner));

    public void StopCoroutine(uint id) => Reclaim(id, static (host, id) => host.ID == id);

    protected override void OnAwake()
    {
        _pool = new(Object, outPoolFn: static host => host.Enable(), cap: 10, maxCap: 20);
        Object.Name = "[EasyCoroutine]";
        Object.Keep();
    }

    protected override void OnFrame() => Reclaim(0, static (host, _) => !host.IsRunning || !host.IsAlive());

    uint Start(IEnumerator coroutine, object? owner)
    {
        var host = _pool.Get();
        host.Run(coroutine, owner ?? this);
        _items.Add(host);
        return host.ID;
    }

    void Reclaim<T>(T wanted, Func<EasyCoroutineScript, T, bool> isWanted)
    {
        using var visit = _items.GetEnumerator();
        while (visit.MoveNext())
        {
            var host = visit.Current;
            if (!isWanted(host, wanted)) continue;
            visit.Remove();
            host.Disable(); // here, because a full pool destroys it without stopping the routine
            _pool.Set(host);
        }
    }
}
