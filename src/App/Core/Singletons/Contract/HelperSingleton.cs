namespace Lumetto.Zorbly;

/// <summary>A helper component made when it is first asked for, on an object that all helpers of the scene share.</summary>
public abstract class HelperSingleton<T> : SelfMadeSingleton<T> where T : HelperSingleton<T>, new()
{
    const string Home = "_Helper";

    public static T Instance => Get(static () => SceneObject.Find(Home) ?? new SceneObject(Home));

    protected sealed override void OnCreated() => made = (T)this;
}
