/*
 * Accumulates four-component values, each scaled by its weight, without dividing by the total.
 */
namespace Lumetto.CodingTools;

public sealed class Vector4Mixer : ValueMixer<Vector4>
{
    protected override Vector4 Sum(Vector4 sum, Vector4 value, float weight) => sum + value * weight;
}
