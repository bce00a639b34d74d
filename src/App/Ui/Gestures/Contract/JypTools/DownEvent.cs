namespace Lumetto.JypTools;

/// <inheritdoc/>
public class DownEvent : CodingTools.DownEvent
{
    public delegate void VoidDelegate(SceneObject go, DownEvent component);

    bool _once;

    public DownEvent SetAction(VoidDelegate? voidDelegate)
    {
        OnDown(_ =>
        {
            try { voidDelegate?.Invoke(Object, this); }
            finally { if (_once) Destroy(); }
        });
        return this;
    }

    /// <summary>Listens for the first time that it is pressed only.</summary>
    public DownEvent Once()
    {
        _once = true;
        return this;
    }
}
