/*
 * Checks this toolkit's own singleton, where the latest to wake counts, and its pool, which hands
 * out the object returned last.
 */
using Lumetto.CodingTools;

namespace App.Tests.Core;

public class ToolkitSingletonTests
{
    sealed class Radio : BehaviourSingleton<Radio>;

    [GameFact]
    public void AnActiveOneIsFoundAndTheLatestCounts()
    {
        var older = new SceneObject().Add<Radio>();
        var newer = new SceneObject().Add<Radio>();
        Assert.Same(newer, Radio.Ins);

        older.DestroyNow();
        // Destroying the older one clears the registration although the newer one was in use; the
        // next read of Ins finds it again.
        Assert.False(Radio.HasIns);
        Assert.Same(newer, Radio.Ins);
    }

    [GameFact]
    public void AnInactiveOneCountsOnlyWhenItWakes()
    {
        var sleeping = new SceneObject { Active = false };
        var radio = sleeping.Add<Radio>();
        // The sleeping one is not found, so a new object named after the type is made.
        Assert.Equal("Radio", Radio.Ins.Name);
        Assert.NotSame(radio, Radio.Ins);

        sleeping.Active = true;
        Assert.Same(radio, Radio.Ins);
    }

    [GameFact]
    public void ThePoolLendsWhatCameBackLast()
    {
        var pool = new SceneObjectPool(new SceneObjectFactory(new SceneObject("cup")));
        var (a, b) = (pool.Get(), pool.Get());
        pool.Return(a);
        pool.Return(b);
        // Returning the same object twice counts once.
        pool.Return(b);
        Assert.Equal((2, false), (pool.Count, b.Active));
        Assert.Same(b, pool.Get());
        Assert.True(b.Active);

        pool.Clear();
        Play.Frames();
        // Clear destroys only what lies idle; b is lent out and stays.
        Assert.Equal((true, false, 0), (a.IsDestroyed, b.IsDestroyed, pool.Count));
    }
}
