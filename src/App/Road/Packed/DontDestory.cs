namespace IOSPacker;

/// <summary>Keeps its object when the scene changes. Of several, the first one stays.</summary>
public class DontDestory : Component
{
    protected override void OnCreated()
    {
        Object.Keep();
        if (SceneObject.All<DontDestory>().Count > 1) Object.Destroy();
    }
}
