namespace Lumetto.CodingTools;

/// <summary>Where an element of the user interface hangs. The depth has no effect; it is only there to be read.</summary>
public class AnchoredPosition() : ValueInformation<RectTransform, AnchoredPosition.Information>(Values)
{
    internal static readonly Kept<RectTransform, Information>[] Values = [Keep(ObjectValues.AnchoredPlace, static state => ref state.anchoredPosition)];

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 anchoredPosition;
    }
}
