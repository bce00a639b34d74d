/*
 * Checks how an audio channel admits, refuses, replaces, holds back and releases sounds. A test
 * makes a channel with a Tones loader, plays keys on it and moves game time on through Play. It
 * then reads AudioDataList, often through Playing, or measures the rendered output through Ears.
 * Ears records from its construction on, so it is built before the sounds it has to measure.
 */
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class ChannelTests
{
    static AudioChannel Channel(AudioPlayMode mode = AudioPlayMode.Multiple) => AudioMaster.Create("test", new Tones(), mode);

    /// <summary>
    /// Keeps the order of AudioDataList, so expected strings state who came first as well as who
    /// plays; listed sounds that are waiting or paused are left out.
    /// </summary>
    static string Playing(AudioChannel channel) => string.Join(' ', channel.AudioDataList.Where(static audio => audio.IsPlaying).Select(static audio => audio.Key));

    /// <summary>Sounds are named by a letter and a priority, and follow each other by a frame.</summary>
    [GameTheory]
    [InlineData(AudioPlayMode.IgnoreFromAny, "a0 b0", "a")]
    [InlineData(AudioPlayMode.IgnoreFromSameKey, "a0 a0", "a")]
    [InlineData(AudioPlayMode.IgnoreFromSameKey, "a0 b0", "b")]
    [InlineData(AudioPlayMode.Interrupt, "a0 a0", "a")]
    [InlineData(AudioPlayMode.Interrupt, "a0 b0", "b")]
    [InlineData(AudioPlayMode.Priority, "a5 b4", "b")]
    [InlineData(AudioPlayMode.Priority, "a5 b5", "a")]
    [InlineData(AudioPlayMode.Priority, "a5 b6", "a")]
    [InlineData(AudioPlayMode.Multiple, "a0 a0 b0", "a a b")]
    [InlineData(AudioPlayMode.MultipleIgnoreSameKey, "a0 b0 a0", "a b")]
    [InlineData((AudioPlayMode)6, "a0", "")]
    public void ThePlayModeDecidesWhoPlays(AudioPlayMode mode, string asked, string expected)
    {
        // The channel itself stays on Multiple; the mode under test comes with the options and has
        // to override it. For Priority the lower number wins: b4 replaces a5, while b5 and b6 are
        // refused.
        var channel = Channel();
        foreach (string sound in asked.Split(' '))
        {
            channel.Play(new AudioPlayOptions { Key = sound[..1], Priority = sound[1] - '0', PlayMode = mode });
            Play.Frames();
        }
        Assert.Equal(expected, Playing(channel));
        // Relies on the enum's order: the modes that keep a single sound come before Multiple and
        // fill CurrentAudio, while the mixing modes and the undefined value 6 leave it null.
        Assert.Equal(mode < AudioPlayMode.Multiple, channel.CurrentAudio is not null);
        // Longer than these tones last, so the list must empty itself and the scene object behind
        // the sound must go too.
        Play.Seconds(1.1f);
        Assert.Empty(channel.AudioDataList);
        Assert.Null(SceneObject.Find("Audio"));
    }

    [GameTheory]
    [InlineData(AudioMaxNumPlayStrategy.StopOldest, "b a a", true)]
    [InlineData(AudioMaxNumPlayStrategy.PreventNewest, "a b a", false)]
    public void OnlySoManyOfOneKeyPlayAtOnce(AudioMaxNumPlayStrategy strategy, string expected, bool lastOnePlays)
    {
        var channel = Channel();
        AudioData last = AudioData.Empty;
        // The limit counts per key, so b takes no place. The fourth request is the third a:
        // StopOldest drops the first a and leaves "b a a", PreventNewest refuses the request and
        // returns AudioData.Empty.
        foreach (string key in (string[])["a", "b", "a", "a"])
            last = channel.Play(new AudioPlayOptions { Key = key, PlayMode = AudioPlayMode.Multiple, MaxNumAllowed = 2, MaxNumPlayStrategy = strategy });
        Assert.Equal(expected, Playing(channel));
        Assert.Equal(lastOnePlays, last != AudioData.Empty);
    }

    [GameFact]
    public void WhoeverHearsTheEndCanPlayTheSameAgain()
    {
        var channel = Channel(AudioPlayMode.IgnoreFromAny);
        int plays = 0;
        PlayOnce();
        Play.Seconds(0.75f);
        // Plays begin at 0, 0.25, 0.5 and 0.75 seconds, which makes 4. Under IgnoreFromAny this
        // works only if the ended sound has already given up its place when Complete is raised.
        Assert.Equal(4, plays);

        void PlayOnce()
        {
            plays++;
            channel.Play("loud 0.25").Complete += PlayOnce;
        }
    }

    [GameFact]
    public void ASoundOnAPausedChannelIsHeardWhenItGoesOn()
    {
        var ears = new Ears();
        var channel = Channel();
        channel.Pause();
        var audio = channel.Play("loud 0.5");
        // Twice the sound's length: had its time run on during the pause, it would be over and
        // disposed by now.
        Play.Seconds(1);
        Assert.False(audio.Disposed);
        Assert.Equal(0, ears.Heard);
        channel.UnPause();
        Play.Seconds(1);
        Assert.True(audio.Disposed);
        Assert.Equal(0.5f, ears.Heard, 0.001f);
    }

    [GameFact]
    public void VolumeAndMuteReachWhatPlaysAndWhatComes()
    {
        var ears = new Ears();
        var channel = Channel();
        channel.Play("loud");
        channel.Volume = 0.5f;
        Play.Frames(2);
        // A loud tone renders at 0.5, halved by the channel to 0.25. The second one, begun after
        // the change, is halved as well, and the two add up to 0.5.
        Assert.Equal(0.25f, ears.Level, 0.001f);
        channel.Play("loud");
        Play.Frames(2);
        Assert.Equal(0.5f, ears.Level, 0.001f);
        channel.Mute = true;
        channel.Play("loud");
        Play.Frames(2);
        Assert.Equal(0, ears.Level);
    }

    [GameFact]
    public void SoundsEndWithTheirSceneUnlessTheyAreToGoOn()
    {
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        var channel = Channel();
        channel.Play("a");
        channel.Play("b").MarkAsCrossSceneAudio();
        Scenes.Load("next");
        Play.Frames();
        // Loading the scene has ended a, while the marked b goes on until the purge takes it and
        // its scene object away.
        Assert.Equal("b", Playing(channel));
        channel.Purge();
        Assert.Null(SceneObject.Find("Audio"));
    }

    [GameFact]
    public void MissingSoundsAndSecondChannelsOfANameAreTold()
    {
        using var log = new LogRecorder();
        var channel = Channel();
        // A failed load hands back the shared Empty instead of null, so callers can go on using
        // the result; playing it does nothing but report a volume of -1.
        Assert.Same(AudioData.Empty, channel.Play("missing"));
        Assert.Equal(["无法无法从路径:missing加载音频"], log.Errors);
        Assert.Equal((-1, false), (AudioData.Empty.Play().Volume, AudioData.Empty.IsPlaying));
        Assert.Equal("声道ID重复", Assert.Throws<ArgumentException>(() => Channel()).Message);
        // The ID is free again once the channel is destroyed; otherwise the next line would throw
        // like the one above.
        AudioMaster.Destroy("test");
        Channel();
    }

    [GameFact]
    public void WhatBeginsInAPauseIsHeardAfterItAndSoIsTheNext()
    {
        var channel = Channel();
        channel.Pause();
        var waiting = channel.Play("a", AudioPlayMode.Multiple);
        Play.Frames();
        Assert.False(waiting.IsPlaying);
        channel.UnPause();
        var next = channel.Play("b", AudioPlayMode.Multiple);
        Play.Frames();
        Assert.True(waiting.IsPlaying && next.IsPlaying);
    }

    [GameFact]
    public void ASlowLoaderGivesASoundThatPlaysLater()
    {
        var tones = new Tones { IsAsyncLoader = true };
        var channel = AudioMaster.Create("test", tones);
        AudioData pending = channel.Play("a"), unwanted = channel.Play("b"), handed = AudioData.Empty;
        channel.Play("missing", audio => handed = audio);
        var loaded = pending.WaitUntilLoad();
        // Disposed before its clip arrives, so b must not start when the loader delivers.
        unwanted.DisposeAudio();
        Assert.Equal((false, false), (pending.IsLoaded, loaded.IsOver));
        using var log = new LogRecorder();
        // No frame runs between the arrival and the checks: a has to be playing, and its wait
        // over, by the time Arrive returns. The one logged error belongs to the missing key.
        tones.Arrive();
        Assert.Equal((true, true), (pending.IsPlaying, loaded.IsOver));
        Assert.Equal("a", Playing(channel));
        Assert.True(handed.Disposed && handed.WaitUntilLoad().IsOver);
        Assert.Single(log.Errors);
    }

    /// <summary>The second play finds the source taken, or gone with the first.</summary>
    [GameTheory, InlineData(AudioPlayMode.Multiple, 2), InlineData(AudioPlayMode.Interrupt, 1)]
    public void APreloadedSoundCanPlaySeveralTimes(AudioPlayMode mode, int together)
    {
        var channel = Channel();
        var ready = AudioMaster.LoadAudio("loud", new Tones());
        Assert.True(new WaitForAudioPreWarmDataLoaded(ready).IsOver);
        var first = channel.Play(ready, mode);
        // The first play takes over the source that was loaded in advance, so the second needs one
        // of its own.
        Assert.Same(ready.Source, first.Source);
        var second = channel.Play(ready, mode);
        Play.Frames();
        Assert.True(second.IsPlaying);
        Assert.Equal(together, channel.AudioDataList.Count);
        Play.Seconds(1.1f);
        Assert.Empty(channel.AudioDataList);
        ready.Unload();
    }

    [GameFact]
    public void AChildOnAllButtonsIsNoWallOfNoise()
    {
        var ears = new Ears();
        // Set before the first sound, because neither the button player nor the channel created
        // with a null loader is given one here.
        AudioMaster.DefaultAudioLoader = new Tones();
        var effects = AudioMaster.Create("effects", null, AudioPlayMode.Multiple);
        for (int press = 0; press < 30; press++)
        {
            SceneObjectButtonizeSoundPlayer.PlayButtonSound("wave 0.5");
            effects.Play("wave 0.5");
            Play.Frames(2);
            Assert.Single(SceneObjectButtonizeSoundPlayer.ButtonSoundChannel.AudioDataList);
        }
        // The half-second waves begin two frames apart and overlap many times over; simply added
        // up, they would go far beyond 1.
        Assert.InRange(ears.LoudestSince(0), 0.5f, 1);
    }
}
