namespace Lumetto.Yiro.Lib;

/// <summary>Lets code move a list. It takes and ends its turn itself.</summary>
public class CustomControllerBase : Component, IScrollController
{
    [Authored] int priority;

    /// <summary>Called in each frame.</summary>
    public Action? customUpdate;

    public int Priority => priority;

    public virtual void SetScroll(ScrollPanel scroll) { }

    protected override void OnFrame() => customUpdate?.Invoke();
}
