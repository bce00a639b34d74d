namespace CoroTask;

/// <summary>The managers of the loaded scenes.</summary>
public static class SingleSceneCorotineData
{
    internal static List<SingleSceneCorotineManage>? _ins;

    public static void Release()
    {
        Log.Info("场景协程数据已清理");
        _ins = null;
    }
}
