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

    /// <summary>Until the next call, all channels stay mute. A new channel can be heard.</summary>
    /// <param name="exceptLmAudio">New sounds on the shell's own channels can be heard, too, unless an earlier call had muted those.</param>
    public static void SetMuteAll(bool mute, bool exceptLmAudio)
    {
        PauseAll(mute);
        bool withShell = !exceptLmAudio || !mute && isShellSilenced;
        foreach (var channel in AudioMaster.Channels)
            if (withShell || !channel.ID.StartsWith(Prefix, StringComparison.Ordinal)) channel.Mute = mute;
        if (withShell) isShellSilenced = mute;
    }

    /// <inheritdoc cref="Audio.SilencePresent"/>
    public static void PauseAll(bool isPause) => Audio.SilencePresent(isPause);
}
