/*
 * Keeps only the local position, so switching leaves turn and size as they are.
 */
namespace Lumetto.CodingTools;

/// <summary>Where an object stands in its parent's space.</summary>
public class LocalPosition() : ValueInformation<Transform, LocalPosition.Information>(Values)
{
    /// <summary>
    /// One pair serves both directions: Save reads through it, Switch writes through it.
    /// </summary>
    internal static readonly Kept<Transform, Information>[] Values = [Keep(ObjectValues.LocalPosition, static state => ref state.localPosition)];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localPosition;
    }
}
