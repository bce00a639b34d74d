namespace Lumetto.Zorbly;

/// <summary>A choice of props, as data.</summary>
public class RandomProp : Component
{
    public SceneObject[] props = [];
    public bool isLast;
    public SceneObject? propTip;
}
