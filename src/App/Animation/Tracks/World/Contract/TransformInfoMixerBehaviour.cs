/*
 * Registers one mix for each part of a transform, each with its own mixer and clip flag, so a clip
 * can drive some parts and leave others alone.
 */
namespace Lumetto.CodingTools;

public sealed class TransformInfoMixerBehaviour : InformationMixerBehaviour<Transform, TransformInfoBehaviour, TransformInfo.Information>
{
    public TransformInfoMixerBehaviour() : base(TransformInfo.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.Position, static clip => clip.UpdatePosition, static state => state.position);
        // This mix and the next read the same angles; the mixer type makes the difference between
        // turning by quaternion and by separate degrees.
        Mix(new QuaternionMixer(), ObjectValues.Rotation, static clip => clip.UpdateRotation, static state => state.eulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.Euler, static clip => clip.UpdateEulerAngle, static state => state.eulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.LocalScale, static clip => clip.UpdateScale, static state => state.localScale);
    }
}
