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
            if (_once) Destroy();
            voidDelegate?.Invoke(Object, this);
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
