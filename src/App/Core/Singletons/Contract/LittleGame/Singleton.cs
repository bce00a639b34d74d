namespace Lumetto.Zorbly.LittleGame;

/// <summary>A manager of a small game, placed in its scene. The first one counts until any of its kind is destroyed.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static T? _instance;

    public static bool isNullOfInstance => _instance == null;

    /// <summary>The registered one, or the first in the scene that is active; there may be none.</summary>
    public static T Instance
    {
        get
        {
            if (_instance == null) _instance = SceneObject.All<T>().Find(static found => found.Object.ActiveInScene);
            return _instance!;
        }
        private set
        {
            if (_instance == null || value == null) _instance = value;
        }
    }

    public static bool activeSelf { get => Instance.Object.Active; set => Instance.Object.Active = value; }

    /// <summary>The registered one's own switch, not that of whoever asks.</summary>
    public static new bool Enabled { get => ((Component)Instance).Enabled; set => ((Component)Instance).Enabled = value; }

    protected override void OnCreated() => Instance = (T)this;
    protected override void OnDestroyed() => Instance = null!;
}
