namespace Lumetto;

/// <summary>A <see cref="LiveList{T}"/> of whatever kind.</summary>
interface ILiveList
{
    void RemoveAll(Predicate<object> fits);
}
