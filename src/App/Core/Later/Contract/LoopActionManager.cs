namespace Lumetto.CodingTools;

/// <summary>Runs actions of this scene again and again, at intervals of game time that may grow.</summary>
public class LoopActionManager : DescribedActionManager<LoopActionManager>
{
    sealed class LoopActionParameter(string desc, Action? action) : DescribedAction(desc, action)
    {
        public float Interval;
        public float Interval2;
        public float AddTime;
        public int Times;
        public int CountTimes;
    }

    /// <param name="desc">Its name here, by which it can be removed.</param>
    /// <param name="interval">Seconds before the first run.</param>
    /// <param name="isDoNow">Runs it at once too, which doesn't count.</param>
    /// <param name="interval2">Seconds before the second run; 0 for the same as before the first.</param>
    /// <param name="add">Seconds by which the interval grows after each further run.</param>
    /// <param name="times">How often it runs; without end unless positive.</param>
    public void Add(string desc, float interval, Action? action, bool isDoNow = true, float interval2 = 0, float add = 0, int times = -1)
    {
        var loop = new LoopActionParameter(desc, action) { Interval = interval, Interval2 = interval2, AddTime = add, Times = times };
        if (TryAdd(loop) && isDoNow) action?.Invoke();
    }

    /// <summary>Lets its current interval begin again.</summary>
    public void ResetTime(string desc)
    {
        if (Find(desc) is { } loop) loop.StartTime = Time.Now;
    }

    private protected override (bool Runs, bool IsLast) Check(DescribedAction action)
    {
        var loop = (LoopActionParameter)action;
        if (Time.Now - loop.StartTime < loop.Interval) return default;
        loop.CountTimes++;
        loop.StartTime = Time.Now;
        if (loop.CountTimes > 1) loop.Interval += loop.AddTime;
        else if (loop.Interval2 != 0) loop.Interval = loop.Interval2;
        return (true, loop.Times > 0 && --loop.Times == 0);
    }
}
