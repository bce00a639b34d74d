namespace Host.Screens;

/// <summary>Closes a question that nobody touches any more: a child may have opened it, and can't answer it.</summary>
sealed class AbandonedWatch : Component
{
    const float patience = 25; // seconds

    public Action? Close;

    float touched = Time.RealNow;

    protected override void OnFrame()
    {
        if (Input.Touches.Count > 0) touched = Time.RealNow;
        if (Time.RealNow - touched > patience) Close?.Invoke();
    }
}
