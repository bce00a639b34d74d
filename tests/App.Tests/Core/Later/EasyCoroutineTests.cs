/*
 * Checks EasyCoroutine, which runs routines on pooled host components and gives each a number. A
 * routine can be stopped by that number or by its owner, and ends when the owner is destroyed or
 * collected. The tests count steps, which routines raise each time they are resumed, and compare
 * numbers to see whether a host was used again.
 */
using System.Runtime.CompilerServices;
using Lumetto.Yiro;

namespace App.Tests.Core;

public class EasyCoroutineTests
{
    /// <summary>
    /// Shared by the static routines. Tests that compare it with fixed numbers need it to be zero
    /// when they begin.
    /// </summary>
    static int steps;

    static IEnumerator Walk()
    {
        while (true)
        {
            steps++;
            yield return null;
        }
    }

    static IEnumerator Nothing() { yield break; }

    [GameFact]
    public void RoutinesStopByNumberOrByOwner()
    {
        var owner = new SceneObject();
        uint single = EasyCoroutine.Ins.StartCoroutine(Walk());
        for (int i = 0; i < 3; i++) EasyCoroutine.Ins.StartCoroutine(Walk(), owner);
        // A routine runs to its first yield inside the start call, so four starts make four steps
        // before any frame.
        Assert.Equal(4, steps);

        EasyCoroutine.Ins.StopCoroutine(owner);
        // Only the routine without an owner is left, so one frame adds one step.
        Play.Frames();
        Assert.Equal(5, steps);
        EasyCoroutine.Ins.StopCoroutine(single);
        Play.Frames();
        Assert.Equal(5, steps);
    }

    [GameFact]
    public void ThroughTheFacadeARoutineEndsWithItsOwner()
    {
        static IEnumerator Outer() { yield return Walk(); }
        var owner = new SceneObject();
        ToolsQuapi.CoroutineStart(Outer(), owner);
        Play.Frames(2);
        // One step at the start, through the nested routine, and one in each of two frames.
        Assert.Equal(3, steps);
        owner.DestroyNow();
        Play.Frames(3);
        Assert.Equal(3, steps);
    }

    [GameFact]
    public void AHostServesAgainAfterItsRoutineEndedOrFailed()
    {
        using var log = new LogRecorder();
        uint first = EasyCoroutine.Ins.StartCoroutine(Nothing());
        Play.Frames();
        // The same number shows that the same host came back from the pool. The inner failure must
        // return it too, so the next start gets that number a third time.
        Assert.Equal(first, EasyCoroutine.Ins.StartCoroutine(Outer()));
        Play.Frames(3);
        Assert.Equal(first, EasyCoroutine.Ins.StartCoroutine(Walk()));
        Assert.Single(log.Errors);

        static IEnumerator Outer() { yield return Inner(); }
        static IEnumerator Inner()
        {
            yield return null;
            throw new InvalidOperationException("lost the way");
        }
    }

    [GameFact]
    public void ARoutineMayStopItself()
    {
        using var log = new LogRecorder();
        uint id = 0;
        id = EasyCoroutine.Ins.StartCoroutine(Once());
        Play.Frames(5);
        Assert.Equal(1, steps);
        log.HasNoErrors();

        IEnumerator Once()
        {
            // The number is known only after StartCoroutine returns, and the first step runs
            // inside it, so the routine must wait a frame before it can stop itself.
            yield return null;
            steps++;
            EasyCoroutine.Ins.StopCoroutine(id);
            // Stopping doesn't interrupt the running step. The routine reaches this yield and is
            // not resumed, so steps stays 1.
            yield return null;
            steps++;
        }
    }

    [GameFact]
    public void AnOwnerThatNobodyReachesEndsTheRoutine()
    {
        StartForNobody();
        // The collector has to find the owner unreachable before a frame can notice it, so each
        // round collects first and then plays a frame.
        for (int i = 0; i < 5; i++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            Play.Frames();
        }
        int before = steps;
        Play.Frames(3);
        Assert.Equal(before, steps);

        // Without inlining, the new Note stays out of the caller's frame, where a leftover
        // reference could keep it alive.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static void StartForNobody() => EasyCoroutine.Ins.StartCoroutine(Walk(), new Note());
    }

    sealed class Note : EngineObject;

    [GameFact]
    public void MoreHostsThanThePoolKeepsAreDestroyed()
    {
        using var log = new LogRecorder();
        // No frame passes between the starts, so no host is free again and 25 are made. The pool
        // keeps 20; the other five go and leave five errors.
        for (int i = 0; i < 25; i++) EasyCoroutine.Ins.StartCoroutine(Nothing());
        Play.Frames(2);
        Assert.Equal(20, EasyCoroutine.Ins.Object.GetAll<EasyCoroutineScript>().Count());
        Assert.Equal(5, log.Errors.Count());
    }
}
