using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The shell's own two channels, and silence for the whole app while something else has the screen.</summary>
public static class LmAudio
{
    const string Prefix = "LmAudio.";

    static AudioChannel[]? channels;
    static bool isShellSilenced;

    /// <summary>There only after <see cref="Init"/>.</summary>
    public static AudioChannel Sfx => channels![0];
    public static AudioChannel Voice => channels![1];

    public static void Init(IAudioLoader? audioLoader) => channels ??=
    [
        AudioMaster.Create(Prefix + "sfx", audioLoader, AudioPlayMode.Multiple),
        AudioMaster.Create(Prefix + "voice", audioLoader, AudioPlayMode.IgnoreFromSameKey),
    ];

    public static void SetMuteAll(bool mute) => SetMuteAll(mute, exceptLmAudio: true);

    /// <param name="exceptLmAudio">Leaves the marks of the shell's own channels, unless an earlier call had set them.</param>
    public static void SetMuteAll(bool mute, bool exceptLmAudio)
    {
        PauseAll(mute);
        bool withShell = !exceptLmAudio || !mute && isShellSilenced;
        foreach (var channel in AudioMaster.Channels)
            if (withShell || !channel.ID.StartsWith(Prefix, StringComparison.Ordinal)) channel.Mute = mute;
        if (withShell) isShellSilenced = mute;
    }

    /// <summary>Silences everything above all volumes, which therefore are the same afterwards.</summary>
    public static void PauseAll(bool isPause) => Audio.Mute = isPause;
}
