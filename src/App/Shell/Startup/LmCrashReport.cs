/*
 * Keeps uncaught exceptions in a queue that OnUnHandledException fills and Report empties from the
 * front. The handler runs on the thread that failed, so the queue is touched only under its lock.
 * Both do nothing unless Initialize has run; UnInitialize leaves waiting errors in the queue, to
 * be sent after another Initialize.
 */
namespace Lumetto.Product;

/// <summary>Collects uncaught errors of all threads, and hands them to the host one at a time.</summary>
public static class LmCrashReport
{
    const int Most = 11;

    static readonly Queue<Exception> _exceptions = [];
    static bool _initialized;

    public static void Initialize()
    {
        if (_initialized) return;
        _initialized = true;
        AppDomain.CurrentDomain.UnhandledException += OnUnHandledException;
        YLog.Info("LmCrashReport Initialized.");
    }

    public static void UnInitialize()
    {
        if (!_initialized) return;
        _initialized = false;
        AppDomain.CurrentDomain.UnhandledException -= OnUnHandledException;
    }

    public static void OnUnHandledException(object? sender, UnhandledExceptionEventArgs? record)
    {
        if (!_initialized || record?.ExceptionObject is not Exception error) return;
        int count;
        lock (_exceptions)
        {
            // When full, the oldest makes room: a twelfth error pushes out the first, and the
            // count stays 11.
            if (_exceptions.Count == Most) _exceptions.Dequeue();
            _exceptions.Enqueue(error);
            count = _exceptions.Count;
        }
        YLog.Error("UnhandledException added:" + count);
        if (!record.IsTerminating) return;
        // Each call sends one at most, so three waiting errors take three calls.
        for (; count > 0; count--) Report(); // there won't be another second
    }

    /// <summary>Sends the oldest one.</summary>
    public static void Report()
    {
        Exception? next;
        lock (_exceptions)
            if (!_initialized || !_exceptions.TryDequeue(out next)) return;
        // Outside the lock, so other threads can add errors during the call to the host. The error
        // has left the queue already and isn't tried again if sending fails.
        try
        {
            string error = next.Message + "\n" + next.StackTrace;
            YLog.Error(error);
            OpenProtocol.Invoke("analysis/caughtvx3Error", new { error });
        }
        catch (Exception failure)
        {
            YLog.Error("LmCrashReport: unable to send data");
            YLog.Exception(failure);
        }
    }
}
