namespace Lumetto.CodingTools;

/// <summary>Calls actions in every frame of this scene with the frame's seconds, the newest first.</summary>
public class UpdateActionManager : SceneService<UpdateActionManager>
{
    readonly LiveList<Action<float>?> _actionList = new();

    public void Add(Action<float>? action)
    {
        if (_actionList.Find(known => known == action) is null) _actionList.Add(action);
        else Log.Error("不允许添加重复Action!!!");
    }

    public void Remove(Action<float>? action) => _actionList.Remove(known => known == action);

    protected override void OnFrame()
    {
        foreach (var action in _actionList) action.Tell(Time.Delta);
    }
}
