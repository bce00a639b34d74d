namespace Lumetto.CodingTools;

/// <summary>Calls back when its object is pressed through a picture of its scene.</summary>
public class VDownEvent : VBaseEvent
{
    Action? _downAction1;
    Action<VDownEvent>? _downAction2;

    public void OnVDown(Action? callback) => _downAction1 = callback;
    public void OnVDown(Action<VDownEvent>? callback) => _downAction2 = callback;

    protected override void Began(Vector2 position)
    {
        _downAction1?.Invoke();
        _downAction2?.Invoke(this);
    }
}
