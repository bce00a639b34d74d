namespace Lumetto;

/// <summary>Colours from four numbers between 0 and 1.</summary>
public static class GraphicExtension
{
    public static void SetColor(this Graphic graphic, float r, float g, float b, float a = 1) => graphic.Color = new(r, g, b, a);
}
