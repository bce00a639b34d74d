/*
 * Finds a curve by name in an asset loaded from the resources.
 */
namespace Lumetto.CodingTools;

/// <summary>The curves that all scenes share.</summary>
public sealed class AnimationCurveDataConfig : Asset
{
    public const string ResourcePath = "Config/通用动画曲线";

    public List<AnimationCurveData> AnimationCurveDatas = [];

    public static AnimationCurve? GetData(string desc)
    {
        // A missing asset counts as an empty list. The comparison is exact, and the first of
        // several equal names wins.
        foreach (var data in Resources.Load<AnimationCurveDataConfig>(ResourcePath)?.AnimationCurveDatas ?? [])
            if (data.Desc == desc) return data.AnimationCurve;
        return null;
    }
}
