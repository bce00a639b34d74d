/*
 * Blends place and turn within the parent as three channels, each used only by clips that have its
 * switch on. The base captures missing starts through LocalPositionEulerAngles.Values.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionEulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalPositionEulerAnglesInfoBehaviour, LocalPositionEulerAngles.Information>
{
    public LocalPositionEulerAnglesInfoMixerBehaviour() : base(LocalPositionEulerAngles.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.LocalPosition, static clip => clip.UpdatePosition, static state => state.localPosition);
        Mix(new QuaternionMixer(), ObjectValues.LocalRotation, static clip => clip.UpdateRotation, static state => state.localEulerAngles);
        // Reads the same field as the quaternion channel and is applied after it.
        Mix(new Vector3Mixer(), ObjectValues.LocalEuler, static clip => clip.UpdateEulerAngle, static state => state.localEulerAngles);
    }
}
