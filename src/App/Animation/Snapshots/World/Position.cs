/*
 * Keeps world positions under names; its one Kept ties the object's live position to the field of
 * a state.
 */
namespace Lumetto.CodingTools;

/// <summary>Where an object stands in the world.</summary>
public class Position() : ValueInformation<Transform, Position.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values = [Keep(ObjectValues.Position, static state => ref state.position)];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position;
    }
}
