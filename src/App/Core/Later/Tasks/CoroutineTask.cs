/// <summary>A named routine that can be stopped, held and restarted, and that needs no component of its maker's.</summary>
public partial class CoroutineTask
{
    TaskState task = null!;

    public string taskName { get; set; } = "";

    /// <summary>The scene whose end stops the task.</summary>
    public string? AddSceneName { get; private set; }

    public bool Running => task.Running;
    public bool Paused => task.Paused;
    public TaskState GeTaskState() => task;

    public void Start(bool isUpdate) => task.Start(isUpdate);
    public void Stop() => task.Stop();
    public void Pause() => task.Pause();
    public void Unpause() => task.Unpause();
    public void Reset() => task.Reset();

    /// <summary>Stops it with that object.</summary>
    public CoroutineTask AddBehaviourLife(SceneObject thing)
    {
        thing.GetOrAdd<CorotineTaskLife>().DestoryAc += Stop;
        task.EndWith(thing);
        return this;
    }

    /// <summary>Holds it while that object is hidden.</summary>
    public CoroutineTask AddBehaviourHideAndShowLife(SceneObject thing)
    {
        var life = thing.GetOrAdd<CorotineTaskLife>();
        life.DisableAc += Pause;
        life.EnableAc += Unpause;
        return this;
    }

    /// <summary>Stops it when the scene that is active now is unloaded, or another of that name.</summary>
    public CoroutineTask AddActiveSceneLife()
    {
        AddSceneName = Scenes.Active.Name;
        Scenes.Unloaded += UnloadSceneTask;
        return this;
    }

    public void UnloadSceneTask(Scene scene)
    {
        if (scene.Name != AddSceneName) return;
        Stop();
        Scenes.Unloaded -= UnloadSceneTask;
    }

    CoroutineTask Set(IEnumerator routine, Delegate factory, string name, bool autoStart, bool isShared, bool isKept)
    {
        CoroutineManage manager = isKept ? DontDestorySceneCorotineManage.Ins
            : isShared ? CrossSceneCorotineManage.Ins
            : CoroTask.SingleSceneCorotineManage.Ins;
        task = manager.CreateTask(routine);
        task.coTask = this;
        taskName = string.IsNullOrEmpty(name) ? factory.Method.Name : name;
        if (autoStart) Start(false);
        return this;
    }
}
