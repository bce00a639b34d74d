using System.Reflection;

namespace Lumetto.Yiro;

/// <summary>Compares things by the order that their own classes declare.</summary>
public class ExecutionOrderComparer<T> : IComparer<T>
{
    public const int DEFAULT_VAL = 1_000_000;

    public int Compare(T? x, T? y) => OrderOf(x!).CompareTo(OrderOf(y!));

    internal static int OrderOf(T item) => item!.GetType().GetCustomAttribute<YiroExecutionOrderAttribute>(inherit: false)?.Order ?? DEFAULT_VAL;
}
