/*
 * Plays two short clips through the sound manager and checks which sounds shut others out, and
 * which callbacks still come when a voice is replaced. Make gives each test a manager of its own,
 * and the clips' lengths set the waiting times.
 */
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

public class SoundManagerTests
{
    /// <summary>
    /// 48000 samples at 48000 a second last one second; the beep, with 24000, lasts half a second.
    /// </summary>
    static readonly AudioClip hum = new("hum", 48000, 1, 48000), beep = new("beep", 24000, 1, 48000);

    static BlazewickSoundManager Make()
    {
        // Inactive until its clips are assigned, so the manager has them when it becomes active.
        var place = new SceneObject("Sounds") { Active = false };
        var sounds = place.Add<BlazewickSoundManager>();
        (sounds.soundClip, sounds.voiceClip) = ([hum, beep], [hum, beep]);
        place.Active = true;
        return sounds;
    }

    [GameFact]
    public void ALoopKeepsOthersOfItsKindSilentUntilAPlainSoundHasEnded()
    {
        var sounds = Make();
        Assert.Null(sounds.PlayOnceSound("unknown"));
        Assert.Same(hum, sounds.PlayLoopSound("hum"));
        // Longer than the hum itself, so the next line meets a loop that has come round again.
        Play.Seconds(1.5f);
        Assert.Null(sounds.PlayOnceSound("beep"));
        sounds.PlaySound("beep");
        // The beep of 0.5 seconds is over by now, and from then on PlayOnceSound is let through
        // although the hum still loops.
        Play.Seconds(0.6f);
        Assert.Same(beep, sounds.PlayOnceSound("beep"));
        sounds.PlaySound("beep");
        sounds.DestorySound("beep");
        // Both beeps are gone by name, and the loop is left alone.
        Assert.Equal(hum, Assert.Single(sounds.soundAudioList).Clip);
        sounds.DestoryAllSound();
        Assert.Empty(sounds.soundAudioList);
    }

    [GameFact]
    public void ANewVoiceEndsTheOldOneButNotWhatWasToFollowIt()
    {
        var sounds = Make();
        var over = new List<string>();
        sounds.PlayVoice("hum", action: () => over.Add("hum"));
        sounds.PlayVoice("beep", action: () => over.Add("beep"));
        Play.Frames();
        Assert.Equal(beep, Assert.Single(sounds.voiceAudioList).Clip);
        Play.Seconds(1.2f);
        // The beep's step comes after half a second. The hum's comes after it, although the hum
        // itself was cut off at once.
        Assert.Equal(["beep", "hum"], over);
    }
}
