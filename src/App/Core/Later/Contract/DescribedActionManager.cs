namespace Lumetto.CodingTools;

/// <summary>Runs actions when their time has come and ends as soon as it has none left. Ask for it anew at every use.</summary>
public abstract class DescribedActionManager<T> : SceneService<T> where T : DescribedActionManager<T>, new()
{
    readonly LiveList<DescribedAction> actions = new();

    public bool Has(string desc) => actions.Find(action => action.Desc == desc) is not null;
    public void Remove(string desc) => actions.Remove(action => action.Desc == desc);
    public void RemoveAll() => actions.Clear();

    private protected bool TryAdd(DescribedAction action)
    {
        if (Has(action.Desc))
        {
            Log.Error("存在相同描述Action!!!");
            return false;
        }
        actions.Add(action);
        return true;
    }

    private protected DescribedAction? Find(string desc) => actions.Find(action => action.Desc == desc);

    /// <summary>Whether it runs now, and whether that is the last time.</summary>
    private protected abstract (bool Runs, bool IsLast) Check(DescribedAction action);

    protected override void OnFrame()
    {
        using (var visit = actions.GetEnumerator())
        {
            while (visit.MoveNext())
            {
                var action = visit.Current;
                var (runs, isLast) = Check(action);
                if (isLast) visit.Remove(); // first, so that the action may add another under the same description
                if (runs) action.Action.Tell();
            }
        }
        if (actions.Count == 0) Object.DestroyNow();
    }
}
