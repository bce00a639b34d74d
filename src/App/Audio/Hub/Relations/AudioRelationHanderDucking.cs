namespace Lumetto.Yiro;

/// <summary>Lowers other sounds until this one is over, however it ends.</summary>
public class AudioRelationHanderDucking : IAudioRelationHandler
{
    public float duckingVolume = 0.4f;

    /// <summary>Seconds for the way down, and for the way back.</summary>
    public float fadeDuration = 0.5f;

    readonly List<Ducking> held = [];

    public void Handle(AudioRelationship relationship, AudioData src, List<AudioData> targets)
    {
        held.RemoveAll(static ducking => ducking.IsReleased);
        foreach (var target in targets)
        {
            var ducking = new Ducking(duckingVolume, fadeDuration);
            target.Monitor?.Duck(ducking);
            src.Over += ducking.Release;
            held.Add(ducking);
        }
    }

    /// <summary>Moves them on by a frame, beyond what happens by itself.</summary>
    public void OnVolumeUpdate() => held.ForEach(static ducking => ducking.Step(Time.Delta));

    /// <summary>Lets them rise again, also while the sound that lowered them goes on.</summary>
    public void OnAudioComplete() => held.ForEach(static ducking => ducking.Release());
}
