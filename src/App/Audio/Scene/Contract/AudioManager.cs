using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Owns the toolkit's three channels. Whatever a scene does to them is undone at its end.</summary>
public class AudioManager : BehaviourSingleton<AudioManager>
{
    static AudioChannel? voice, bgm, sound;

    public static AudioChannel Voice => voice ??= Create("Lumetto.Voice");
    public static AudioChannel Bgm => bgm ??= Create("Lumetto.Bgm");
    public static AudioChannel Sound => sound ??= Create("Lumetto.Sound");

    protected override void OnDestroying()
    {
        foreach (var channel in (AudioChannel[])[Bgm, Voice, Sound])
        {
            channel.Volume = 1;
            channel.Mute = false;
            channel.UnPause();
        }
    }

    static AudioChannel Create(string id) => AudioMaster.Create(id, null, AudioPlayMode.IgnoreFromSameKey);
}
