namespace Lumetto.CodingTools;

/// <summary>The whole layout of an element of the user interface.</summary>
public class RectTransformInfo : AbstractInformation<RectTransformInfo.Information>
{
    RectTransform Box => (RectTransform)Transform;

    public override void Save(int index)
    {
        var state = _list[index];
        (state.anchorPosition, state.sizeDelta) = (new(Box.AnchoredPosition, 0), Box.SizeDelta);
        (state.eulerAngles, state.localScale) = (Box.Euler, Box.LocalScale);
        (state.anchorMin, state.anchorMax, state.pivot) = (Box.AnchorMin, Box.AnchorMax, Box.Pivot);
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        (Box.AnchoredPosition, Box.SizeDelta) = (state.anchorPosition.AsVector2(), state.sizeDelta);
        (Box.Euler, Box.LocalScale) = (state.eulerAngles, state.localScale);
        (Box.AnchorMin, Box.AnchorMax, Box.Pivot) = (state.anchorMin, state.anchorMax, state.pivot);
    }

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 anchorPosition;
        public Vector2 sizeDelta;
        public Vector3 eulerAngles, localScale;
        public Vector2 anchorMin, anchorMax, pivot;
    }
}
