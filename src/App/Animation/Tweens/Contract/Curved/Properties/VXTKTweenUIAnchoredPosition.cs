/*
 * Moves an element's anchored position through the three-axis tween, with z read as 0 and dropped
 * on writing.
 */
using Lumetto;

namespace VXTK.Tween;

/// <summary>Moves an element of the user interface.</summary>
[Needs(typeof(RectTransform))]
public class VXTKTweenUIAnchoredPosition : VXTKTweenOf<RectTransform>
{
    static readonly ObjectValue<RectTransform, Vector3> place = new(static box => new(box.AnchoredPosition, 0), static (box, value) => box.AnchoredPosition = value.AsVector2());

    public RectTransform? uiTargetTransform;

    private protected override RectTransform? Subject => uiTargetTransform;
    private protected override ObjectValue<RectTransform, Vector3> Value => place;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The base call comes first because it fills in a missing target. A target that is no
        // RectTransform gives null here, and then nothing is moved.
        uiTargetTransform = targetTransform as RectTransform;
    }
}
