/*
 * Checks singletons that are placed in a scene or make themselves when first asked for. Placed
 * keeps the first and removes later ones, Replaceable lets a newcomer take over, and Lazy creates
 * its own object on demand. The first two write their waking and ending to the list told, whose
 * order the tests compare; the losing one is gone only after frames have been played.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class SingletonTests
{
    /// <summary>
    /// Static because the components are created by Add, which passes them no list to write to.
    /// </summary>
    static readonly List<string> told = [];

    [GameFact]
    public void TheFirstStaysAndADuplicateGoesWithItsObject()
    {
        using var log = new LogRecorder();
        var first = new SceneObject("first").Add<Placed>();
        var second = new SceneObject("second").Add<Placed>();
        Play.Frames();

        Assert.Same(first, BehaviourSingleton<Placed>.Ins);
        Assert.True(second.Object.IsDestroyed);
        // The duplicate never gets its OnAwake but does get OnDestroying, so clean-up code there
        // must cope with an instance that was never set up.
        Assert.Equal(["awake first", "destroying second"], told);
        Assert.Single(log.Errors, error => error.Contains($"\"{typeof(Placed).FullName}\""));

        first.DestroyNow();
        // This kind does not make itself again; after its end the result is null.
        Assert.Null(Placed.Ins);
    }

    [GameFact]
    public void ANewcomerMayReplaceTheOldOne()
    {
        using var log = new LogRecorder();
        var first = new SceneObject("first").Add<Replaceable>();
        var second = new SceneObject("second").Add<Replaceable>();
        Play.Frames();

        Assert.True(first.IsDestroyed);
        Assert.Same(second, Replaceable.Ins);
        // The newcomer wakes before the old one is destroyed, so for a moment both exist.
        Assert.Equal(["awake first", "awake second", "destroying first"], told);
    }

    [GameFact]
    public void ALazyOneMakesItselfAgainAfterItsEnd()
    {
        var first = Lazy.Ins;
        // The object is named after the type, followed by its kind in brackets.
        Assert.Equal("Lazy(LazyBehaviourSingleton)", first.Name);
        Assert.Same(first, Lazy.Ins);

        first.Object.DestroyNow();
        Assert.NotSame(first, Lazy.Ins);
        Assert.False(Lazy.Ins.IsDestroyed);
    }

    sealed class Placed : BehaviourSingleton<Placed>
    {
        protected override void OnAwake() => told.Add("awake " + Name);
        protected override void OnDestroying() => told.Add("destroying " + Name);
    }

    sealed class Replaceable : BehaviourSingleton<Replaceable>
    {
        protected override bool OverrideWhenMultiple => true;
        protected override void OnAwake() => told.Add("awake " + Name);
        protected override void OnDestroying() => told.Add("destroying " + Name);
    }

    sealed class Lazy : LazyBehaviourSingleton<Lazy>;
}
