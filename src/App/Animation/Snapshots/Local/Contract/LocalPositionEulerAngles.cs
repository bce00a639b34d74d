/*
 * Pairs two local values with the fields that keep them; the base class walks these pairs to
 * capture a state or return to it.
 */
namespace Lumetto.CodingTools;

/// <summary>Place and turn in the parent's space.</summary>
public class LocalPositionEulerAngles() : ValueInformation<Transform, LocalPositionEulerAngles.Information>(Values)
{
    /// <summary>
    /// Switch writes in this order, the position before the turn.
    /// </summary>
    internal static readonly Kept<Transform, Information>[] Values =
    [
        Keep(ObjectValues.LocalPosition, static state => ref state.localPosition),
        Keep(ObjectValues.LocalEuler, static state => ref state.localEulerAngles),
    ];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition, localEulerAngles;
    }
}
