using Lumetto.Yiro;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The game's sounds and voices. Both channels are made once and outlive the scene.</summary>
public static class GameAudio
{
    const string voicePackage = "am://internationaudio/FishEatFish/";

    /// <summary>Voices that exist in other languages, too.</summary>
    static readonly HashSet<string> international =
    [
        Voices.Ready, Voices.Asleep, Voices.NewFriend,
        Voices.HoldToSwim, Voices.LookOut, Voices.GotAway, Voices.Gobbled, Voices.ImBack, Voices.GoldenTime, Voices.TryAgain, Voices.TakeMeToFish, Voices.WhereAreYou, Voices.Hungry,
        Voices.NoStar, Voices.OneStar, Voices.TwoStars, Voices.ThreeStars, Voices.AllStars, Voices.CrownIsYours, Voices.WhoIsThat,
        Voices.CatchIt, Voices.SwimAway, Voices.IveGrown, Voices.FillTheBottle,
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

    /// <summary>The greeting always has the packed voices' key. Where there are none, the loader finds it among those of the scene.</summary>
    public static AudioData Welcome() => Voice.Play(voicePackage + Voices.Welcome.ToLowerInvariant());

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
