namespace CoroTask;

/// <summary>The manager of one scene's own tasks.</summary>
public class SingleSceneCorotineManage : CoroutineManage
{
    public new const string Name = "--协程管理器";

    /// <summary>The name of the last one made.</summary>
    public static string? NameInstance { get; private set; }

    public Scene? bindingScene { get; private set; }

    public static SingleSceneCorotineManage Ins
    {
        get
        {
            var all = SingleSceneCorotineData._ins ??= [];
            if (all.Find(static manager => manager.bindingScene == Scenes.Active) is { } found) return found;
            NameInstance = Scenes.Active.Name + Name;
            var made = new SceneObject(NameInstance).Add<SingleSceneCorotineManage>();
            made.bindingScene = Scenes.Active;
            all.Add(made);
            return made;
        }
    }

    protected override void OnDestroyed()
    {
        DropTasks();
        NameInstance = null;
        if (SingleSceneCorotineData._ins is { } all)
        {
            all.Remove(this);
            if (all.Count == 0) SingleSceneCorotineData.Release();
        }
        Log.Error(Object.Name + "已清理");
    }
}
