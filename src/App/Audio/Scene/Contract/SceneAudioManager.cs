namespace Lumetto.CodingTools;

/// <summary>The clips that a scene brings along.</summary>
public class SceneAudioManager : BehaviourSingleton<SceneAudioManager>
{
    public List<AudioClip> AudioClips = [];

    /// <summary>Finds clips by name in place of the list.</summary>
    [NotAuthored] public Func<string, AudioClip?>? AudioClipTransformFunc;

    public AudioClip? GetAudioClip(string audioName) =>
        AudioClipTransformFunc is { } find ? find(audioName) : AudioClips.Find(clip => clip != null && clip.Name == audioName);
}
