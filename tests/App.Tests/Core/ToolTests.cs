/*
 * Exercises list helpers, deep cloning, sphere geometry, a floating component and scene keeping
 * through their public calls. Random helpers are checked by range or by repeating the draw, since
 * their results differ between runs. Clone tests change or look up the copy and compare it with
 * the source. The component test depends on order: fields are set first, then Play advances game
 * time, then the position is read.
 */
using System.Runtime.Serialization;
using Lumetto.CodingTools;

namespace App.Tests.Core;

public class ToolTests
{
    /// <summary>
    /// A negative start counts as 0, so (-3, 1) gives "a". Length -1 means up to the end, while -2
    /// gives nothing, as does a start past the end.
    /// </summary>
    [Theory]
    [InlineData(1, 2, "bc")]
    [InlineData(1, -1, "bcd")]
    [InlineData(-3, 1, "a")]
    [InlineData(9, -1, "")]
    [InlineData(0, -2, "")]
    public void Slices(int start, int length, string slice) =>
        Assert.Equal(slice, string.Concat("abcd".ToList().SubArray(start, length)));

    [GameFact]
    public void PicksFollowTheirWeightsAndTheFirstEqualOneGoes()
    {
        // Weight 1 of a total of 4 should win about 1000 of 4000 draws; the margin of 150 is over
        // five standard deviations, so chance failures are very rare. Index 2 has weight 0 and
        // must not come up.
        var picks = Enumerable.Range(0, 4000).Select(_ => new List<int> { 1, 3, 0 }.RandomByWeight()).ToList();
        Assert.InRange(picks.Count(pick => pick == 0), 850, 1150);
        Assert.DoesNotContain(2, picks);
        // With a total weight of 0 the result must still be a valid index.
        Assert.InRange(new List<int> { 0, 0 }.RandomByWeight(), 0, 1);

        // Drawing 'y' would leave "xx" and prove nothing, so the draw repeats until 'x' comes.
        // Whichever 'x' was drawn, the first one goes, leaving "yx".
        var letters = "xyx".ToList();
        while (letters.GetRandomRemove() != 'x') letters = "xyx".ToList();
        Assert.Equal("yx", string.Concat(letters));
        Assert.Null(new List<string>().GetRandom());

        var numbers = Enumerable.Range(0, 50).ToList();
        numbers.OutOfOrder();
        Assert.NotEqual(Enumerable.Range(0, 50), numbers);
        // The comparison returns a bool, true when a belongs after b, so this sorts upwards.
        numbers.Sort((a, b) => a > b);
        Assert.Equal(Enumerable.Range(0, 50), numbers);
    }

    [Serializable]
    sealed record Basket(string Name, List<int> Fruits, Vector3 Place, Basket? Inner = null);

    [GameFact]
    public void ACloneSharesNothingWithItsOriginal()
    {
        var inner = new Basket("inner", [1, 2], Vector3.One);
        var original = new List<Basket> { inner, new("outer", [3], Vector3.Zero, inner) };
        var copy = original.Clone();
        copy[0].Fruits.Add(9);
        Assert.Equal([1, 2], inner.Fruits);
        // The inner basket is reachable twice; the copy must keep that as one shared object, not
        // two.
        Assert.Same(copy[0], copy[1].Inner);
        Assert.Equal(("inner", Vector3.One), (copy[0].Name, copy[0].Place));
        Assert.Throws<SerializationException>(() => new List<object> { new SceneObject() }.Clone());
    }

    [GameFact]
    public void ClonedMapsAndSetsFindTheirCopiedKeys()
    {
        var key = new Basket("key", [1], Vector3.One);
        // The map's comparer has to survive the clone, or "a" would not find "A".
        var map = new List<Dictionary<string, Basket>> { new(StringComparer.OrdinalIgnoreCase) { ["A"] = key } }.Clone()[0];
        Assert.Equal("key", map["a"].Name);
        Assert.NotSame(key, map["a"]);
        // A record's hash includes that of its list, which depends on the list's identity. The
        // copied key therefore hashes differently, and the copied set must file it under the new
        // hash.
        var set = new List<HashSet<Basket>> { new() { key } }.Clone()[0];
        Assert.Contains(set.Single(), set);
        Assert.Equal([1, 2], new List<LinkedList<int>> { new([1, 2]) }.Clone()[0]);
    }

    [Theory]
    [InlineData(0, 0, 0, 2, 0, 0, 1, 0, 0)]
    [InlineData(0, 0, 0, 0, 0, -3, 0, 0, -1)]
    [InlineData(0, 2, 2, 0, 0, 0, 0, 0.70711f, 0.70711f)]
    [InlineData(0, 0.5f, 0, -9, 0.5f, 0, -0.86603f, 0.5f, 0)]
    public void ASegmentMeetsTheUnitSphereOnce(float ax, float ay, float az, float bx, float by, float bz, float x, float y, float z)
    {
        var point = SphereMathTools.GetIntersectionPoint(new(ax, ay, az), new(bx, by, bz), Vector3.Zero, 1);
        Assert.Equal(0, Vector3.Distance(new(x, y, z), point), 1e-4f);
    }

    [GameFact]
    public void ASegmentThatTouchesFromOutsideHasNoPoint()
    {
        using var log = new LogRecorder();
        Assert.Equal(Vector3.Zero, SphereMathTools.GetIntersectionPoint(Vector3.UnitX, Vector3.UnitX * 2, Vector3.Zero, 1));
        Assert.Single(log.Lines, line => line.Level == LogLevel.Warning);
    }

    [GameFact]
    public void AFloatingObjectWaitsSwingsAndGoesHome()
    {
        var cloud = new SceneObject();
        cloud.Transform.Position = new(1, 2, 3);
        var floating = cloud.Add<Floating>();
        floating._yMoveDis = 0.5f;
        floating._yMoveRadian = MathF.Tau;
        floating.delay = 1;
        Play.Seconds(1);
        Assert.Equal(new Vector3(1, 2, 3), cloud.Transform.Position);
        Play.Seconds(0.25f);
        // A quarter second at Tau radians per second is a quarter turn, where the sine is 1: 2 +
        // 0.5 * 1 = 2.5. The tolerance allows for frame steps.
        Assert.Equal(2.5f, cloud.Transform.Position.Y, 0.02f);
        floating.Stop();
        Assert.Equal(new Vector3(1, 2, 3), cloud.Transform.Position);
    }

    [GameFact]
    public void AKeptObjectCanGoBackToItsScene()
    {
        var thing = new SceneObject();
        var child = new SceneObject("child", thing.Transform) { Active = false };
        thing.DontDestroyOnLoad();
        thing.SetLayer(4);
        // The child is inactive, yet it follows its parent's layer and scene.
        Assert.Equal((4, Scenes.Kept), (child.Layer, child.Scene));
        thing.DestroyOnLoad();
        thing.SetLayer(5, includeChild: false);
        Assert.Equal((4, Scenes.Active), (child.Layer, thing.Scene));
    }
}
