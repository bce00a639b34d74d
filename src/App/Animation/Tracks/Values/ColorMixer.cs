/*
 * Gives ValueMixer the weighted addition it needs for colours.
 */
namespace Lumetto.CodingTools;

public sealed class ColorMixer : ValueMixer<Color>
{
    protected override Color Sum(Color sum, Color value, float weight) => sum + value * weight;
}
