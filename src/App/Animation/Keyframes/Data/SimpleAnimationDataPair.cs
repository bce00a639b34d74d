namespace Lumetto.Yiro;

/// <summary>A variable of an animation. One whose key begins with @ is also an event, and its value the frame.</summary>
[Serializable]
public class SimpleAnimationDataPair
{
    public string key = "";
    public float value;
}
