/*
 * Checks when a BehaviourTree starts, interrupts and retries its tasks. Tests set the flags on
 * Mind, let frames pass and compare its Log, to which every Act adds its name when it starts. Fish
 * builds the tree most of them use, with fleeing before hunting before strolling. Deed runs a
 * piece of the test's own code as a task instead, for failures and for ending the object.
 */
namespace Engine.Tests.Trees;

public class BehaviourTreeTests
{
    [GameFact]
    public void ChangesOverWhenConditionsDo()
    {
        var mind = Fish();
        Play.Frames(3);
        // Three frames but one entry: a running task is not started again.
        Assert.Equal("stroll", mind.Log);

        mind.SeesFood = true;
        Play.Frames(2);
        Assert.Equal("stroll hunt", mind.Log);

        mind.IsAfraid = true;
        Play.Frames(2);
        Assert.Equal("stroll hunt flee", mind.Log);

        // Nothing runs meanwhile, and nothing begins anew.
        mind.Object.Active = false;
        // Fear goes and comes back while the object is inactive. The tree must not notice, so flee
        // goes on without a second entry.
        mind.IsAfraid = false;
        Play.Frames(2);
        mind.IsAfraid = true;
        mind.Object.Active = true;
        Play.Frames(2);
        Assert.Equal("stroll hunt flee", mind.Log);

        mind.IsAfraid = mind.SeesFood = false;
        Play.Frames(2);
        Assert.Equal("stroll hunt flee stroll", mind.Log);
    }

    [GameFact]
    public void WhatHasEndedIsNotTriedAgainUntilItsConditionWasGone()
    {
        var mind = Fish();
        mind.SeesFood = true;
        Play.Seconds(0.5f);
        // The hunt fails after 0.2 s and the selector falls back to strolling, though the food is
        // still in sight.
        Assert.Equal("hunt stroll", mind.Log);
        mind.SeesFood = false;
        // The tree needs a frame without food to see that the condition was gone; only then is
        // hunting open again.
        Play.Frames();
        mind.SeesFood = true;
        Play.Frames();
        Assert.Equal("hunt stroll hunt", mind.Log);
    }

    /// <summary>Comes from a scene file, as the real ones do.</summary>
    static Mind Fish()
    {
        var fish = new SceneObject("Fish").Add<Mind>().Object;
        fish.Add<BehaviourTree>().Root = new TreeSelector(
            new TreeSequence(new TreeInverter(new IsBrave()), new Act { Name = "flee" }) { IsWatchful = true },
            new TreeSequence(new SeesFood(), new Act { Name = "hunt", Seconds = 0.2f }) { IsWatchful = true },
            new Act { Name = "stroll" }) { IsWatchful = true };
        // Writing and reading checks that the tasks' fields and the conditions' link to Mind
        // survive. The first fish is destroyed, so callers must use the Mind returned here.
        var read = SceneReader.Read(SceneWriter.Write(fish));
        fish.DestroyNow();
        Scenes.Active.Take(read[0]);
        return read[0].Get<Mind>()!;
    }

    public sealed class Mind : Component
    {
        public bool IsAfraid, SeesFood;
        public string Log = "";
    }

    sealed class IsBrave : TreeCondition
    {
        Mind mind = null!;
        protected override void OnLoaded() => mind = Get<Mind>()!;
        protected override bool IsMet() => !mind.IsAfraid;
    }

    sealed class SeesFood : TreeCondition
    {
        protected override bool IsMet() => Get<Mind>()!.SeesFood;
    }

    /// <summary>
    /// Runs for Seconds and then fails, which makes a selector move on to its next task. The
    /// default of 1000 outlasts every test here.
    /// </summary>
    sealed class Act : TreeTask
    {
        public string Name = "";
        public float Seconds = 1000;
        float start;

        protected override void OnStarted()
        {
            start = Time.Now;
            Get<Mind>()!.Log = (Get<Mind>()!.Log + " " + Name).Trim();
        }

        protected override TreeStatus OnUpdate() => Time.Now - start < Seconds ? TreeStatus.Running : TreeStatus.Failure;
    }

    sealed class Deed(Action act) : TreeTask
    {
        protected override TreeStatus OnUpdate()
        {
            act();
            return TreeStatus.Success;
        }
    }

    [GameFact]
    public void ATreeMayComeLateFailAndEndItsObject()
    {
        using var log = new LogRecorder();
        var tree = new SceneObject("Bird").Add<BehaviourTree>();
        Play.Frames(2);
        int tried = 0;
        tree.Root = new Deed(() => { tried++; throw new InvalidOperationException("no wings"); });
        Play.Frames(5);
        // A task that throws is tried again in later frames, but its error is logged only once.
        Assert.True(tried > 3);
        Assert.Single(log.Errors);

        bool isHaunted = false;
        // The first deed succeeds, so the sequence would go on to the second had its object not
        // been destroyed.
        tree.Root = new TreeSequence { Tasks = [new Deed(() => tree.Object.Destroy()), new Deed(() => isHaunted = true)] };
        Play.Frames(2);
        // The variable still holds its reference; comparing it with null is true because the
        // object is gone.
        Assert.True(tree == null && !isHaunted);
    }
}
