/*
 * Finds the start-up steps by interface, sorts them by their declared order and runs them once.
 * Initialize runs the IAppInitializer steps to their end, then hands the async ones to RunAsync,
 * which asks those left in runningAsyncInitializers once a frame until none remains; with none to
 * begin with, Finish follows at once. A step that throws is logged and the rest still run.
 * LmInitScene starts this and polls Initialized.
 */
using System.Diagnostics;

namespace Lumetto.Yiro;

/// <summary>Brings the app's services up, once: first the steps that run at once, then those that take frames.</summary>
public static class AppInitializer
{
    public enum State { NotInitialized, Initalizing, Initialized }

    /// <summary>Seconds after which slow steps are named in the log; later ones follow each second.</summary>
    static readonly int[] patience = [5, 10, 15];

    static List<IAppAsyncInitializer> runningAsyncInitializers = [];

    public static State CurrentState { get; private set; }
    public static bool Initialized => CurrentState == State.Initialized;

    public static void Initialize()
    {
        // The state changes before any step runs, so a second call, even from inside a step, does
        // nothing.
        if (CurrentState != State.NotInitialized) return;
        CurrentState = State.Initalizing;
        long start = Stopwatch.GetTimestamp();
        foreach (var step in Find<IAppInitializer>()) Run(step);
        YLog.Info("项目初始化Initialzing总花费：", Since(start));

        runningAsyncInitializers = Find<IAppAsyncInitializer>();
        if (runningAsyncInitializers.Count == 0) Finish();
        else EasyCoroutine.Ins.StartCoroutine(RunAsync());
    }

    static List<T> Find<T>() => YiroExecutionOrderUtil.SortItemsByExecutionOrder(ReflectionUtil.FindSubClassesInAllAssemblies<T>());

    static void Run(IAppInitializer step)
    {
        string name = step.GetType().Name;
        YLog.Info("项目初始化Initializer:", name);
        long start = Stopwatch.GetTimestamp();
        try
        {
            step.Initialize();
            YLog.Info("项目初始化Initializer:", name, "，消耗：", Since(start));
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    static IEnumerator RunAsync()
    {
        foreach (var step in runningAsyncInitializers)
        {
            // A step that throws here stays in the list, so its Done is still waited for.
            try { step.Initialize(); }
            catch (Exception error) { Log.Exception(error); }
        }
        long start = Stopwatch.GetTimestamp();
        int warnings = 0;
        double nextWarning = patience[0];
        while (true)
        {
            double age = Stopwatch.GetElapsedTime(start).TotalSeconds;
            bool isLate = age > nextWarning;
            // Backwards, since RemoveAt moves later items down and a forward walk would skip one.
            for (int i = runningAsyncInitializers.Count - 1; i >= 0; i--)
            {
                var step = runningAsyncInitializers[i];
                if (IsDone(step))
                {
                    runningAsyncInitializers.RemoveAt(i);
                    YLog.Info("项目初始化AysncInit：", step.GetType().Name, "花费：", Since(start));
                }
                else if (isLate)
                {
                    YLog.Error("AppAysncIntializer:", step.GetType().FullName, "took over ", patience[Math.Min(warnings, patience.Length - 1)], "and didn't finished yet!");
                }
            }
            // Late steps are named in the first frame past 5, 10 and 15 seconds. Then the table is
            // used up and age + 1 sets the next time, so 15.02 leads to 16.02, while the message
            // goes on saying 15.
            if (isLate) nextWarning = ++warnings < patience.Length ? patience[warnings] : age + 1;
            bool isComplete = runningAsyncInitializers.Count == 0;
            yield return null;
            if (isComplete) break;
        }
        YLog.Info("项目初始化Async Initialzing总花费：", Since(start));
        Finish();
    }

    static bool IsDone(IAppAsyncInitializer step)
    {
        // A Done that throws counts as not ended: it is asked again next frame, and Finish waits
        // until it gives true.
        try
        {
            return step.Done;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    static void Finish()
    {
        CurrentState = State.Initialized;
        string line = new('━', 15);
        YLog.Info(line + "项目初始化完毕" + line);
    }

    static string Since(long start) =>
        Stopwatch.GetElapsedTime(start).TotalMilliseconds.ToString(System.Globalization.CultureInfo.InvariantCulture) + "ms";
}
