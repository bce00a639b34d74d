namespace Lumetto.Zorbly.Mellowby;

/// <summary>A manager that the author of a street scene places. The newest counts, until any of its kind is destroyed.</summary>
public abstract class Singleton<T> : Component where T : Singleton<T>
{
    static T? instance;

    /// <summary>The manager, looked for if none is registered. There may be none.</summary>
    public static T Instance
    {
        get
        {
            if (instance == null) instance = SceneObject.All<T>().Find(static found => found.Object.ActiveInScene);
            if (instance == null) Log.Error("-------获取单例物体失败--单例物体不存在-----" + typeof(T).FullName);
            return instance!;
        }
    }

    protected override void OnCreated() => instance = (T)this;
    protected override void OnDestroyed() => instance = null;
}
