namespace Lumetto.CodingTools;

/// <summary>Runs a routine on an object of its own, which survives scene changes and goes when the routine has ended.</summary>
public class MyCoroutine : BehaviourSingleton<MyCoroutine>
{
    sealed class Host : Component;

    public static Routine OnceCoroutine(IEnumerator routine)
    {
        var thing = new SceneObject("[OnceCoroutine]");
        thing.Keep();
        return thing.Add<Host>().StartRoutine(Once(routine, thing));
    }

    static IEnumerator Once(IEnumerator routine, SceneObject thing)
    {
        yield return routine;
        thing.Destroy();
    }
}
