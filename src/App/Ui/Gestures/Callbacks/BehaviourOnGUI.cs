namespace Lumetto.CodingTools;

/// <summary>Lets code draw in the pass of the debugging GUI.</summary>
public class BehaviourOnGUI : Component
{
    Action? _onGUI;

    public void OnBehaviourGUI(Action? callback) => _onGUI = callback;

    protected override void OnGui() => _onGUI?.Invoke();
}
