using System.Reflection;

namespace Lumetto.Yiro;

/// <summary>Sorts and thins out plug-ins by what their classes declare.</summary>
public static class YiroExecutionOrderUtil
{
    /// <summary>Equals keep their order.</summary>
    public static List<T> SortItemsByExecutionOrder<T>(IEnumerable<T> items) => [.. items.OrderBy(ExecutionOrderComparer<T>.OrderOf)];

    /// <summary>Without those whose place others take. Of several of one name, the first goes.</summary>
    public static List<T> RemoveItemsByAttribute<T>(IEnumerable<T> items)
    {
        List<T> all = [.. items], left = [.. all];
        foreach (var item in all)
        {
            foreach (var attribute in item!.GetType().GetCustomAttributes<YiroExecutionRemoveOtherAttribute>(inherit: false))
            {
                int found = left.FindIndex(other => other!.GetType().FullName == attribute.TypeFullName);
                if (found < 0) continue;
                Log.Info("removing:" + attribute.TypeFullName);
                left.RemoveAt(found);
            }
        }
        return left;
    }
}
