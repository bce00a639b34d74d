namespace Lumetto.Yiro;

/// <summary>Plays the sounds of buttons. Each one cuts the last short, however fast a child presses.</summary>
public static class SceneObjectButtonizeSoundPlayer
{
    public static AudioChannel ButtonSoundChannel { get; } = AudioMaster.Create("ButtonSoundChannel", null, AudioPlayMode.Interrupt);

    public static void PlayButtonSound(string key) => ButtonSoundChannel.Play(key);
    public static void PlayButtonSound(AudioClip? clip)
    {
        if (clip != null) ButtonSoundChannel.Play(clip, new AudioPlayOptions { PlayMode = AudioPlayMode.Interrupt });
    }

    public static void StopButtonSound() => ButtonSoundChannel.StopAll();
}
