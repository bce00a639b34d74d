/// <summary>The manager that all tasks share until the scene in which it was made ends.</summary>
public class CrossSceneCorotineManage : CoroutineManage
{
    public new const string Name = "--跨场景协程管理器";
    static CrossSceneCorotineManage? _ins;

    public string name = "默认";

    public static CrossSceneCorotineManage Ins
    {
        get
        {
            if (_ins != null) return _ins;
            string title = Scenes.Active.Name + Name;
            _ins = new SceneObject(title).Add<CrossSceneCorotineManage>();
            _ins.name = title;
            return _ins;
        }
    }

    public static void DestoryThis()
    {
        if (_ins != null) _ins.Object.Destroy();
    }

    /// <summary>The end of the kept manager, which is one of these too, also makes room for a new shared one.</summary>
    protected override void OnDestroyed()
    {
        if (_ins is null) return;
        DropTasks();
        _ins = null;
        Log.Error(name + "已清理");
    }
}
