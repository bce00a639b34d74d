namespace Lumetto.JypTools;

/// <inheritdoc/>
public class ClickEvent : CodingTools.ClickEvent
{
    public delegate void VoidDelegate(SceneObject go, ClickEvent component);

    bool _once;

    public ClickEvent SetAction(VoidDelegate? voidDelegate)
    {
        OnClick(_ =>
        {
            try { voidDelegate?.Invoke(Object, this); }
            finally { if (_once) Destroy(); }
        });
        return this;
    }

    /// <summary>Listens for the first time that it is clicked only.</summary>
    public ClickEvent Once()
    {
        _once = true;
        return this;
    }
}
