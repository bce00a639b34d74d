/// <summary>Runs tasks for as long as its object lives.</summary>
public class CoroutineManage : Component
{
    public List<CoroutineTask?>? RunningCo = [];

    public TaskState CreateTask(IEnumerator routine)
    {
        RunningCo ??= [];
        return new(routine, this);
    }

    public virtual void RemoveCo(CoroutineTask? corotask) => RunningCo?.Remove(corotask);

    protected void DropTasks()
    {
        RunningCo?.Clear();
        RunningCo = null;
    }
}
