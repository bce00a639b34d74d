/*
 * Checks how SimpleStateSystem moves between states that may refuse to leave, delay leaving or
 * fail. A change first asks the current state's JudgeIsFinish, then calls its DoWhileFinish with a
 * callback, and enters the next state when that callback runs. State records its calls and keeps
 * the callback for the test to run later, while Clumsy throws on entering or on leaving.
 */
using Lumetto.zorblyV2;

namespace App.Tests.Core;

public class StateMachineTests
{
    sealed class State(string id, List<string> marks) : SimpleStateBase
    {
        public Action? GoOn;
        public bool IsBusy;

        public override string StateID => id;
        public override bool JudgeIsFinish(string nextState) => !IsBusy;
        public override void DoWhileEnter(string lastState, params object?[] args) => marks.Add($"{lastState} to {id}({string.Join(',', args)})");
        public override void DoWhileUpdate(float deltaTime) => marks.Add(id);
        public override void DoWhileFinish(string? nextState, Action changeState) => GoOn = changeState;
    }

    sealed class Clumsy(bool atStart) : SimpleStateBase
    {
        public int Frames;

        public override string StateID => "clumsy";
        public override bool JudgeIsFinish(string nextState) => true;
        public override void DoWhileEnter(string lastState, params object?[] args) { if (atStart) throw new InvalidOperationException("on purpose"); }
        public override void DoWhileUpdate(float deltaTime) => Frames++;
        public override void DoWhileFinish(string? nextState, Action changeState)
        {
            // The change is completed before the exception, so the test can see whether a late
            // failure undoes it.
            changeState();
            if (!atStart) throw new InvalidOperationException("on purpose");
        }
    }

    [GameTheory, InlineData(true), InlineData(false)]
    public void AFailingStateDoesntBlockTheOthers(bool atStart)
    {
        var machine = new SceneObject().Add<SimpleStateSystem>();
        var clumsy = new Clumsy(atStart);
        machine.AddState(clumsy);
        machine.AddState(new State("a", []));
        // The exception from DoWhileEnter reaches the caller, but the state has still become
        // current and gets its update in the next frame.
        if (atStart) Assert.Throws<InvalidOperationException>(() => machine.TryChangeSimpleState("clumsy"));
        else machine.TryChangeSimpleState("clumsy");
        Play.Frames();
        Assert.Equal(1, clumsy.Frames);
        if (atStart) machine.TryChangeSimpleState("a");
        else Assert.Throws<InvalidOperationException>(() => machine.TryChangeSimpleState("a"));
        Assert.Equal("a", machine.CurrentState);
    }

    [GameFact]
    public void AStateDecidesWhenItIsLeft()
    {
        var marks = new List<string>();
        State a = new("a", marks), b = new("b", marks);
        var machine = new SceneObject().Add<SimpleStateSystem>();
        machine.AddState(a);
        machine.AddState(b);
        machine.TryChangeSimpleState("a", 1, "x");
        a.IsBusy = true;
        machine.TryChangeSimpleState("b");
        // JudgeIsFinish said no, so DoWhileFinish was not called and there is no callback yet.
        Assert.Null(a.GoOn);
        a.IsBusy = false;
        machine.TryChangeSimpleState("b", 2);
        machine.TryChangeSimpleState("a", 3); // ignored: a change is under way
        Play.Frames(1);
        // Until the callback runs, the old state stays current and keeps getting updates, which
        // gives the single "a" in the marks.
        Assert.Equal("a", machine.CurrentState);
        a.GoOn!();
        Play.Frames(1);
        // The first state is told that it follows "Null", and b gets the 2 of its own request; the
        // ignored 3 appears nowhere.
        Assert.Equal(["Null to a(1,x)", "a", "a to b(2)", "b"], marks);

        machine.TryChangeSimpleState("unknown");
        // The current state is asked to finish even for an unknown target, and running its
        // callback leaves the machine where it was.
        b.GoOn!();
        Assert.Equal("b", machine.CurrentState);
    }
}
