/*
 * Starts the bound source as far into the sound as the clip already is, and stops it with the
 * clip.
 */
namespace Engine;

/// <summary>Plays a sound on an <see cref="AudioSource"/> as long as its clip lasts.</summary>
public sealed class SoundCue : TimelineCue
{
    public AudioClip? Sound;
    public float Volume = 1;

    protected internal override void Begin(TimelineNode node, EngineObject bound)
    {
        if (bound is not AudioSource source || Sound == null) return;
        source.Clip = Sound;
        source.Volume = Volume;
        // Held to the sound's end where the clip outlasts it: 7 seconds into a clip with a
        // 5-second sound gives 5.
        source.Position = Math.Min((float)node.Time, Sound.Length);
        source.Play();
    }

    protected internal override void End(EngineObject bound) => (bound as AudioSource)?.Stop();

    protected internal override void Pause(EngineObject bound, bool paused)
    {
        if (bound is not AudioSource source) return;
        if (paused) source.Pause();
        else source.Unpause();
    }
}
