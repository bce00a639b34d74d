/*
 * Checks how ThreadHelper passes work from other threads to the main one, and that YLog uses the
 * same way for its lines. The dispatcher is a component that runs the queued work when a frame is
 * played. The tests therefore queue from a second thread, see that nothing has happened yet, and
 * then play a frame.
 */
using Lumetto;
using Lumetto.Yiro;

namespace App.Tests.Core;

public class ThreadHelperTests
{
    [GameFact]
    public void AMistakeInABackgroundJobIsLogged()
    {
        using var log = new LogRecorder();
        ThreadHelper.QueueOnThreadPool(static _ => throw new InvalidOperationException("A job fails."), null);
        // The job fails on a pool thread at a time nobody can foretell, so the test waits for the
        // error instead of counting frames.
        Play.Until(() => log.Errors.Any(), "it is told");
    }

    static void OnAnotherThread(Action work)
    {
        var thread = new Thread(() => work());
        thread.Start();
        // Join waits until the work is done, so the queue is complete before the test goes on.
        thread.Join();
    }

    [GameFact]
    public void WorkOfOtherThreadsRunsInTheNextFrameInItsOrder()
    {
        using var log = new LogRecorder();
        var ran = new List<string>();
        new SceneObject("{ThreadHelper}").Add<ThreadHelper>();
        OnAnotherThread(() =>
        {
            Assert.False(ThreadHelper.IsMainThread);
            ThreadHelper.QueueOnMainThread(() => ran.Add("A"));
            // A failing item is logged and must not stop those queued after it.
            ThreadHelper.QueueOnMainThread(() => throw new InvalidOperationException("B fails"));
            // Work queued by queued work still runs in the same frame, as one frame is enough for
            // "C, nested".
            ThreadHelper.QueueOnMainThread(() => ThreadHelper.QueueOnMainThread(() => ran.Add("C, nested")));
            ThreadHelper.QueueOnMainThread(null);
        });
        Assert.Empty(ran);

        Play.Frames();
        Assert.Equal(["A", "C, nested"], ran);
        Assert.Single(log.Errors, error => error.Contains("B fails"));
    }

    [GameFact]
    public void ASecondDispatcherGoesAndTheFirstWorksOn()
    {
        var first = new SceneObject().Add<ThreadHelper>();
        // The second on the same object is destroyed, and must not take the first one's queue with
        // it. The counter shows that the work runs once.
        var second = first.Add<ThreadHelper>();
        Play.Frames();
        Assert.True(second.IsDestroyed);
        Assert.False(first.IsDestroyed);

        int runs = 0;
        OnAnotherThread(() => ThreadHelper.QueueOnMainThread(() => runs++));
        Play.Frames(2);
        Assert.Equal(1, runs);
    }

    [GameFact]
    public void LogLinesOfOtherThreadsWaitForTheMainOne()
    {
        using var log = new LogRecorder();
        new SceneObject().Add<ThreadHelper>();
        OnAnotherThread(() => YLog.Warning("fish", 3, null));
        Assert.Empty(log.Lines);

        Play.Frames();
        // On the main thread a line is written at once, so the exception comes second, after the
        // warning that the frame let through.
        YLog.Exception("only errors count", new InvalidOperationException("dry pond"));
        Assert.Equal([LogLevel.Warning, LogLevel.Exception], log.Lines.Select(line => line.Level));
        // The parts are joined with spaces, and a null is written as the word.
        Assert.Equal("fish 3 null", log.Lines[0].Text);
    }
}
