/*
 * Checks SceneAudioManage, which plays clips by name or by a description from the scene's XML
 * table, through the level and duration that Ears measures. The constructor packs the table for
 * "pond" and fills the component while its object is inactive, then activates it, so it starts
 * with everything set. Clip a gives 0.1 for 0.25 s and b gives 0.2 for 0.5 s, so a level of 0.3
 * means that both sound at once.
 */
using System.Text;

namespace App.Tests.Audio;

public class SceneAudioTests
{
    readonly Ears ears = new();
    readonly SceneAudioManage audio;
    readonly List<string> told = [];

    public SceneAudioTests()
    {
        // The third row names a clip that is in neither array: its description is found, its sound
        // isn't.
        Package.Add("配置/pond.xml", Encoding.UTF8.GetBytes("""
            <ArrayOfSceneAudioInfo>
              <SceneAudioInfo audioName="a" audioDescription="first" />
              <SceneAudioInfo audioName="b" audioDescription="second" />
              <SceneAudioInfo audioName="lost" audioDescription="third" />
            </ArrayOfSceneAudioInfo>
            """));
        var home = new SceneObject { Active = false };
        audio = home.Add<SceneAudioManage>();
        audio.sceneName = "pond";
        audio.voiceAudios = [PackedTones.Clip("a", 0.25f, 0.1f), PackedTones.Clip("b", 0.5f, 0.2f)];
        audio.soundAudios = [.. audio.voiceAudios];
        home.Active = true;
    }

    /// <summary>The level after a tenth of a second, and how long all of it lasts.</summary>
    [GameTheory]
    [InlineData("voice first", 0.1f, 0.25f)]
    [InlineData("voice second, voice first", 0.1f, 0.25f)]
    [InlineData("voice second, voice beside first", 0.3f, 0.5f)]
    [InlineData("sound second, sound first", 0.3f, 0.5f)]
    [InlineData("sound second, sound first, sound first", 0.3f, 0.5f)]
    [InlineData("alone, sound second, voice first", 0.1f, 0.25f)]
    [InlineData("chain first second first", 0.1f, 1)]
    [InlineData("chain first third", 0, 0)]
    [InlineData("voice third", 0, 0)]
    public void WhatIsAskedForIsHeard(string asked, float level, float seconds)
    {
        using var log = new LogRecorder();
        foreach (string step in asked.Split(", "))
        {
            // The last word is the description. In "voice beside first" the middle word asks for a
            // voice that stops no other; in "voice first" words[1] is the description itself, so
            // the voice replaces what plays.
            string[] words = step.Split(' ');
            if (words[0] == "alone") audio.canPlaySound = false;
            else if (words[0] == "chain") audio.PlayVoiceCombineClip(words[1..]);
            else if (words[0] == "sound") audio.PlaySoundForDescription(words[^1], isNeedWait: false);
            else audio.PlayVoiceForDescription(words[^1], isNoStop: words[1] == "beside");
        }
        Play.Seconds(0.1f);
        // A sound that is asked for again while it plays isn't added: "second, first, first" stays
        // at 0.3 and doesn't reach 0.4.
        Assert.Equal(level, ears.Level, 0.001f);
        Play.Seconds(2);
        Assert.Equal(seconds, ears.Heard, 0.06f);
        Assert.True(audio.VoiceIsStop);
    }

    [GameFact]
    public void AVoiceTellsItsEndUnlessAnotherTakesItsPlace()
    {
        audio.PlayVoice("a", () => told.Add("mute"));
        audio.PlayVoiceWait("a", () => told.Add("dropped"));
        audio.PlayVoiceWait("a", () => told.Add("waits"), isNeedWait: true);
        // Takes the place of the voice before it. None of the callbacks "mute", "dropped" and
        // "waits" is told.
        audio.PlayVoiceWait("b", () => told.Add("b"));
        // Joins the callback that b already has instead of replacing it, and is told after it.
        audio.SetOnStoped = () => told.Add("and more");
        // Leaves b playing and ends after 0.25 s against b's 0.5 s, so it is told first.
        audio.PlayVoiceWait("a", () => told.Add("beside"), isNoStop: true);
        Play.Seconds(2);
        Assert.Equal(["beside", "b", "and more"], told);
    }

    /// <summary>However slow, and however often it is started again.</summary>
    [GameFact]
    public void ASoundBesideOthersIsHeardToItsEnd()
    {
        // Keeps a sound going beside the one under test, at volume 0 so that Ears doesn't count
        // it.
        audio.PlaySound("b", isNeedWait: false, loop: true, volume: 0);
        Play.Frames();
        // Half the pitch stretches a from 0.25 s to 0.5 s.
        audio.PlaySound("a", isNeedWait: false, pitch: 0.5f);
        Play.Seconds(0.4f);
        audio.PlaySound("a", isNeedWait: false);
        Play.Seconds(2);
        // 0.4 s before the second start and 0.5 s after it.
        Assert.Equal(0.9f, ears.Heard, 0.02f);
    }

    [GameFact]
    public void OtherSoundsAreLoweredWhileOnePlays()
    {
        audio.PlaySound("a", isNeedWait: false, loop: true);
        audio.PlaySound("b", isNeedWait: false);
        audio.SetOtherSoundVolume("b", 0.5f, () => told.Add("back"));
        Play.Seconds(0.4f);
        // a is halved to 0.05 and b adds its full 0.2.
        Assert.Equal(0.25f, ears.Level, 0.001f);
        Play.Seconds(0.2f);
        // b ended after 0.5 s, so a is back at 0.1.
        Assert.Equal(0.1f, ears.Level, 0.001f);
        // b no longer plays; the first callback must not be told a second time.
        audio.SetOtherSoundVolume("b", 0.5f);
        Play.Seconds(2);
        Assert.Equal(["back"], told);
    }

    [GameFact]
    public void OnlyItsOwnEndIsForgotten()
    {
        var second = new SceneObject().Add<SceneAudioManage>();
        audio.Object.DestroyNow();
        // Destroying the older component must leave Instance at the newer one. It becomes null
        // only with the component it points to.
        Assert.Same(second, SceneAudioManage.Instance);
        second.Object.DestroyNow();
        Assert.Null(SceneAudioManage.Instance);
    }
}
