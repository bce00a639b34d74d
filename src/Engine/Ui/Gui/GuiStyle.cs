/*
 * Holds the text settings that GuiText.Draw puts in its cache key, so changing one builds a new
 * mesh.
 */
namespace Engine;

/// <summary>How the debugging GUI writes.</summary>
public sealed class GuiStyle
{
    public float FontSize { get; set; } = 24;
    public Color Color { get; set; } = Color.White;
    public TextAlign Align { get; set; } = TextAlign.UpperLeft;
    public bool Wraps { get; set; } = true;
    public bool Bold { get; set; }
}
