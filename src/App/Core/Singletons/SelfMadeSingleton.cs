namespace Lumetto;

/// <summary>A component that is made when it is first asked for, and ends with its scene. The layers' own bases say on which object.</summary>
public abstract class SelfMadeSingleton<T> : Component where T : SelfMadeSingleton<T>, new()
{
    private protected static T? made;

    private protected static T Get(Func<SceneObject> home) => made != null ? made : made = home().Add<T>();

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(made, this)) made = null;
    }
}
