/*
 * Blends place, turn and size within the parent as four channels, each with a mixer of its own, so
 * a clip can drive some and leave the rest.
 */
namespace Lumetto.CodingTools;

public sealed class LocalTransformInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalTransformInfoBehaviour, LocalTransformInfo.Information>
{
    public LocalTransformInfoMixerBehaviour() : base(LocalTransformInfo.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.LocalPosition, static clip => clip.UpdatePosition, static state => state.localPosition);
        Mix(new QuaternionMixer(), ObjectValues.LocalRotation, static clip => clip.UpdateRotation, static state => state.localEulerAngles);
        // Shares localEulerAngles with the quaternion channel and is applied after it.
        Mix(new Vector3Mixer(), ObjectValues.LocalEuler, static clip => clip.UpdateEulerAngle, static state => state.localEulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.LocalScale, static clip => clip.UpdateScale, static state => state.localScale);
    }
}
