/*
 * Lists seven values of a RectTransform with the fields that keep them, and leaves capturing and
 * restoring to the loops of the base class.
 */
namespace Lumetto.CodingTools;

/// <summary>The whole layout of an element of the user interface.</summary>
public class RectTransformInfo() : ValueInformation<RectTransform, RectTransformInfo.Information>(Values)
{
    /// <summary>
    /// Switch writes from top to bottom, so the place and size are set before the anchors and the
    /// pivot. The turn is the world one, unlike in LocalTransformInfo, while the scale is local.
    /// </summary>
    internal static readonly Kept<RectTransform, Information>[] Values =
    [
        Keep(ObjectValues.AnchoredPlace, static state => ref state.anchorPosition),
        Keep(ObjectValues.SizeDelta, static state => ref state.sizeDelta),
        Keep(ObjectValues.Euler, static state => ref state.eulerAngles),
        Keep(ObjectValues.LocalScale, static state => ref state.localScale),
        Keep(ObjectValues.AnchorMin, static state => ref state.anchorMin),
        Keep(ObjectValues.AnchorMax, static state => ref state.anchorMax),
        Keep(ObjectValues.Pivot, static state => ref state.pivot),
    ];

    [Serializable]
    public class Information : InformationBase
    {
        /// <summary>
        /// A Vector3 like the state of AnchoredPosition, since both use ObjectValues.AnchoredPlace.
        /// </summary>
        public Vector3 anchorPosition;
        public Vector2 sizeDelta;
        public Vector3 eulerAngles, localScale;
        public Vector2 anchorMin, anchorMax, pivot;
    }
}
