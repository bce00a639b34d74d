/*
 * Gives ValueMixer its weighted addition for floats; IntMixer sums through it too.
 */
namespace Lumetto.CodingTools;

public sealed class FloatMixer : ValueMixer<float>
{
    protected override float Sum(float sum, float value, float weight) => sum + value * weight;
}
