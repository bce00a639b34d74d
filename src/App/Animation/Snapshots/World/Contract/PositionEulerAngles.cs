namespace Lumetto.CodingTools;

/// <summary>Where an object stands in the world and how it is turned there.</summary>
public class PositionEulerAngles() : ValueInformation<Transform, PositionEulerAngles.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values =
    [
        Keep(ObjectValues.Position, static state => ref state.position),
        Keep(ObjectValues.Euler, static state => ref state.eulerAngles),
    ];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 position, eulerAngles;
    }
}
