using Lumetto.Yiro;

namespace Lumetto.LittleGame.FishEatFish;

// What is said, and which music plays.
public partial class EatFishGameManager
{
    /// <summary>A child who touches nothing is spoken to every so many seconds.</summary>
    const float idleVoiceSpacing = 7;

    static readonly string[] idleVoices = [Voices.TakeMeToFish, Voices.WhereAreYou, Voices.Hungry];

    int playIdleVoiceTimes;
    float lastPlayAlarmVoiceTime = -1;
    AudioData? alarmVoice, escapeVoice, water, bgm01Data, bgm02Data, bgm03Data;

    void TrackIdleness()
    {
        if (Input.IsDown())
        {
            playIdleVoiceTimes = 0;
            idleDuration = 0;
        }
        else if (isGameStart && !isInGuide && playerFish is { isSuspend: false, isShowTurning: false } child && child != null) idleDuration += Time.Delta;
        if (isGameStart) StartGuide();
        if (idleDuration > (playIdleVoiceTimes + 1) * idleVoiceSpacing) PlayIdleVoice();
    }

    public void PlayIdleVoice()
    {
        playIdleVoiceTimes++;
        GameAudio.Say(idleVoices[Chance.Range(0, idleVoices.Length)]);
    }

    /// <summary>Begins the first lesson when it is time.</summary>
    public void StartGuide()
    {
        if (!isNeedGuide || hasStartSmallFishGuide || Time.Now - gameStartTime <= startSmallFishGuideDuration) return;
        hasStartSmallFishGuide = true;
        StartSmallFishGuide();
    }

    /// <summary>Sends a small fish in from above.</summary>
    public void StartSmallFishGuide()
    {
        var above = MainCamera!.ScreenToWorld(new(Screen.Width * 4 / 7, Screen.Height, 0)) + new Vector3(0, 0.2f, 0);
        guideSmallFish = Spawner.CreatAIFish(0, above, null);
    }

    // ---- hunters ----

    /// <summary>Warns of a hunter, but not all the time, and not a child who is nearly at the golden phase.</summary>
    public void TryPlayAlarmVoice()
    {
        if (currentPoint > (difficulty == Difficulty.Easy ? 99 : 229)) return;
        if (lastPlayAlarmVoiceTime > 0 && Time.Now - lastPlayAlarmVoiceTime < playAlarmSpacing + 3.8f) return;
        PlayAlarmVoice();
    }

    public void PlayAlarmVoice()
    {
        alarmVoice = GameAudio.Say(Voices.LookOut, AudioPlayMode.IgnoreFromAny);
        lastPlayAlarmVoiceTime = Time.Now;
    }

    public void InterruptAlarmVoice()
    {
        if (alarmVoice is { IsPlaying: true }) alarmVoice.Stop();
    }

    public void TryPlayEscapeVoice()
    {
        if (needPlayEscapeVoice && escapeVoice is not { IsPlaying: true }) PlayEscapeVoice();
    }

    /// <summary>Praises a child who has got away after a long hunt.</summary>
    public void PlayEscapeVoice()
    {
        escapeVoice = GameAudio.Say(Voices.GotAway, AudioPlayMode.IgnoreFromAny);
        // If another voice is speaking, the praise waits for the next time.
        if (!escapeVoice.IsEmpty) needPlayEscapeVoice = false;
    }

    // ---- music: peace, danger, gold ----

    public void PlayBGM01() => PlayAlone(ref bgm01Data, Sounds.CalmMusic, 0.5f, bgm02Data, bgm03Data);
    public void PlayBGM02() => PlayAlone(ref bgm02Data, Sounds.ChaseMusic, 0.5f, bgm01Data, bgm03Data);
    public void PlayBGM03() => PlayAlone(ref bgm03Data, Sounds.GoldenMusic, 0.1f, bgm01Data, bgm02Data);

    static void PlayAlone(ref AudioData? music, string key, float fadeIn, AudioData? other, AudioData? another)
    {
        other?.Pause();
        another?.Pause();
        if (music is not { IsLoaded: true })
            music = Bgm!.Play(new AudioPlayOptions { Key = key, Loop = true, PlayMode = AudioPlayMode.Multiple, FadeOptions = new(fadeIn, 0.5f) });
        else if (music.Volume < 1 || !music.IsPlaying) music.UnPause();
    }

    // ---- follow bubbles ----

    public void ShowClickBubble(Vector2 targetScreenPos) => MyPoolManager.Spawn(bubbleClickPrefeb, default, bubbleFollowMouse.Transform.Parent);
    public void UpdateFollowBubblePosition(Vector2 targetScreenPos) => bubbleFollowMouse.Active = false;
    public void BubbleFollow() => bubbleFollowMouse.Active = false;
}
