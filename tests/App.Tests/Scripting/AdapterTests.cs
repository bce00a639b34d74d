/*
 * Checks that adapters let the engine and the runtime drive objects that only have the methods of
 * IEnumerator or IAsyncStateMachine. Steps plays a coroutine and AwaitingMethod an async method.
 * Neither declares the interface, so the cast succeeds only on what CreateCLRInstance returns, and
 * calls on that must reach the wrapped object.
 */
using System.Runtime.CompilerServices;
using Lumetto.CodingTools;
using Lumetto.Yiro.Pesk;

namespace App.Tests.Scripting;

/// <summary>Objects of scripts that have an interface's methods, but not the interface.</summary>
public class AdapterTests
{
    public sealed class Steps(List<string> calls)
    {
        int step;

        /// <summary>
        /// Only the first step asks for a second's wait. The later ones give null, and the third
        /// MoveNext ends the routine.
        /// </summary>
        public object? Current => step == 1 ? Wait.Seconds(1) : null;

        public bool MoveNext()
        {
            calls.Add($"step {++step}");
            return step < 3;
        }
    }

    /// <summary>What a compiler makes of a method that awaits a task.</summary>
    public sealed class AwaitingMethod(Task awaited)
    {
        /// <summary>
        /// The builder is a struct that changes as it is used. As a field it is changed in place,
        /// while a property would hand out copies.
        /// </summary>
        public AsyncTaskMethodBuilder Builder = AsyncTaskMethodBuilder.Create();
        bool isWaiting;

        /// <summary>
        /// Runs twice: the first call hands the continuation to the awaited task, the second one
        /// completes the method's own task.
        /// </summary>
        public void MoveNext()
        {
            if (isWaiting)
            {
                Builder.SetResult();
                return;
            }
            // Set before the continuation is handed over, since that may call MoveNext again at
            // once if the task is already done.
            isWaiting = true;
            var awaiter = awaited.GetAwaiter();
            var machine = Adapt(this);
            Builder.AwaitUnsafeOnCompleted(ref awaiter, ref machine);
        }

        public void SetStateMachine(IAsyncStateMachine stateMachine) { }
    }

    [GameFact]
    public void TheEngineRunsTheStepsOfAScriptObject()
    {
        List<string> calls = [];
        object steps = new CoroutineCrossBindingAdapter().CreateCLRInstance(null!, new Steps(calls));
        var routine = new SceneObject().Add<Body>().StartRoutine((IEnumerator)steps);
        // 0.9 seconds end within the wait of step 1. At 1.1 seconds the wait is over, and steps 2
        // and 3 have followed, as nothing but a null lies between them.
        Play.Seconds(0.9f);
        Assert.Equal(["step 1"], calls);
        Play.Seconds(0.2f);
        Assert.Equal(["step 1", "step 2", "step 3"], calls);
        Assert.True(routine.IsOver);
    }

    [GameFact]
    public void AMethodOfAScriptObjectGoesOnAfterWhatItAwaits()
    {
        var awaited = new TaskCompletionSource();
        var method = new AwaitingMethod(awaited.Task);
        var machine = Adapt(method);
        // Start calls MoveNext once, which leaves the method waiting for the task.
        method.Builder.Start(ref machine);
        Play.Frames();
        Assert.False(method.Builder.Task.IsCompleted);
        awaited.SetResult();
        Play.Until(() => method.Builder.Task.IsCompletedSuccessfully, "it has ended");
    }

    static IAsyncStateMachine Adapt(object instance) => (IAsyncStateMachine)new IAsyncStateMachineClassInheritanceAdaptor().CreateCLRInstance(null!, instance);
}
