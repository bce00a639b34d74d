namespace Engine;

/// <summary>Arranges what layout groups hold, before it is drawn or touched, and only after something changed.</summary>
public static class Layouts
{
    static readonly List<(int Depth, Component Arranger)> running = [];

    internal static bool IsStale { get; set; }

    /// <summary>Brings all rectangles in order now, for code that needs their places within the frame that changed them.</summary>
    public static void Settle()
    {
        if (!IsStale) return;
        if (running.Count > 0)
        {
            for (int i = 0; i < running.Count; i++) running[i] = (DepthOf(running[i].Arranger), running[i].Arranger);
            running.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));
            // Outer ones first. All widths come before the heights, because the height of a text depends on its width.
            for (int axis = 0; axis < 2; axis++)
                foreach (var (_, arranger) in running)
                {
                    if (arranger is SizeFitter fitter) fitter.Fit(axis);
                    else ((LayoutGroup)arranger).Arrange(axis);
                }
        }
        IsStale = false;
    }

    internal static void Add(Component arranger)
    {
        running.Add((0, arranger));
        IsStale = true;
    }

    internal static void Remove(Component arranger)
    {
        running.RemoveAll(one => ReferenceEquals(one.Arranger, arranger));
        IsStale = true;
    }

    /// <summary>A fitter comes before the group on the same object, which uses the size that it sets.</summary>
    static int DepthOf(Component arranger)
    {
        int depth = arranger is SizeFitter ? 0 : 1;
        for (var level = arranger.Transform.Parent; level is not null; level = level.Parent) depth += 2;
        return depth;
    }
}
