using Slinkvale;

/// <summary>Asks for sounds by key, from events of the scene.</summary>
public class AudioPlayerSimple : Component
{
    public enum AudioType { VL = 0, SFX = 1 }

    public AudioType audioType;

    public void PlayRaw(string rawKey) => PlayRaw(rawKey, audioType == AudioType.SFX ? AudioPlayMode.Multiple : AudioPlayMode.Normal);

    public virtual void PlayRaw(string rawKey, AudioPlayMode mode, bool loop = false, float delay = -1) => AudioManager.Play(rawKey, mode, loop, delay);

    /// <summary>Scenes still call it; it plays nothing.</summary>
    public void Play(string key) { }
}
