/*
 * Plays generated tones through one channel and judges them by what reaches the output, so that
 * fades, pauses, stops and mutes are measured as levels and durations and not only as flags. A
 * test starts a sound by a key such as "loud 0.5", steps time with Play, then compares what Ears
 * took in with the level worked out by hand. Channel and ears are fields of the test instance,
 * made anew for each case. Order matters: every change needs some stepped time after it before its
 * effect can be heard.
 */
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Audio;

/// <summary>One sound from its start to its end, as it is heard.</summary>
public class SoundLifeTests
{
    readonly Ears ears = new();
    readonly AudioChannel channel = AudioMaster.Create("test", new Tones(), AudioPlayMode.Multiple);

    AudioData Start(string key, AudioFadeOptions? fades = null, float delay = 0, bool loop = false) =>
        channel.Play(new AudioPlayOptions { Key = key, PlayMode = AudioPlayMode.Multiple, FadeOptions = fades, Delay = delay, Loop = loop });

    /// <summary>How long it is heard, and when its end is told, at most two frames off.</summary>
    [GameTheory]
    [InlineData("plain", 0.5f, 0.45f)]
    [InlineData("very short", 0.01f, 0)]
    [InlineData("very short and delayed", 0.01f, 0.3f)]
    [InlineData("delayed", 0.5f, 0.75f)]
    [InlineData("paused", 0.5f, 1.45f)]
    [InlineData("held by its pitch", 0.5f, 1.45f)]
    [InlineData("stopped", 0.2f, 0.2f)]
    [InlineData("stopped silently", 0.2f, -1)]
    [InlineData("stopped while it waits", 0, 0.2f)]
    [InlineData("disposed", 0.2f, -1)]
    [InlineData("kept", 0.5f, 0.45f)]
    public void ItsEndIsNoticedOnce(string life, float heard, float told)
    {
        List<float> ends = [];
        // The name of the case is its script. "very short and delayed" matches both ends and gives
        // 0.01 s of sound after 0.3 s; "stopped while it waits" is delayed by 0.4 s, so the stop
        // at 0.2 s comes before anything is heard.
        bool isShort = life.StartsWith("very short", StringComparison.Ordinal), waits = life.EndsWith("waits", StringComparison.Ordinal);
        var audio = Start(isShort ? "loud 0.01" : "loud 0.5", delay: life.EndsWith("delayed", StringComparison.Ordinal) ? 0.3f : waits ? 0.4f : 0);
        audio.AutoDispose = life != "kept";
        // The expected times count from zero, so the clock must stand near zero when a case
        // begins.
        audio.Complete += () => ends.Add(Time.Now);
        // Taken before anything can end the sound, so that a silent stop or a disposal has a
        // pending wait to finish.
        var wait = audio.WaitForComplete();
        Play.Seconds(0.2f);
        if (life == "paused") audio.Pause();
        // A pitch of zero holds the sound without pausing it. Its end must wait all the same: 0.2
        // s played, 1 s held and 0.3 s left make 1.5 s, and the end is told 0.05 s before that, at
        // 1.45.
        if (life.StartsWith("held", StringComparison.Ordinal)) audio.Source!.Pitch = 0;
        if (life.StartsWith("stopped", StringComparison.Ordinal)) audio.Stop(force: true, callComplete: life != "stopped silently");
        if (life == "disposed") audio.DisposeAudio();
        Play.Seconds(1);
        if (life == "paused") audio.UnPause();
        if (life.StartsWith("held", StringComparison.Ordinal)) audio.Source!.Pitch = 1;
        Play.Seconds(1);

        // A negative time stands for an end that is not told. Otherwise Single also fails when it
        // is told twice.
        if (told < 0) Assert.Empty(ends);
        else Assert.Equal(told, Assert.Single(ends), 0.04f);
        // Holds for every case, even those where Complete stays quiet, so whoever waits is not
        // left hanging.
        Assert.True(wait.IsOver);
        Assert.Equal(life == "kept", audio.IsLoaded);
        // What is cut off fades for a hundredth of a second; what was held is silent in between.
        if (life is not ("paused" or "held by its pitch")) Assert.Equal(heard, ears.Heard, heard == 0.2f ? 0.012f : 0.001f);
        if (life != "kept") return;
        // Only a sound that was not disposed at its end can start again. Its handler is still
        // attached, so the second end brings the count to two.
        audio.ReStart();
        Play.Seconds(1);
        Assert.Equal(2, ends.Count);
    }

