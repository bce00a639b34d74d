namespace Lumetto.CodingTools;

/// <summary>A component that makes itself on an object of its own when it is first asked for, and ends with the scene.</summary>
public abstract class SceneService<T> : Component where T : SceneService<T>, new()
{
    private protected static T? _ins;

    public static T Ins
    {
        get
        {
            if (_ins == null) _ins = new SceneObject($"[{typeof(T).Name}]").Add<T>();
            return _ins;
        }
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_ins, this)) _ins = null;
    }
}
