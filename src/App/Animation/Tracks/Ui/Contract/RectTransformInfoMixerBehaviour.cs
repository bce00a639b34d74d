/*
 * Hands the base class a mixer for each part of the layout. Each call joins a property of the
 * element, the clip's switch for it and the field that holds its value, and gets a mixer of its
 * own so that no two parts share a sum.
 */
namespace Lumetto.CodingTools;

public sealed class RectTransformInfoMixerBehaviour : InformationMixerBehaviour<RectTransform, RectTransformInfoBehaviour, RectTransformInfo.Information>
{
    public RectTransformInfoMixerBehaviour() : base(RectTransformInfo.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.AnchoredPosition3, static clip => clip.UpdateAnchorPosition, static state => state.anchorPosition);
        // This and the next both read eulerAngles. From 0 to 350 degrees, this one turns back by
        // 10, the next one forward by 350.
        Mix(new QuaternionMixer(), ObjectValues.Rotation, static clip => clip.UpdateRotation, static state => state.eulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.Euler, static clip => clip.UpdateEulerAngle, static state => state.eulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.LocalScale, static clip => clip.UpdateScale, static state => state.localScale);
        Mix(new Vector2Mixer(), ObjectValues.SizeDelta, static clip => clip.UpdateSizeDleta, static state => state.sizeDelta);
        Mix(new Vector2Mixer(), ObjectValues.AnchorMin, static clip => clip.UpdateAnchorMin, static state => state.anchorMin);
        Mix(new Vector2Mixer(), ObjectValues.AnchorMax, static clip => clip.UpdateAnchorMax, static state => state.anchorMax);
        Mix(new Vector2Mixer(), ObjectValues.Pivot, static clip => clip.UpdatePivot, static state => state.pivot);
    }
}
