/// <summary>
/// Tells code when states of an animator begin and end: first by the number of the state's path, then by that of its
/// tag, which sounds go by. A group of states has the number of its path for both.
/// </summary>
public class AnimationStateMachine : StateHook
{
    public Action<Animator, int>? EnterStateCallback, ExitStateCallback, EnterStateSoundCallback, ExitStateSoundCallback;

    public override void OnEntered(Animator animator, StateInfo state, int layer) => Enter(animator, state.PathId, state.TagId);
    public override void OnLeft(Animator animator, StateInfo state, int layer) => Exit(animator, state.PathId, state.TagId);
    public override void OnGroupEntered(Animator animator, int groupPathId) => Enter(animator, groupPathId, groupPathId);
    public override void OnGroupLeft(Animator animator, int groupPathId) => Exit(animator, groupPathId, groupPathId);

    void Enter(Animator animator, int path, int tag)
    {
        EnterStateCallback.Tell(animator, path);
        EnterStateSoundCallback.Tell(animator, tag);
    }

    void Exit(Animator animator, int path, int tag)
    {
        ExitStateCallback.Tell(animator, path);
        ExitStateSoundCallback.Tell(animator, tag);
    }
}
