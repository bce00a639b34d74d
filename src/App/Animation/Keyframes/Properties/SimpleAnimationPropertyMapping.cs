/*
 * Gives for each animatable property the one object that reads and writes it. As these are shared,
 * they must keep nothing about a single scene object; a new property needs an entry here.
 */
namespace Lumetto.Yiro;

/// <summary>Who moves what. All players share them.</summary>
public static class SimpleAnimationPropertyMapping
{
    public static readonly IReadOnlyDictionary<SimpleAnimationProps, ISimpleAnimationProperty> Mappings = new Dictionary<SimpleAnimationProps, ISimpleAnimationProperty>
    {
        [SimpleAnimationProps.Position] = new SimpleAnimationPropertyPosition(),
        [SimpleAnimationProps.Rotation] = new SimpleAnimationPropertyRotation(),
        [SimpleAnimationProps.Scale] = new SimpleAnimationPropertyScale(),
        [SimpleAnimationProps.Alpha] = new SimpleAnimationPropertyAlpha(),
    };
}
