/*
 * Checks the object pools: in which order idle items leave, what happens when a pool is full, and
 * how pooled scene objects get through a scene change. Cups is a pool of plain strings that
 * numbers what it makes and records what it disposes of, so the general rules can be tested
 * without scene objects.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class PoolTests
{
    sealed class Cups : ObjectPool<string>
    {
        int made;
        public readonly List<string> Broken = [];

        public Cups(int capacity = 20, int maxCapacity = 500) : base(capacity, maxCapacity)
        {
            // The number shows how many items were made, which tells a new cup from a reused one.
            instantiateFn = () => "new" + ++made;
            disposeFn = Broken.Add;
        }
    }

    [GameFact]
    public void ThePoolGivesTheLongestIdleFirstAndThenNewOnes()
    {
        var left = new List<string>();
        var cups = new Cups { outPoolFn = left.Add };
        cups.Set("a");
        cups.Set("b");
        Assert.Equal(["a", "b", "new1"], [cups.Get(), cups.Get(), cups.Get()]);
        // outPoolFn is called for items that were idle, not for the one made on demand.
        Assert.Equal(["a", "b"], left);

        cups.Set("c");
        cups.Dispose();
        Assert.Equal(["c"], cups.Broken);
        Assert.Throws<ObjectDisposedException>(cups.Get);
        Assert.Throws<ObjectDisposedException>(() => cups.Set("d"));
    }

    /// <summary>
    /// An expanding pool grows from 1 to its maximum of 2 and logs an error when it refuses more; a
    /// fixed one refuses at 1 without a log.
    /// </summary>
    [GameTheory]
    [InlineData(true, 1, 2, 2, true)]
    [InlineData(false, 1, 2, 1, false)]
    public void AFullPoolDisposesOfTheRest(bool expands, int capacity, int most, int kept, bool logs)
    {
        using var log = new LogRecorder();
        var cups = new Cups(capacity, most) { AutoExpand = expands };
        for (int i = 0; i < kept; i++) Assert.True(cups.Set("kept"));
        Assert.False(cups.Set("surplus"));
        Assert.Equal(["surplus"], cups.Broken);
        Assert.Equal(logs ? 1 : 0, log.Errors.Count());
    }

    [GameFact]
    public void WhatEndedWithItsSceneIsNotGivenOut()
    {
        var pool = new SceneObjectPool(crossScenePool: false);
        var template = new SceneObject("template");
        // The template has to outlive the scene change, because copies are still made from it
        // afterwards.
        template.Keep();
        var copies = new Lumetto.CodingTools.SceneObjectPool(new Lumetto.CodingTools.SceneObjectFactory(template));
        pool.Set(pool.Get());
        copies.Return(copies.Get());
        Scenes.Load(SceneSource.InCode("next", static () => { }));
        Play.Frames(3);
        // Each pool held one idle object when its scene ended, and has to pass over it instead of
        // handing it out.
        Assert.False(pool.Get().IsDestroyed || copies.Get().IsDestroyed);
    }

    [GameFact]
    public void IdleSceneObjectsSleepUnderAContainerThatOutlivesScenes()
    {
        var pool = new SceneObjectPool(crossScenePool: true, "[Idle]");
        var thing = pool.Get();
        pool.Set(thing);
        Assert.Equal((false, "[Idle]"), (thing.Active, thing.Transform.Parent!.Name));
        Assert.Same(Scenes.Kept, thing.Transform.Parent.Object.Scene);

        Assert.Same(thing, pool.Get());
        // Getting the object back wakes it and takes it out of the container.
        Assert.Equal((true, null), (thing.Active, thing.Transform.Parent));
    }
}
