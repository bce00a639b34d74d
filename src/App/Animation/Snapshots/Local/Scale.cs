namespace Lumetto.CodingTools;

/// <summary>How big an object is in its parent's space.</summary>
public class Scale() : ValueInformation<Transform, Scale.Information>(Values)
{
    internal static readonly Kept<Transform, Information>[] Values = [Keep(ObjectValues.LocalScale, static state => ref state.scale)];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 scale;
    }
}
