/// <summary>Gives the manager whose tasks go on through scene changes.</summary>
public class DontDestorySceneCorotineManage : CoroutineManage
{
    public new const string Name = "不销毁协程管理器";
    static CrossSceneCorotineManage? _ins;

    public static CrossSceneCorotineManage Ins
    {
        get
        {
            // Made on first use, then shared by later calls.
            if (_ins != null) return _ins;
            _ins = new SceneObject(Name).Add<CrossSceneCorotineManage>();
            // Without this, the manager and its tasks would end with the scene in which it was
            // made.
            _ins.Object.Keep();
            return _ins;
        }
    }

    public static void DestoryThis()
    {
        // Goes by the field, since Ins would make a manager just to destroy it.
        if (_ins != null) _ins.Object.Destroy();
    }

    public override void RemoveCo(CoroutineTask? corotask)
    {
        base.RemoveCo(corotask);
        if (RunningCo is null or { Count: 0 }) DestoryThis();
    }

    protected override void OnDestroyed()
    {
        _ins = null;
        Log.Info(Object.Name + "已清理");
    }
}
