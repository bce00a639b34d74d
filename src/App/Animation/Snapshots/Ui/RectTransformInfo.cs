namespace Lumetto.CodingTools;

/// <summary>The whole layout of an element of the user interface.</summary>
public class RectTransformInfo : AbstractInformation<RectTransformInfo.Information>
{
    RectTransform Box => (RectTransform)Transform;

    public override void Save(int index)
    {
        var state = _list[index];
        state.anchorPosition = new(Box.AnchoredPosition, 0);
        state.sizeDelta = Box.SizeDelta;
        state.eulerAngles = Box.Euler;
        state.localScale = Box.LocalScale;
        state.anchorMin = Box.AnchorMin;
        state.anchorMax = Box.AnchorMax;
        state.pivot = Box.Pivot;
    }

    public override void Switch(int index)
    {
        var state = _list[index];
        Box.AnchoredPosition = state.anchorPosition.AsVector2();
        Box.SizeDelta = state.sizeDelta;
        Box.Euler = state.eulerAngles;
        Box.LocalScale = state.localScale;
        Box.AnchorMin = state.anchorMin;
        Box.AnchorMax = state.anchorMax;
        Box.Pivot = state.pivot;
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
