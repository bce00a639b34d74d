namespace Lumetto.Yiro;

/// <summary>Shows a hint when a child hasn't done anything for a while.</summary>
public class Reminder : Component
{
    public SceneObject? targetObj;

    /// <summary>Seconds after something was done.</summary>
    public float ActivateDelay;

    /// <summary>Seconds after the start.</summary>
    public float InitDelay;

    float _currentTime;
    bool _started;

    public void StartReminder()
    {
        _started = true;
        _currentTime = InitDelay + 0.001f;
    }

    public void StopReminder()
    {
        _started = false;
        targetObj?.Active = false;
    }

    /// <summary>The child did something.</summary>
    public void Suppress()
    {
        targetObj?.Active = false;
        _currentTime = ActivateDelay;
    }

    protected override void OnCreated() => targetObj?.Active = false;

    protected override void OnFrame()
    {
        if (!_started || _currentTime <= 0) return;
        _currentTime -= Time.Delta;
        if (_currentTime <= 0) targetObj?.Active = true;
    }
}
