namespace Lumetto.CodingTools;

/// <summary>The curves that all scenes share.</summary>
public sealed class AnimationCurveDataConfig : Asset
{
    public const string ResourcePath = "Config/通用动画曲线", FileEnding = ".curves";

    public List<AnimationCurveData> AnimationCurveDatas = [];

    static AnimationCurveDataConfig() => AssetReaders.Add(FileEnding, static bytes => SceneReader.ReadRecord<AnimationCurveDataConfig>(bytes));

    public static AnimationCurve? GetData(string desc)
    {
        foreach (var data in Resources.Load<AnimationCurveDataConfig>(ResourcePath)?.AnimationCurveDatas ?? [])
            if (data.Desc == desc) return data.AnimationCurve;
        return null;
    }
}
