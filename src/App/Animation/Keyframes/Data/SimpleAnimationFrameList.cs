namespace Lumetto.Yiro;

/// <summary>The key frames of one property, in order of their frames.</summary>
[Serializable]
public class SimpleAnimationFrameList
{
    public SimpleAnimationProps propName;
    public List<SimpleAnimationFrame> Items = [];
}
