namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Stands on every pooled object and on its template.</summary>
public interface IGoInPool
{
    /// <summary>The pool that it belongs to.</summary>
    string Name { get; }

    /// <summary>It is handed out, once more or for the first time.</summary>
    void OnSpawn();
    void OnDespawn();
}
