/// <summary>Keeps the children of its object, and the scene's name, for scripts.</summary>
public class XTransSet : Component
{
    public List<SceneObject> childs = [];
    public string SceneName = "";

    protected override void OnCreated()
    {
        childs = XUtility.FindChildToList(Transform, ifHide: false);
        SceneName = Scenes.Active.Name;
    }
}
