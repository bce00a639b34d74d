namespace Lumetto.CodingTools;

/// <summary>How an object is turned in its parent's space.</summary>
public class LocalEulerAngles() : ValueInformation<Transform, LocalEulerAngles.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values = [Keep(ObjectValues.LocalEuler, static state => ref state.localEulerAngles)];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localEulerAngles;
    }
}
