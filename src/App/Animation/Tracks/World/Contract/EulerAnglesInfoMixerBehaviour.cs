/*
 * Registers two mixes that read the same Euler angles, one through quaternions and one per axis.
 */
namespace Lumetto.CodingTools;

public sealed class EulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, EulerAnglesInfoBehaviour, EulerAngles.Information>
{
    public EulerAnglesInfoMixerBehaviour() : base(EulerAngles.Values)
    {
        // Each clip's flags decide separately, so a clip may feed either mix, both or neither.
        Mix(new QuaternionMixer(), ObjectValues.Rotation, static clip => clip.UpdateRotation, static state => state.eulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.Euler, static clip => clip.UpdateEulerAngle, static state => state.eulerAngles);
    }
}
