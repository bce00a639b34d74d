/*
 * Drives Mixer and Voice without a game, so that times can be checked to the sample. Calls on a
 * voice take effect through Frame, which runs Commit, Render and ReadBack in that order: changes
 * go in first, and IsPlaying and Position are read when it is done. Positions, delays and times
 * count samples at Mixer.Rate, where 800 make a sixtieth of a second. Clips come from Tone, so the
 * output can be compared with a formula or searched for jumps.
 */
namespace Engine.Tests;

public class MixerTests
{
    readonly Mixer mixer = new();

    Voice Play(AudioClip clip, long delay = 0)
    {
        var voice = new Voice(mixer) { Clip = clip };
        voice.Play(delay);
        return voice;
    }

    /// <summary>One frame of the game; returns the left speaker's samples.</summary>
    float[] Frame(int frames = 800)
    {
        // The output interleaves left and right, so the buffer holds two values a frame and the
        // even ones are kept.
        mixer.Commit();
        var stereo = new float[frames * 2];
        mixer.Render(stereo);
        mixer.ReadBack();
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    /// <summary>
    /// A click is a jump between neighbouring samples. It needs at least two samples, as Max throws
    /// on an empty sequence.
    /// </summary>
    static float LargestStep(IEnumerable<float> samples) =>
        samples.Zip(samples.Skip(1), (a, b) => Math.Abs(b - a)).Max();

    [Fact]
    public void ASoundThatIsOverReadsStoppedAtZeroAndCanBePlayedAgain()
    {
        var voice = Play(Tone.Sine(0.1f));
        // The clip has 4800 samples: one before its end it still plays, and the very next one
        // stops it and resets its position.
        Frame(4799);
        Assert.True(voice.IsPlaying);
        Assert.Equal(4799, voice.Position);
        Frame(1);
        Assert.False(voice.IsPlaying);
        Assert.Equal(0, voice.Position);
        voice.Play();
        Assert.Contains(Frame(), sample => sample > 0.4f);
    }

    [Fact]
    public void APausedSoundNeverLooksEndedAndGoesOnWhereItWas()
    {
        var waiting = Play(Tone.Sine(), delay: 1000);
        var voice = Play(Tone.Sine());
        Frame(2400);
        voice.Pause();
        // Restarted with a delay and paused in the same frame, it has not sounded yet. Stopped
        // with position 0 is how an ended sound reads, so a paused one must show something else.
        waiting.Play(1000);
        waiting.Pause();
        for (int i = 0; i < 100; i++) Frame();
        Assert.False(voice.IsPlaying);
        Assert.Equal(2400, voice.Position);
        Assert.NotEqual(0, waiting.Position);

        voice.Unpause();
        Frame(600);
        // The hundred frames in between do not count: 2400 + 600.
        Assert.Equal(3000, voice.Position);
    }

    [Fact]
    public void PitchZeroHoldsASoundThatStillCountsAsPlaying()
    {
        var voice = Play(Tone.Level(0.5f));
        Frame();
        voice.Pitch = 0;
        // The sound fades out during this frame, so silence is only expected in the next one.
        Frame();
        Assert.All(Frame(), sample => Assert.Equal(0, sample));
        Assert.True(voice.IsPlaying);
        Assert.Equal(800, voice.Position);
        voice.Pitch = 2;
        Frame();
        // At double pitch 800 frames of output use up 1600 of the clip: 800 + 1600.
        Assert.Equal(2400, voice.Position);
    }

    [Fact]
    public void DelaysAndSetTimesHoldToTheSample()
    {
        // An odd start keeps the times off the frame borders. The delayed voice is due at 123 +
        // 1000 = 1123, the very time the layer gets; the last render then starts at 623, so both
        // begin 500 samples into it.
        Frame(123);
        var delayed = Play(Tone.Level(0.2f), delay: 1000);
        Frame(500);
        Assert.True(delayed.IsPlaying);
        Assert.Equal(0, delayed.Position);
        var layer = new Voice(mixer) { Clip = Tone.Level(0.2f) };
        layer.PlayAt(1123);
        var samples = Frame(1000);
        Assert.Equal(500, Array.FindIndex(samples, sample => sample != 0) - 1);   // the rise begins at exactly zero
        Assert.Equal(500, delayed.Position);
        Assert.Equal(delayed.Position, layer.Position);
    }

    [Fact]
    public void LayersSetToOnePositionInAFrameStayTogether()
    {
        var first = Play(Tone.Sine());
        Frame(700);
        var second = Play(Tone.Sine());
        Frame(700);
        foreach (var layer in new[] { first, second })
        {
            // Play after a seek in the same frame starts from the sought position, whatever each
            // layer had reached: 1400 + 800. Without a seek it starts from 0, as the second one
            // does below.
            layer.Position = 1400;
            layer.Play();
        }
        Frame();
        Assert.Equal(2200, first.Position);
        Assert.Equal(2200, second.Position);
        second.Play();
        Frame();
        Assert.Equal(800, second.Position);
    }

    /// <summary>
    /// Each change comes while the sine is at 0.5, so a hard cut would jump by up to that much or
    /// more. The seek lands 220 samples into a wave of 240, where the sine is at -0.25.
    /// </summary>
    public static TheoryData<string, Action<Mixer, Voice>> Changes => new()
    {
        { "stop", (_, voice) => voice.Stop() },
        { "pause", (_, voice) => voice.Pause() },
        { "seek", (_, voice) => voice.Position = 10_060 },
        { "again", (_, voice) => voice.Play() },
        { "other clip", (_, voice) => { voice.Clip = Tone.Sine(pitch: 150); voice.Play(); } },
        { "pitch 0", (_, voice) => voice.Pitch = 0 },
        { "silent", (_, voice) => voice.Gains = (0, 0) },
        { "unloaded", (_, voice) => voice.Clip!.Unload() },
        { "mute all", (mixer, _) => mixer.Mute = true },
        { "pause all", (mixer, _) => mixer.Paused = true },
    };

    [Theory, MemberData(nameof(Changes))]
    public void NoChangeClicks(string change, Action<Mixer, Voice> make)
    {
        var voice = Play(Tone.Sine());
        var before = Frame(1260);   // cut at the wave's crest
        make(mixer, voice);
        var after = Frame(2000);
        // The sine itself moves by 0.013 a sample.
        Assert.True(LargestStep(before.Concat(after)) < 0.02f, change);
    }

    /// <summary>
    /// The leading 0 makes the rise from silence count, and 1500 frames of a 1000-frame clip
    /// include the fall at its end.
    /// </summary>
    [Fact]
    public void ClipsThatBeginAndEndLoudDontClickEither() =>
        Assert.True(LargestStep([0, .. PlayWhole()]) < 0.01f);

    float[] PlayWhole()
    {
        Play(Tone.Level(0.5f, 1000));
        return Frame(1500);
    }

    [Fact]
    public void ALoopHasNoSeam()
    {
        // Twenty whole waves fit in 0.1 s, so the clip's end meets its start smoothly and only the
        // converted rate could leave a seam. One second holds ten rounds.
        var voice = Play(Tone.Sine(0.1f, rate: 44100));
        voice.Loop = true;
        var samples = Frame(Mixer.Rate);
        Assert.True(LargestStep(samples) < 0.0135f);
        Assert.True(samples[^500..].Max() > 0.49f);
        Assert.True(voice.IsPlaying);
    }

    [Theory, InlineData(22050, 0.003f), InlineData(44100, 0.0005f)]
    public void OtherRatesKeepTheirWave(int rate, float tolerance)
    {
        Play(Tone.Sine(pitch: 1000, rate: rate));
        var samples = Frame(10_000);
        // The first 1000 samples are left out, as a start fades in. The lower rate has fewer
        // points to a wave and so gets the wider tolerance.
        for (int i = 1000; i < samples.Length; i++)
            Assert.Equal(0.5f * MathF.Sin(MathF.Tau * 1000 * i / Mixer.Rate), samples[i], tolerance);
    }

    [Fact]
    public void ManySoundsAtOnceNeverClipAndAQuietOneIsLeftAlone()
    {
        Play(Tone.Level(0.6f));
        Assert.Equal(0.6f, Frame()[^1], 0.0001f);
        // Unlimited, the peaks could add up to 0.6 + 40 * 0.9 = 36.6.
        for (int i = 0; i < 40; i++) Play(Tone.Sine(volume: 0.9f, pitch: 100 + i));
        Assert.All(Frame(20_000), sample => Assert.InRange(sample, -1, 1));
    }

    /// <summary>How much louder a crowd is than one of its sounds, which are alike or of many pitches.</summary>
    [Theory, InlineData(1, true, 0), InlineData(2, true, 6), InlineData(3, false, 4.8f), InlineData(5, true, 6), InlineData(30, false, 6)]
    public void ManyAtOnceAreNotMuchLouderThanOne(int count, bool alike, float decibels)
    {
        float one = Loudness(1);
        Assert.Equal(decibels, 20 * MathF.Log10(Loudness(count) / one), 0.5f);

        float Loudness(int sounds)
        {
            var voices = Enumerable.Range(0, sounds).Select(i => Play(Tone.Sine(volume: 0.1f, pitch: alike ? 400 : 300 + i * 31))).ToArray();
            var samples = Frame(20_000);
            foreach (var voice in voices) voice.Stop();
            // A second of silence lets the mixer settle, so that one measurement does not colour
            // the next.
            Frame(Mixer.Rate);
            return MathF.Sqrt(samples.Average(static sample => sample * sample));
        }
    }

    [Fact]
    public void TimeThatIsSkippedMovesSoundsAsIfTheyWereHeard()
    {
        var other = new Mixer();
        var heard = Play(Tone.Sine(rate: 44100), delay: 100);
        var skipped = new Voice(other) { Clip = heard.Clip };
        skipped.Play(100);
        int frames = 0;
        for (; heard.IsPlaying; frames++)
        {
            Frame();
            other.Commit();
            other.Skip(800);
            other.ReadBack();
            Assert.Equal(heard.Position, skipped.Position, 1e-6);
            Assert.Equal(heard.IsPlaying, skipped.IsPlaying);
        }
        // The delay and one second make 48100 samples, or 60.125 frames of 800, so the sound ends
        // in the 61st.
        Assert.Equal(61, frames);
    }

    [Fact]
    public void HoldingEverythingHoldsDelaysAndSetTimesToo()
    {
        var playing = Play(Tone.Sine());
        var waiting = Play(Tone.Sine(), delay: 1000);
        Frame();
        mixer.Paused = true;
        Frame(5000);
        Assert.True(playing.IsPlaying);
        // Time stands still as well, which is why the delay of 1000 is over 600 samples before the
        // end at 1600.
        Assert.Equal(800, mixer.Time);
        mixer.Paused = false;
        Frame();
        Assert.Equal(1600, playing.Position);
        Assert.Equal(600, waiting.Position);
    }

    [Fact]
    public void EffectsMakeRoomForSpeechAndMusicALittle()
    {
        // The speech clip has no samples set, so the output shows only what the mixer leaves of
        // the other sounds.
        var line = new AudioClip("line", Mixer.Rate, 1, Mixer.Rate) { IsSpeech = true };
        var effect = Play(Tone.Level(0.4f, Mixer.Rate * 5));
        Play(line);
        Assert.InRange(Frame(9600)[^1], 0.05f, 0.15f);
        effect.Stop();
        // Apart from its level this clip differs from the effect only in lasting 20 s rather than
        // 5, and it keeps 0.7 of its level where the effect keeps about a quarter.
        var music = Play(Tone.Level(0.1f, Mixer.Rate * 20));
        Assert.Equal(0.07f, Frame(9600)[^1], 0.002f);
        music.Stop();
        Frame(Mixer.Rate); // the line ends
        Play(Tone.Level(0.4f));
        Assert.Equal(0.4f, Frame(24000)[^1], 0.001f);
    }
}
