namespace Lumetto.Zorbly;

/// <summary>A helper component made when it is first asked for, on an object that all helpers of the scene share.</summary>
public abstract class HelperSingleton<T> : Component where T : HelperSingleton<T>, new()
{
    const string Home = "_Helper";
    static T? instance;

    public static T Instance
    {
        get
        {
            if (instance == null) instance = (SceneObject.Find(Home) ?? new SceneObject(Home)).Add<T>();
            return instance;
        }
    }

    protected sealed override void OnCreated() => instance = (T)this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this)) instance = null;
    }
}
