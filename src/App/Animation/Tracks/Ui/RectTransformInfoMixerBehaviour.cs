/*
 * Blends the whole layout of a user interface element, with one mixer for each part. In a frame,
 * SetupFrame clears the sums, Blend adds the parts that each clip has switched on, and ApplyFrame
 * writes them all to the bound element. A new part needs its line in each of these methods, and in
 * Capture if it can start from the present state.
 */
namespace Lumetto.CodingTools;

public sealed class RectTransformInfoMixerBehaviour : InformationMixerBehaviour<RectTransform, RectTransformInfoBehaviour, RectTransformInfo.Information>
{
    readonly Vector3Mixer _anchorPosition3DMixer = new();
    readonly QuaternionMixer _rotationMixer = new();
    readonly Vector3Mixer _eulerAngleMixer = new();
    readonly Vector3Mixer _scaleMixer = new();
    readonly Vector2Mixer _sizeDeltaMixer = new();
    readonly Vector2Mixer _anchorMinMixer = new();
    readonly Vector2Mixer _anchorMaxMixer = new();
    readonly Vector2Mixer _pivotMixer = new();

    /// <summary>
    /// A sum left from the frame before would spoil this one: a total weight of 2 instead of 1
    /// would subtract the present value in ApplyFrame.
    /// </summary>
    public override void SetupFrame()
    {
        _anchorPosition3DMixer.SetupFrame();
        _rotationMixer.SetupFrame();
        _eulerAngleMixer.SetupFrame();
        _scaleMixer.SetupFrame();
        _sizeDeltaMixer.SetupFrame();
        _anchorMinMixer.SetupFrame();
        _anchorMaxMixer.SetupFrame();
        _pivotMixer.SetupFrame();
    }

    protected override void Capture(RectTransformInfo.Information start)
    {
        // The flat position is read, so the captured z is 0.
        start.anchorPosition = new(Binding.AnchoredPosition, 0);
        start.eulerAngles = Binding.Euler;
        start.localScale = Binding.LocalScale;
        start.sizeDelta = Binding.SizeDelta;
        start.anchorMin = Binding.AnchorMin;
        start.anchorMax = Binding.AnchorMax;
        start.pivot = Binding.Pivot;
    }

    protected override void Blend(RectTransformInfoBehaviour behaviour, RectTransformInfo.Information start, RectTransformInfo.Information end, float progress, float weight)
    {
        if (behaviour.UpdateAnchorPosition) _anchorPosition3DMixer.Blend(start.anchorPosition, end.anchorPosition, progress, weight);
        // The same angles feed both kinds of turn: here they become quaternions and go the short
        // way, below they are blended as plain numbers through all the degrees.
        if (behaviour.UpdateRotation) _rotationMixer.Blend(start.eulerAngles, end.eulerAngles, progress, weight);
        if (behaviour.UpdateEulerAngle) _eulerAngleMixer.Blend(start.eulerAngles, end.eulerAngles, progress, weight);
        if (behaviour.UpdateScale) _scaleMixer.Blend(start.localScale, end.localScale, progress, weight);
        if (behaviour.UpdateSizeDleta) _sizeDeltaMixer.Blend(start.sizeDelta, end.sizeDelta, progress, weight);
        if (behaviour.UpdateAnchorMin) _anchorMinMixer.Blend(start.anchorMin, end.anchorMin, progress, weight);
        if (behaviour.UpdateAnchorMax) _anchorMaxMixer.Blend(start.anchorMax, end.anchorMax, progress, weight);
        if (behaviour.UpdatePivot) _pivotMixer.Blend(start.pivot, end.pivot, progress, weight);
    }

    /// <summary>
    /// Writes every part, even one that no clip touched: its mixer gives back the value just read.
    /// For a scale blended to 2 at weight 0.25, with 4 at present, the result is 2 * 0.25 + 4 *
    /// 0.75 = 3.5.
    /// </summary>
    public override void ApplyFrame()
    {
        Binding.AnchoredPosition3 = _anchorPosition3DMixer.ApplyFrame(Binding.AnchoredPosition3);
        Binding.Rotation = _rotationMixer.ApplyFrame(Binding.Rotation);
        // This comes after the rotation and reads the angles that it left. At a full weight of 1
        // the angles replace that rotation.
        Binding.Euler = _eulerAngleMixer.ApplyFrame(Binding.Euler);
        Binding.LocalScale = _scaleMixer.ApplyFrame(Binding.LocalScale);
        Binding.SizeDelta = _sizeDeltaMixer.ApplyFrame(Binding.SizeDelta);
        Binding.AnchorMin = _anchorMinMixer.ApplyFrame(Binding.AnchorMin);
        Binding.AnchorMax = _anchorMaxMixer.ApplyFrame(Binding.AnchorMax);
        Binding.Pivot = _pivotMixer.ApplyFrame(Binding.Pivot);
    }
}
