namespace Lumetto.CodingTools;

/// <summary>Where an element of the user interface hangs. The depth has no effect; it is only there to be read.</summary>
public class AnchoredPosition : AbstractInformation<AnchoredPosition.Information>
{
    RectTransform Box => (RectTransform)Transform;

    public override void Save(int index) => _list[index].anchoredPosition = new(Box.AnchoredPosition, 0);
    public override void Switch(int index) => Box.AnchoredPosition = _list[index].anchoredPosition.AsVector2();

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 anchoredPosition;
    }
}
