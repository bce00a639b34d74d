namespace Lumetto.CodingTools;

/// <summary>A component that makes itself on an object of its own when it is first asked for, and ends with the scene.</summary>
public abstract class SceneService<T> : SelfMadeSingleton<T> where T : SceneService<T>, new()
{
    public static T Ins => Get(static () => new SceneObject($"[{typeof(T).Name}]"));
}
