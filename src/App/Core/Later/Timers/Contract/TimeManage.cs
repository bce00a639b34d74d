/// <summary>Runs a scene's countdowns by name. Placed by the scene's author.</summary>
public class TimeManage : Component
{
    static TimeManage? _instance;

    readonly List<TimeItem> timeItem_list = [];
    SceneObject? TimeItemPrant;

    public string str_TimeName = "TimeItem";

    /// <summary>Null when the scene has none that is active.</summary>
    public static TimeManage? Instance
    {
        get
        {
            if (_instance == null) _instance = SceneObject.All<TimeManage>().Find(static found => found.Object.ActiveInScene);
            return _instance;
        }
    }

    /// <param name="wait">Seconds of game time.</param>
    /// <param name="timeName">Empty for a name of its own.</param>
    public void AddTimeItem(float wait, string? timeName, Action? action)
    {
        // A scene may dress up its countdowns; without a template they are plain.
        var thing = TimeItemPrant == null ? new SceneObject() : TimeItemPrant.Copy();
        thing.Name = string.IsNullOrEmpty(timeName) ? str_TimeName + timeItem_list.Count : timeName;
        var item = thing.GetOrAdd<TimeItem>();
        item.Init(timeItem_list.Count, wait, action);
        item.stopTime = _ => Remove(item); // not by name: others may share it
        timeItem_list.Add(item);
    }

    public void AddTimeItemIsHave(float wait, string timeName, Action? action)
    {
        if (!IsHaveTimeItem(timeName)) AddTimeItem(wait, timeName, action);
    }

    public bool IsHaveTimeItem(string name) => Find(name) is not null;
    public bool HaveIsStopTimeItemForName(string name) => !IsHaveTimeItem(name);
    public void StopTimeItemForName(string name, bool isDirectFinish) => Find(name)?.StopTime(isDirectFinish);

    public void StopTimeItemFuntion(string name)
    {
        if (Find(name) is { } item) Remove(item);
    }

    /// <summary>Ends them all without their actions.</summary>
    public void StopAllTimeItem()
    {
        foreach (var item in timeItem_list) item.Object.Destroy();
        timeItem_list.Clear();
    }

    protected override void OnCreated() => TimeItemPrant = Resources.Store.Peek(typeof(SceneObject), "TimeItem") as SceneObject;

    TimeItem? Find(string name) => timeItem_list.Find(item => item.Object.Name == name);

    void Remove(TimeItem item)
    {
        if (timeItem_list.Remove(item)) item.Object.Destroy();
    }
}
