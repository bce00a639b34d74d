namespace Lumetto.Yiro;

/// <summary>A singleton component that makes itself, on an object of its own, when it is first asked for.</summary>
public abstract class LazyBehaviourSingleton<T> : LegitSingletonBase<T> where T : LazyBehaviourSingleton<T>, new()
{
    public static T Ins
    {
        get
        {
            if (_instance == null) new SceneObject(typeof(T).Name + "(LazyBehaviourSingleton)").Add<T>();
            return _instance!;
        }
    }
}
