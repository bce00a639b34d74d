namespace Lumetto.Yiro;

/// <summary>Lowers other sounds until this one is over, however it ends.</summary>
public class AudioRelationHanderDucking : IAudioRelationHandler
{
    public float duckingVolume = 0.4f;

    /// <summary>Seconds for the way down, and for the way back.</summary>
    public float fadeDuration = 0.5f;

    public void Handle(AudioRelationship relationship, AudioData src, List<AudioData> targets)
    {
        foreach (var target in targets)
        {
            var ducking = new Ducking(duckingVolume, fadeDuration);
            target.Monitor?.Duck(ducking);
            src.Over += ducking.Release;
        }
    }
}
