using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// The music under a story's films. Each piece has its moment in a clip, or follows another piece; after a jump through
/// the story, the one that should be heard there begins again.
/// </summary>
public partial class StoryBgmManager : BehaviourSingleton<StoryBgmManager>
{
    const string Channel = "Lumetto.Story.Bgm";

    /// <summary>A piece of music and its time.</summary>
    [Serializable]
    public class BgmOption
    {
        public AudioClip? Bgm;

        /// <summary>It begins in this clip, so many seconds into it; -1 if it only follows another piece.</summary>
        public int VideoIndex = -1;
        public double Time;

        /// <summary>The piece that it follows, by its place in the list; -1 for none.</summary>
        public int BgmIndex = -1;
        public float AppearDuration;
        public bool IsLoop;

        /// <summary>It ends so many seconds into whatever clip is seen, or when a clip begins; -1 for neither.</summary>
        public float DisappearTime = -1;
        public int DisappearVideoIndex = -1;
        public float DisappearDuration;
    }

    /// <summary>A piece that plays, and what follows its end.</summary>
    public sealed record BgmData(AudioData AudioData, BgmOption BgmOption, Action<BgmOption> PlayComplete);

    public List<BgmOption> BgmOptions = [];

    readonly List<BgmData> _bgmDatas = [];
    AudioChannel _bgm = null!;
    List<BgmOption>? _videoBgmOptions;
    int _currentVideoIndex;
    bool _isCleared;

    /// <summary>Pieces that have to be ended. One that is over, or that another has replaced, would hide those after it.</summary>
    List<BgmData> Playing
    {
        get
        {
            _bgmDatas.RemoveAll(static data => !data.AudioData.IsLoaded);
            return _bgmDatas;
        }
    }

    protected override void OnAwake()
    {
        AudioMaster.Destroy(Channel); // of a story that is about to end
        _bgm = AudioMaster.Create(Channel, null);
        if (BgmOptions.Count == 0) return;
        var hub = StoryVideoPlayerEvent.Ins;
        hub.VideoStartPlayEvent += VideoStartPlay;
        hub.PlayEvent += Play;
        hub.PauseEvent += Pause;
        hub.VideoPlayProgressEvent += PlayVideoBgm;
        hub.EnterBigInteractiveEvent += _ => Pause();
        hub.BigInteractiveExitEvent += _ => Play();
    }

    protected override void OnDestroying() => AudioMaster.Destroy(_bgm);

    /// <summary>Silence, because the story jumps.</summary>
    public void ClearBgm()
    {
        _isCleared = true;
        _bgmDatas.Clear();
        _videoBgmOptions = null;
        _bgm.Purge();
        AudioManager.Ins.DestroyAllAudio(AudioType.Bgm);
    }

    void Play() => _bgm.UnPause();
    void Pause() => _bgm.Pause();

    public void PlayBgm(BgmOption option)
    {
        if (option.Bgm == null) return;
        var audio = _bgm.Play(option.Bgm, new AudioPlayOptions
        {
            Key = option.Bgm.Name, Loop = option.IsLoop, PlayMode = AudioPlayMode.IgnoreFromSameKey,
            FadeOptions = new(option.AppearDuration, option.DisappearDuration),
        });
        var data = new BgmData(audio, option, BgmPlayComplete);
        audio.Complete += () => data.PlayComplete(option);
        if (option.DisappearVideoIndex != -1 || option.DisappearTime != -1) _bgmDatas.Add(data);
    }

    public void StopBgm(BgmData? data)
    {
        if (data is null) return;
        data.AudioData.Stop();
        _bgmDatas.Remove(data);
    }

    /// <summary>The piece that follows, unless it would have ended by now.</summary>
    public void BgmPlayComplete(BgmOption option)
    {
        int number = BgmOptions.IndexOf(option);
        if (number >= 0 && BgmOptions.Find(next => next.BgmIndex == number) is { } next
            && (next.DisappearVideoIndex == -1 || next.DisappearVideoIndex > _currentVideoIndex)) PlayBgm(next);
    }
}
