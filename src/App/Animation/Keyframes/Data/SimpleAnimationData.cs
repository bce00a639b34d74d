namespace Lumetto.Yiro;

/// <summary>An animation by key frames, whose values may be expressions with variables. Its fields are its JSON.</summary>
[Serializable]
public class SimpleAnimationData
{
    public string? guid, name;

    /// <summary>Seconds.</summary>
    public float length = 1;
    public int frameRate = 24;
    public string? modifyToken;
    public List<SimpleAnimationDataPair> varList = [];

    /// <summary>One list for each property.</summary>
    public List<SimpleAnimationFrameList> frames = [];

    // For editors.
    [NotAuthored] public bool isChanged, isRemote;

    public SimpleAnimationData() { }

    /// <param name="generateGUID">For callers: editors give one themselves.</param>
    public SimpleAnimationData(bool generateGUID) { }

    public int FramesTotal() => (int)MathF.Round(length * frameRate);

    public SimpleAnimationData DeepClone() => DeepClone(this)!;
    public static SimpleAnimationData? DeepClone(SimpleAnimationData? data) =>
        data is null ? null : LmJson.Deserialize(LmJson.Serialize(data))?.To<SimpleAnimationData>();
}
