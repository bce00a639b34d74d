namespace Lumetto.Zorbly.Mellowby;

/// <summary>A manager that the author of a street scene places. The newest counts, until any of its kind is destroyed.</summary>
public abstract class Singleton<T> : PlacedSingleton<T> where T : Singleton<T>
{
    /// <summary>The manager, looked for if none is registered. There may be none.</summary>
    public static T Instance
    {
        get
        {
            var found = Look(forLast: false);
            if (found == null) Log.Error("-------获取单例物体失败--单例物体不存在-----" + typeof(T).FullName);
            return found!;
        }
    }

    protected override void OnCreated() => registered = (T)this;

    protected override void OnDestroyed()
    {
        registered = null;
        Resources.UnloadUnused(); // what only its place needed
    }
}
