/*
 * Compares eases, curves, gradients and damping with values that can be worked out by hand.
 * Nothing here needs a running game: each test builds its curve, asks for the value at a given
 * time and allows for rounding at most.
 */
namespace Engine.Tests.Motion;

public class CurveTests
{
    /// <summary>
    /// For example, OutQuad at 0.5 is 1 − 0.5² = 0.75, InOutCubic at 0.25 is 4 × 0.25³ = 0.0625,
    /// and InExpo at 0.5 is 2⁻⁵ = 0.03125.
    /// </summary>
    [Theory]
    [InlineData(Ease.Linear, 0.3f, 0.3f)]
    [InlineData(Ease.OutQuad, 0.5f, 0.75f)]
    [InlineData(Ease.InOutCubic, 0.25f, 0.0625f)]
    [InlineData(Ease.InExpo, 0.5f, 0.03125f)]
    [InlineData(Ease.InBack, 0.5f, -0.0876975f)]
    [InlineData(Ease.InOutBack, 0.25f, -0.0996818f)]
    [InlineData(Ease.OutElastic, 0.5f, 1.015625f)]
    [InlineData(Ease.InOutElastic, 0.25f, 0.0119694f)]
    [InlineData(Ease.OutBounce, 0.5f, 0.765625f)]
    public void AnEaseTakesItsUsualWay(Ease ease, float time, float expected) => Assert.Equal(expected, ease.At(time), 1e-5f);

    [Fact]
    public void ACurveRunsThroughItsKeysAndWraps()
    {
        // The keys span 1 to 3. Before them the curve loops, so 0.5 reads as 0.5 + 2 = 2.5; after
        // them it runs back, so 3.5 reads as 3 − 0.5 = 2.5.
        var curve = new AnimationCurve(new CurveKey(1, 0), new CurveKey(3, 4)) { Before = CurveWrap.Loop, After = CurveWrap.PingPong };
        Assert.Equal([0, 2, 4], new[] { 1f, 2, 3 }.Select(curve.At));
        Assert.Equal(curve.At(2.5f), curve.At(0.5f), 1e-5f);
        Assert.Equal(curve.At(2.5f), curve.At(3.5f), 1e-5f);
        Assert.Equal(0, AnimationCurve.Constant(0).At(5));
    }

    [Fact]
    public void KeysAddedByValueKeepALineStraight()
    {
        var curve = new AnimationCurve();
        // 1 is added after 2, so the key must be sorted in and its neighbours' tangents must still
        // fit the slope of 2.
        foreach (int time in new[] { 0, 2, 1, 3 }) curve.Add(time, time * 2);
        Assert.Equal(2.5f, curve.At(1.25f), 1e-5f);
        // Keys[1] is the one at time 1. Its infinite tangent holds the value 2 until the key at
        // time 2.
        curve.Keys[1].OutTangent = float.PositiveInfinity;
        Assert.Equal(2, curve.At(1.9f));
    }

    [Fact]
    public void AGradientBlendsColoursAndOpacityApart()
    {
        // The opacity keys give the value first and then the time: 0 at 0.5 and 1 at 1. So opacity
        // is 0 up to the middle and 0.5 at 0.75.
        var gradient = new Gradient(Color.Red, Color.Blue) { Alphas = [new(0, 0.5f), new(1, 1)] };
        Assert.Equal(new Color(0.75f, 0, 0.25f, 0), gradient.At(0.25f));
        Assert.Equal(new Color(0.25f, 0, 0.75f, 0.5f), gradient.At(0.75f));
        gradient.HasSteps = true;
        // With steps, a time between two keys takes the colour of the later one.
        Assert.Equal(Color.Blue, gradient.At(0.1f).WithAlpha(1));
    }

    /// <summary>
    /// The second delta is longer than the smoothing time of 0.3, where a simple step would shoot
    /// past 10.
    /// </summary>
    [Theory, InlineData(1 / 60f), InlineData(0.5f)]
    public void DampingArrivesWithoutSwingingOver(float delta)
    {
        float place = 0, velocity = 0, highest = 0;
        for (float time = 0; time < 5; time += delta) highest = MathF.Max(highest, place = Smooth.Damp(place, 10, ref velocity, 0.3f, delta));
        Assert.Equal(10, place, 1e-3f);
        Assert.True(highest <= 10);
    }
}