    /// <summary>The level a quarter, half and three quarters through the fade.</summary>
    [GameTheory]
    [InlineData("line", 0.25f, 0.5f, 0.75f)]
    [InlineData("ease", 0.0625f, 0.25f, 0.5625f)]
    [InlineData("curve", 1, 1, 1)]
    public void ItRisesAndFallsAsAsked(string way, float quarter, float half, float threeQuarters)
    {
        // InQuad squares the progress, so a quarter of the way gives 0.0625. The constant curve is
        // at its full value from the start, which is why its row holds only ones.
        var fades = way switch
        {
            "ease" => new AudioFadeOptions(1, Ease.InQuad, 0.8f, 1, Ease.InQuad),
            "curve" => new AudioFadeOptions(1, AnimationCurve.Constant(1), 0.8f, 1, AnimationCurve.Constant(1)),
            _ => new AudioFadeOptions(1, 1, 0.8f),
        };
        var audio = Start("loud 10", fades);
        Check(quarter, half, threeQuarters);
        Assert.Equal(0.8f, audio.Volume, 0.001f);
        // Without force the stop runs the fade-out first. For the constant curve this means
        // silence at once, as 1 - 1 is 0.
        audio.Stop();
        // The same way down: what is left is what has not yet gone.
        Check(1 - quarter, 1 - half, 1 - threeQuarters);
        Assert.True(audio.Disposed);

        // One call takes 3 × 0.25 + 0.3 = 1.05 s, just longer than the fade of one second, so the
        // fade is over when it returns. The factor 0.4 is the tone's 0.5 times the volume 0.8.
        void Check(params float[] levels)
        {
            foreach (float level in levels)
            {
                Play.Seconds(0.25f);
                Assert.Equal(level * 0.4f, ears.Level, 0.015f);
            }
            Play.Seconds(0.3f);
        }
    }

    [GameFact]
    public void ItFallsSilentTowardsItsOwnEndAndBeforeAPause()
    {
        var audio = Start("loud 2", new AudioFadeOptions(0, 0.5f));
        Play.Seconds(1);
        audio.Pause();
        Play.Seconds(0.25f);
        // Halfway through the fade of 0.5 s the level is half of 0.5, and the sound still counts
        // as playing because the pause takes hold only when the fade is done.
        Assert.Equal((0.25f, true), (ears.Level, audio.IsPlaying), Near);
        Play.Seconds(0.5f);
        Assert.Equal((0, false), (ears.Level, audio.IsPlaying));
        // The sound ran on to 1.5 s while it faded, so 0.5 s is left, exactly the length of the
        // closing fade. A quarter of a second later it is again at half its level.
        audio.UnPause();
        Play.Seconds(0.25f);
        Assert.Equal((0.25f, true), (ears.Level, audio.IsPlaying), Near);
        Play.Seconds(0.3f);
        Assert.True(audio.Disposed);
    }

    static bool Near((float Level, bool) a, (float Level, bool) b) => Math.Abs(a.Level - b.Level) < 0.02f && a.Item2 == b.Item2;

    [GameFact]
    public void OneShorterThanItsFadesIsHeard()
    {
        // The fades add up to 0.6 s in a sound of 0.4 s, and yet the full level has to be reached.
        Start("loud 0.4", new AudioFadeOptions(0.1f, 0.5f));
        Play.Seconds(0.5f);
        Assert.Equal(0.5f, ears.LoudestSince(0), 0.01f);
    }

    [GameFact]
    public void OneThatWasMadeToGoOnAtItsEndCanStillBeEnded()
    {
        var audio = Start("loud 0.5");
        audio.AutoDispose = false;
        // The handler runs at the very end and turns looping on, so the sound is still heard at 1
        // s. Disposal must then silence it although its end was already told.
        audio.Complete += () => audio.IsLoop = true;
        Play.Seconds(1);
        Assert.Equal(0.5f, ears.Level, 0.001f);
        audio.DisposeAudio();
        Play.Frames(2);
        Assert.Equal(0, ears.Level);
    }

