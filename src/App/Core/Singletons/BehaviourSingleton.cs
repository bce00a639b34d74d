namespace Lumetto.Yiro;

/// <summary>A singleton component that others place: it is never searched for or made.</summary>
public abstract class BehaviourSingleton<T> : LegitSingletonBase<T> where T : BehaviourSingleton<T>
{
    public static T? Ins => _instance;
}
