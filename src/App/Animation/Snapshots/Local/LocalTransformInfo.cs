/*
 * Captures the three local values through the loops of the base class, which need only the pairs
 * listed here.
 */
namespace Lumetto.CodingTools;

/// <summary>Place, turn and size in the parent's space.</summary>
public class LocalTransformInfo() : ValueInformation<Transform, LocalTransformInfo.Information>(Values)
{
    /// <summary>
    /// A value is kept only if it has both a field in Information and a pair here.
    /// </summary>
    internal static readonly Kept<Transform, Information>[] Values =
    [
        Keep(ObjectValues.LocalPosition, static state => ref state.localPosition),
        Keep(ObjectValues.LocalEuler, static state => ref state.localEulerAngles),
        Keep(ObjectValues.LocalScale, static state => ref state.localScale),
    ];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles, localScale;
    }
}