    [GameFact]
    public void GoingOnBeforeAPauseIsReachedCancelsIt()
    {
        var audio = Start("loud 5", new AudioFadeOptions(0, 0.5f));
        Play.Seconds(0.2f);
        audio.Pause();
        Play.Seconds(0.2f);
        // Comes 0.2 s into a fade of 0.5 s. A pause still pending would take hold during the
        // second that follows.
        audio.UnPause();
        Play.Seconds(1);
        Assert.Equal((0.5f, true), (ears.Level, audio.IsPlaying), Near);
    }

    [GameFact]
    public void OneThatWasNeverPausedDoesNotDipWhenItsChannelGoesOn()
    {
        Start("loud 5", new AudioFadeOptions(1));
        Play.Seconds(1.5f);
        // The fade-in is over by now. If going on started it again, the level three frames later
        // would be near zero.
        channel.UnPause();
        Play.Frames(3);
        Assert.Equal(0.5f, ears.Level, 0.001f);
    }

    /// <summary>
    /// LargestStep covers the whole run, so one check at the end judges every start, pause, volume
    /// change, interruption, mute and purge. Its lower bound proves that something was heard at
    /// all.
    /// </summary>
    [GameFact]
    public void NothingClicks()
    {
        // Each of these begins or ends in the middle of a wave.
        Start("wave 0.303");
        Play.Seconds(0.5f);
        Start("wave 1").Pause();
        Play.Seconds(0.1f);
        channel.UnPause();
        Play.Seconds(0.11f);
        channel.Volume = 0.2f;
        Play.Seconds(0.11f);
        channel.Play("wave 2", AudioPlayMode.Interrupt);
        Play.Seconds(0.11f);
        channel.Play("wave 3", AudioPlayMode.Interrupt);
        Play.Seconds(0.11f);
        channel.Mute = true;
        Play.Seconds(0.11f);
        channel.Mute = false;
        Play.Seconds(0.11f);
        channel.Purge();
        Play.Seconds(0.1f);
        // The waves themselves go 0.013 in one step when two sound together.
        Assert.InRange(ears.LargestStep, 0.001f, 0.02f);
    }

    [GameFact]
    public void ACutOffDeviceLosesNothing()
    {
        var audio = Start("loud 2");
        Play.Seconds(1);
        // Stopping the source directly, behind the back of its audio, plays the part of a lost
        // device. The sound must go on from about 1 s and not from its beginning; the upper bound
        // leaves room for the two frames.
        audio.Source!.Stop();
        AudioMaster.OnAudioConfigChanged(true);
        Play.Frames(2);
        Assert.InRange(audio.Source.Position, 1, 1.05f);
        Assert.False(audio.AudioJustReset);
    }

    [GameFact]
    public void SilencingTheAppKeepsEveryVolumeAndLetsAQuestionBeHeard()
    {
        LmAudio.Init(new Tones());
        // The keys below must still find their tones after this call without a loader.
        LmAudio.Init(null);
        // Together the two long sounds give 0.3 × 0.5 + 0.1 × 0.5 = 0.2, the level that has to
        // return after each unmuting.
        Start("loud 5").Volume = 0.3f;
        LmAudio.Voice.Play("loud 5").Volume = 0.1f;
        Play.Frames(2);
        foreach (bool exceptShell in (bool[])[true, false])
        {
            LmAudio.SetMuteAll(true, exceptShell);
            Play.Seconds(0.1f);
            Assert.Equal(0, ears.Level, 0.0001f);
            Assert.Equal((true, !exceptShell), (channel.Mute, LmAudio.Sfx.Mute));
            // Started while muted. With exceptShell the Sfx channel stays open and gives 0.5,
            // while the same tone on the other channel stays silent.
            var question = LmAudio.Sfx.Play("loud 1");
            channel.Play("loud 1", AudioPlayMode.Multiple);
            Play.Seconds(0.1f);
            Assert.Equal(exceptShell ? 0.5f : 0, ears.Level, 0.001f);
            // Both short sounds must go before the unmuting, or they would add to the 0.2 expected
            // below.
            question.DisposeAudio();
            channel.GetAudio("loud 1")!.DisposeAudio();
            LmAudio.SetMuteAll(false);
            Play.Seconds(0.1f);
            Assert.Equal(0.2f, ears.Level, 0.001f);
            Assert.Equal((false, false), (channel.Mute, LmAudio.Sfx.Mute));
        }
    }
}
