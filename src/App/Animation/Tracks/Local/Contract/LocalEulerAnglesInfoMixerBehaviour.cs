/*
 * Blends local turns in two ways, as quaternions or as degrees, both from the same
 * localEulerAngles; each clip chooses by its switches.
 */
namespace Lumetto.CodingTools;

public sealed class LocalEulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalEulerAnglesInfoBehaviour, LocalEulerAngles.Information>
{
    public LocalEulerAnglesInfoMixerBehaviour() : base(LocalEulerAngles.Values)
    {
        Mix(new QuaternionMixer(), ObjectValues.LocalRotation, static clip => clip.UpdateRotation, static state => state.localEulerAngles);
        // Added second, so it is applied after the quaternion.
        Mix(new Vector3Mixer(), ObjectValues.LocalEuler, static clip => clip.UpdateEulerAngle, static state => state.localEulerAngles);
    }
}
