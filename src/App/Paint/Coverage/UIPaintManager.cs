/*
 * Turns a screen point into a texture coordinate by casting at interface elements; the base
 * painter stamps its square marks from that.
 */
using Zorbly.Paint;

namespace Lumetto.CodingTools;

/// <summary>Reveals a picture on an image of the user interface.</summary>
public class UIPaintManager : CoverPaintBase
{
    static UIPaintManager? _instance;

    public static UIPaintManager Instance => _instance ??= new();

    public override void CreateMaterials() => MakeMaterials("Lumetto/Tamsary/TextureBrush");
    public override void OnDrawEachCoord(float x, float y) => PaintMarks.Square(Batch, new(x, y), Half);

    public void SetPaintTexture(Texture texture) => _material!.MainTexture = texture;
    public void RenderToRenderTexture() => RenderToRenderTexture(_textureCoord);
    public void RenderToProgressTexture() => RenderToProgressTexture(_textureCoord);

    /// <summary>The topmost element of the model's name counts; what covers it doesn't.</summary>
    public override Vector2 ScreenPosToUV(Vector2 screenPos)
    {
        // No mesh triangle belongs to the hit, so StampMarks takes its flat way through
        // OnDrawEachCoord.
        Triangle = -1;
        // The name need only contain _modelName: with Card, CardBack matches too, and the first
        // match ends the search.
        foreach (var hit in Pointers.CastAll(screenPos))
            if (hit.Object is { Transform: RectTransform } element && element.Name.Contains(_modelName, StringComparison.Ordinal))
                return UIMathTools.ScreenPositionToUV(screenPos, element, hit.Camera == null ? null : _camera);
        // Find turns this into null, so the filling of a stroke stamps nothing at that point.
        return Missed;
    }

    public override void Destroy()
    {
        base.Destroy();
        _instance = null;
    }
}
