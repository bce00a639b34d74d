namespace Lumetto.CodingTools;

/// <summary>Carries this scene's routine tasks. They end with the scene, without a callback.</summary>
public class CoroutineManager : SceneService<CoroutineManager>
{
    public static CoroutineTask CreateTask(IEnumerator? routine) => new(routine);

    /// <summary>Calls the action after so many game seconds.</summary>
    public static CoroutineTask CreateTask(Action? action, float time) => new(Ins.DelayCall(action, time));

    public IEnumerator DelayCall(Action? action, float time) => BehaviourExtension.After(action, Wait.Seconds(time));
}
