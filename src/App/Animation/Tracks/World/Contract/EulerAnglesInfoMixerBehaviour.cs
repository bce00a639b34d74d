namespace Lumetto.CodingTools;

public sealed class EulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, EulerAnglesInfoBehaviour, EulerAngles.Information>
{
    public EulerAnglesInfoMixerBehaviour()
    {
        Mix(new QuaternionMixer(), ObjectValues.Rotation, static clip => clip.UpdateRotation, static state => state.eulerAngles);
        Mix(new Vector3Mixer(), ObjectValues.Euler, static clip => clip.UpdateEulerAngle, static state => state.eulerAngles);
    }

    protected override void Capture(EulerAngles.Information start) => start.eulerAngles = Binding.Euler;
}
