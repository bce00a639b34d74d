namespace Lumetto.JypTools;

/// <summary>The toolkit's painter under the name that the developers' kit has for it.</summary>
public abstract class PaintBase : CodingTools.PaintBase
{
    public void Painting(Vector2 screenPosition) => OldPainting(screenPosition);
}
