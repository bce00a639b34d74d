namespace Lumetto.CodingTools;

public sealed class LocalEulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalEulerAnglesInfoBehaviour, LocalEulerAngles.Information>
{
    public LocalEulerAnglesInfoMixerBehaviour()
    {
        Mix(new QuaternionMixer(), ObjectValues.LocalRotation, static clip => clip.UpdateRotation, static state => state.localEulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.LocalEuler, static clip => clip.UpdateEulerAngle, static state => state.localEulerAngles);
    }

    protected override void Capture(LocalEulerAngles.Information start) => start.localEulerAngles = Binding.LocalEuler;
}
