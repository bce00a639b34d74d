namespace Lumetto.Zorbly.LittleGame;

/// <summary>A manager of a small game, placed in its scene. The first one counts until any of its kind is destroyed.</summary>
public abstract class Singleton<T> : PlacedSingleton<T> where T : Singleton<T>
{
    /// <summary>The registered one, or the first in the scene that is active; there may be none.</summary>
    public static T Instance => Look(forLast: false)!;

    public static bool activeSelf { get => Instance.Object.Active; set => Instance.Object.Active = value; }

    /// <summary>The registered manager's own switch, not that of the caller.</summary>
    public static new bool Enabled { get => ((Component)Instance).Enabled; set => ((Component)Instance).Enabled = value; }

    protected override void OnCreated() => KeepFirst((T)this);
    protected override void OnDestroyed() => registered = null;
}
