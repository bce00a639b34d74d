/*
 * Draws test buttons while hasTestTools is set, and offers methods that play the welcome voice and
 * stop it in different ways; testData holds the one started last.
 */
using Lumetto.Yiro;

namespace Lumetto.LittleGame.FishEatFish;

// For testers.
public partial class EatFishGameManager
{
    bool hasTestTools;
    AudioData? testData;

    public void PlayTestVoice()
    {
        testData = GameAudio.Voice.Play(Voices.Welcome);
        testData.Complete += static () => Log.Info("测试音频播放完成");
    }

    public void StopTestVoiceCall() => testData?.Stop();
    public void StopTestVoiceDontCall() => testData?.Stop(force: false, callComplete: false);
    public void StopAllTestCall() => GameAudio.Voice.StopAll();
    public void StopAllTestDontCall() => GameAudio.Voice.StopAll(force: false, callComplete: false);

    protected override void OnGui()
    {
        if (!hasTestTools) return;
        float width = Screen.Width, height = Screen.Height;
        // Places and sizes are shares of the screen: at 1000 by 2000 this button starts at (700,
        // 500) and measures 200 by 80.
        if (Gui.Button(new(0.7f * width, 0.25f * height, 0.2f * width, 0.04f * height), "解锁全部鱼")) UnlockAllFish(needEffect: true);
        if (Gui.Button(new(0.7f * width, 0.3f * height, 0.2f * width, 0.04f * height), "debug")) Spawner.TestDebug();
    }
}
