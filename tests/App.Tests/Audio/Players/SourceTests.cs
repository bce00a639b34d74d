/*
 * Plays packed tones through AudioSource's guarded one-shot extensions and reads what reaches
 * Ears, then checks the clips that AudioUtility builds from several others. Shots that have to
 * come within a frame go through DuringAFrame, which posts them to the main thread and runs it;
 * Play then moves time on before a level is read. The joining tests play nothing and look at the
 * samples or the length of the result.
 */
using Lumetto.Framework.ExtensionMethods;

namespace App.Tests.Audio;

/// <summary>Shots that are guarded against themselves, and clips joined from others.</summary>
public class SourceTests
{
    [GameTheory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void AGuardedShotRepeatsUntilItIsToStopAndThenPlaysAnew(bool unload, bool isSourceLost)
    {
        PackedTones.Add(0.25f, "pop");
        var ears = new Ears();
        var source = new SceneObject().Add<AudioSource>();
        DuringAFrame(() =>
        {
            Shoot(source, loop: true);
            // The second shot of the same frame has to be dropped: the loudest level stays 0.5,
            // which is what a single shot gives at the end of this test.
            Shoot(source, loop: true);
        });
        Play.Seconds(0.7f);
        Assert.Equal(0.5f, ears.LoudestSince(0), 0.001f);
        if (isSourceLost) source.Object.DestroyNow();
        else source.SetData("stop", true);
        // Twice the clip's 0.25 s, so a round that was still under way has had time to end.
        Play.Seconds(0.5f);
        Assert.Equal(0, ears.Level);

        // A new source, as the first may be destroyed. The clip must not stay blocked by a loop
        // that was stopped or lost its source.
        Shoot(new SceneObject().Add<AudioSource>(), loop: false);
        Play.Frames(2);
        Assert.Equal(0.5f, ears.Level, 0.001f);

        void Shoot(AudioSource from, bool loop)
        {
            var clip = Resources.Load<AudioClip>("pop");
            if (unload) from.PlayOneShotEx(clip, loop: loop);
            else from.PlayOneShotExNoUnload(clip, loop: loop);
        }
    }

    /// <summary>A second shot of the same clip isn't cut off when the first one has ended, and a later one can be heard too.</summary>
    [GameFact]
    public void AClipCanBeShotAgain()
    {
        PackedTones.Add(0.5f, "pop");
        var ears = new Ears();
        var source = new SceneObject().Add<AudioSource>();
        var clip = Resources.Load<AudioClip>("pop")!;
        DuringAFrame(() => source.PlayOneShotEx(clip, isNeedWait: false));
        Play.Frames(14);
        DuringAFrame(() => source.PlayOneShotEx(clip, isNeedWait: false));
        Play.Seconds(1);
        // Two shots of 0.5 s that are heard for 0.75 s in all: the second began 0.25 s after the
        // first and outlived it by as much.
        Assert.Equal(0.75f, ears.Heard, 0.001f);
        source.PlayOneShotEx(clip);
        Play.Seconds(0.2f);
        Assert.Equal(0.5f, ears.Level, 0.001f);
    }

    /// <summary>The game asks for sounds within frames, whose time has passed already.</summary>
    static void DuringAFrame(Action act)
    {
        MainThread.Post(act);
        Play.Frames();
    }

    [Fact]
    public void JoinedClipsKeepTheirSpeedAndPitch()
    {
        // The null adds nothing. The result is named after all three clips and has the two
        // channels and the rate of b.
        AudioClip?[] clips = [Wave("a", 0.5f, 1, 44100), null, Wave("b", 0.25f, 2, 22050), Wave("c", 0.25f, 1, 11025)];
        var joined = AudioUtility.Combine(clips)!;
        Assert.Equal(("abc", 2, 22050), (joined.Name, joined.Channels, joined.Rate));
        Assert.Equal(1, joined.Length, 0.001f);
        float[] samples = new float[joined.Frames * 2];
        joined.GetSamples(samples);
        float[] left = [.. samples.Where(static (_, i) => i % 2 == 0)];
        foreach (float second in (float[])[0, 0.25f, 0.5f, 0.75f])
        {
            float[] part = [.. left.Skip((int)(second * 22050)).Take(22050 / 4)];
            // 200 swings a second make 50 rising crossings in a quarter. Samples of 44100 taken
            // over unchanged at 22050 would give 25.
            Assert.Equal(50, part.Zip(part.Skip(1), static (a, b) => a < 0 && b >= 0 ? 1 : 0).Sum(), 1f);
            Assert.Equal(0.5f, part.Max(), 0.02f);
        }
        Assert.Null(AudioUtility.Combine(new AudioClip?[2]));

        static AudioClip Wave(string name, float seconds, int channels, int rate)
        {
            var clip = new AudioClip(name, (int)(seconds * rate), channels, rate);
            // The whole-number division i / channels gives both samples of a stereo frame the same
            // value.
            clip.SetSamples([.. Enumerable.Range(0, clip.Frames * channels).Select(i => 0.5f * MathF.Sin(MathF.Tau * 200 * (i / channels) / rate))]);
            return clip;
        }
    }

    [GameTheory]
    [InlineData("a", 0.25f)]
    [InlineData("a+b", 0.5f)]
    [InlineData("a+$pet+b", 0.5f)]
    [InlineData("a+missing", 0)]
    public void NamesAreJoinedByPlus(string names, float seconds)
    {
        using var log = new LogRecorder();
        PackedTones.Add(0.25f, "words/a", "words/b");
        // A part that begins with $ adds no length, while a missing name voids the whole, even
        // though a exists.
        Assert.Equal(seconds, AudioUtility.GetAudioClip(names, "words/")?.Length ?? 0, 0.001f);
    }
}
