namespace Lumetto.CodingTools;

/// <summary>How an object is turned in the world.</summary>
public class EulerAngles() : ValueInformation<Transform, EulerAngles.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values = [Keep(ObjectValues.Euler, static state => ref state.eulerAngles)];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 eulerAngles;
    }
}
