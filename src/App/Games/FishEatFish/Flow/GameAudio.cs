using Lumetto.Yiro;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The game's sounds and voices. Both channels are made once and outlive the scene.</summary>
public static class GameAudio
{
    const string voicePackage = "am://internationaudio/FishEatFish/";

    /// <summary>Voices that exist in other languages, too.</summary>
    static readonly HashSet<string> international =
    [
        "vYX2501002", "vYX2501003", "vYX2501005",
        "vYX2502001", "vYX2502002", "vYX2502003", "vYX2502004", "vYX2502005", "vYX2502006", "vYX2502007", "vYX2502008", "vYX2502009", "vYX2502010",
        "vYX2503001", "vYX2503002", "vYX2503003", "vYX2503004", "vYX2503005", "vYX2503006", "vYX2503007",
        "vYX2504001", "vYX2504003", "vYX2504004", "vYX2504005",
    ];

    static AudioChannel[] channels = [];

    public static AudioChannel Sfx => channels[0];
    public static AudioChannel Voice => channels[1];

    public static bool IsInternational => BasicEntry.Ins.IsChannelInternational();

    public static void Init(string ID, IAudioLoader? audioloader = null)
    {
        if (channels.Length > 0) return;
        audioloader ??= new GameAudioLoader();
        channels = [AudioMaster.Create(ID + ".sfx", audioloader, AudioPlayMode.Multiple), AudioMaster.Create(ID + ".voice", audioloader)];
    }

    /// <summary>The key under which a voice is found in this build.</summary>
    public static string ChangeFishVoiceName(string name) =>
        international.Contains(name) && IsInternational ? voicePackage + name.ToLowerInvariant() : name;

    public static AudioData Say(string voice) => Voice.Play(ChangeFishVoiceName(voice));
    public static AudioData Say(string voice, AudioPlayMode mode) => Voice.Play(ChangeFishVoiceName(voice), mode);

    /// <summary>Speaks, and goes on when that is over: also when another voice cuts in, or there is none to be heard.</summary>
    public static AudioData Say(string voice, Action then)
    {
        var audio = Say(voice);
        if (audio.IsEmpty) then();
        else audio.Over += Continue;
        return audio;

        void Continue()
        {
            audio.Over -= Continue;
            if (EatFishGameManager.Instance != null) then();
        }
    }
}
