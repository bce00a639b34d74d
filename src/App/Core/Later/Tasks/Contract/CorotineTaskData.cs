/// <summary>A withdrawn registry of tasks by name: who still calls it learns so from the log.</summary>
public static class CorotineTaskData
{
    public static Dictionary<string, List<CoroutineTask>> CorotineTaskDic { get; set; } = [];

    public static void SetCorotineTask(string name, CoroutineTask task) => Withdrawn();

    public static CoroutineTask? GetCoroutineTask(this Component component, string name)
    {
        Withdrawn();
        return null;
    }

    public static List<CoroutineTask>? GetCoroutineTaskList(this Component component, string name)
    {
        Withdrawn();
        return null;
    }

    static void Withdrawn() => Log.Error("该方法已弃用");
}
