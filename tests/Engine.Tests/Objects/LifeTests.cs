/*
 * Records component callbacks as lines of text and compares their order with the expected one.
 * Teller writes to the shared static story, and Told returns and empties it, so each comparison
 * covers what happened since the last one. Game.Step advances a single frame; calls that come
 * without a step, such as creation and disabling, are checked before it.
 */
namespace Engine.Tests.Objects;

public class LifeTests
{
    static readonly List<string> story = [];

    class Teller : Component
    {
        protected override void OnCreated() => Tell("created");
        protected override void OnEnabled() => Tell("enabled");
        protected override void OnStarted() => Tell("started");
        protected override void OnPhysicsStep() => Tell("physics");
        protected override void OnFrame() => Tell("frame");
        protected override void OnLateFrame() => Tell("late");
        protected override void OnDisabled() => Tell("disabled");
        /// <summary>
        /// Shows that the overloaded == already treats the component as null inside this callback,
        /// although the reference itself still exists.
        /// </summary>
        protected override void OnDestroyed() => Tell(this == null && this is not null ? "destroyed, equals null" : "destroyed");
        protected void Tell(string what) => story.Add($"{Name} {what}");
    }

    [ExecutionOrder(-1)]
    class EarlyTeller : Teller;

    class Thrower : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("on purpose");
    }

    static string[] Told()
    {
        string[] told = [.. story];
        story.Clear();
        return told;
    }

    [GameFact]
    public void CallbacksComeInTheirOrder()
    {
        // Added before the early one on purpose. Creation and enabling happen at once, in the
        // order of adding, while the execution order of -1 puts "a" first from the start callback
        // on.
        var late = new SceneObject("b").Add<Teller>();
        new SceneObject("a").Add<EarlyTeller>();
        Assert.Equal(["b created", "b enabled", "a created", "a enabled"], Told());
        Game.Step(0.02f);
        Assert.Equal(["a started", "b started", "a physics", "b physics", "a frame", "b frame", "a late", "b late"], Told());
        late.Enabled = false;
        // Disabling tells at once, but Destroy waits until the end of the next step. Until then
        // the component does not equal null, and being disabled it gets no frame callbacks.
        late.Object.Destroy();
        Assert.Equal(["b disabled"], Told());
        Assert.True(late != null);
        Game.Step(0.02f);
        Assert.Equal(["a physics", "a frame", "a late", "b destroyed, equals null"], Told());
        Assert.True(late == null && late is not null);
    }

    [GameFact]
    public void ComponentsOfAnInactiveObjectWaitForItsActivation()
    {
        // Even OnCreated waits until the object and its parents are active, so the step below
        // tells nothing.
        var parent = new SceneObject("parent") { Active = false };
        var child = new SceneObject("child", parent.Transform);
        child.Add<Teller>();
        Game.Step();
        Assert.Empty(Told());
        parent.Active = true;
        Assert.Equal(["child created", "child enabled"], Told());
        child.DestroyNow();
        Assert.Equal(["child disabled", "child destroyed, equals null"], Told());
        Assert.Equal(0, parent.Transform.ChildCount);
    }

    /// <summary>
    /// Adds components while its object is being destroyed, both to that object and to a new child
    /// of it.
    /// </summary>
    class Heir : Component
    {
        protected override void OnDestroyed()
        {
            Object.Add<Teller>();
            new SceneObject("child", Transform).Add<Teller>();
        }
    }

    [GameFact]
    public void WhatIsAddedToADyingObjectNeverWakes()
    {
        var thing = new SceneObject("dying");
        thing.Add<Heir>();
        thing.DestroyNow();
        Game.Step();
        Assert.Empty(Told());
        Assert.Empty(SceneObject.All<Teller>());
    }

    [GameFact]
    public void AnErrorInOneCallbackStopsNothingElse()
    {
        using var log = new LogRecorder();
        // The thrower is created first, so the good component's frame callback shows that the loop
        // went on after the error.
        new SceneObject("bad").Add<Thrower>();
        new SceneObject("good").Add<Teller>();
        Game.Step(0.001f);
        Assert.Contains("good frame", Told());
        Assert.Equal(["InvalidOperationException: on purpose"], log.Errors);
    }

    class Listener : Component
    {
        public int Calls;
        public object? Heard;
        void Ring() => Calls++;
        void Say(string word) => Heard = word;
    }

    [GameFact]
    public void MessagesAndDelayedCallsReachPrivateMethodsByName()
    {
        var listener = new SceneObject().Add<Listener>();
        listener.Object.Send("Say", "hello");
        listener.Object.Send("Unknown");
        // First after 0.5 s, then every second: calls at 0.5 and 1.5 s make two within 2 s. They
        // go on although the object is inactive, until CancelCalls ends them.
        listener.CallRepeatedly("Ring", 0.5f, 1);
        listener.Object.Active = false;
        Play.Seconds(2);
        Assert.Equal(("hello", 2), (listener.Heard, listener.Calls));
        listener.CancelCalls();
        Play.Seconds(2);
        Assert.Equal(2, listener.Calls);
    }
}
