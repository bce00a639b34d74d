using Lumetto.CodingTools;

namespace Studio;

/// <summary>The curves that motions of all scenes share.</summary>
static class SharedCurves
{
    public static void AddSharedCurves(this Pack pack) =>
        pack.Add(AnimationCurveDataConfig.ResourcePath, new AnimationCurveDataConfig
        {
            AnimationCurveDatas = [new() { Desc = "抖动", AnimationCurve = Wobble() }],
        });

    /// <summary>To and fro, less each time.</summary>
    static AnimationCurve Wobble()
    {
        var curve = new AnimationCurve();
        foreach (var (time, value) in ((float, float)[])[(0, 0), (0.12f, 1), (0.34f, -0.7f), (0.56f, 0.42f), (0.78f, -0.2f), (1, 0)])
            curve.Add(time, value);
        return curve;
    }
}
