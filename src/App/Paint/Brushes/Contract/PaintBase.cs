namespace Lumetto.CodingTools;

/// <summary>The painters' base under the name that the toolkit has for it, as well as their first operation.</summary>
public abstract class PaintBase : JypTools.PaintBase
{
    public virtual void OldPainting(Vector2 screenPosition) => base.Painting(screenPosition);
    public sealed override void Painting(Vector2 screenPosition) => OldPainting(screenPosition);
    private protected override bool IsOfKit => false;
}
