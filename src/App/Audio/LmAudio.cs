namespace Lumetto.Product;

/// <summary>The shell's sound.</summary>
public static class LmAudio
{
    /// <summary>Silences everything that sounds, or gives it its full volume back.</summary>
    public static void SetMuteAll(bool mute, bool exceptLmAudio = true)
    {
        foreach (var source in SceneObject.All<AudioSource>()) source.Volume = mute ? 0 : 1;
    }
}
