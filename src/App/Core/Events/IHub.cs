namespace Lumetto;

/// <summary>Keeps listeners or timers for others, script libraries among them.</summary>
interface IHub
{
    void RemoveAll(Predicate<object> fits);
}
