/*
 * Plays AudioSource components in a running game and checks their state and the sound that comes
 * out. Play.Frames advances the game by sixtieths of a second, and changes to a source are heard
 * in the frames after them. Tests of loudness call Listen first and then read the newest entries
 * of left and right. They use level tones, so an expected value is simply the sum of each tone
 * times its volumes.
 */
namespace Engine.Tests;

public class AudioSourceTests
{
    readonly List<float> left = [], right = [];

    AudioSource Source(AudioClip clip)
    {
        var source = new SceneObject("speaker").Add<AudioSource>();
        source.Clip = clip;
        return source;
    }

    /// <summary>
    /// Keeps the last stereo pair of each rendered block. Gains glide to a new value, so tests let
    /// a few frames pass before they read the newest entry.
    /// </summary>
    void Listen() => Audio.Rendered += samples =>
    {
        left.Add(samples[^2]);
        right.Add(samples[^1]);
    };

    [GameFact]
    public void SoundMovesWithTheFramesAndEndsInTheSameOneEachTime()
    {
        var source = Source(Tone.Sine(0.5f));
        // The delay takes 15 frames and the sound 30, so it ends in frame 45. After 44 frames it
        // has played 29.
        source.Play(delay: 0.25f);
        Assert.True(source.IsPlaying);
        Play.Frames(44);
        Assert.True(source.IsPlaying);
        Assert.Equal(29 / 60f, source.Position, 0.0001f);
        Play.Frames();
        Assert.False(source.IsPlaying);
        Assert.Equal(0, source.Position);
    }

    [GameFact]
    public void ItIsSilentWhileInactiveAndStartsByItselfIfAsked()
    {
        var source = Source(Tone.Sine());
        source.PlayOnStart = true;
        Play.Frames();
        Assert.True(source.IsPlaying);
        // The copy is never told to play: it starts by itself, and from the position set before
        // its first frame.
        var copy = source.Object.Copy().Get<AudioSource>()!;
        copy.Position = 0.5f;
        Play.Frames();
        Assert.True(copy.IsPlaying);
        Assert.True(copy.Position > 0.5f);

        source.Object.Active = false;
        Assert.False(source.IsPlaying);
        // Play on an inactive object starts nothing, yet activating the object does, with no
        // further call.
        source.Play();
        Assert.False(source.IsPlaying);
        source.Object.Active = true;
        Assert.True(source.IsPlaying);
    }

    [GameFact]
    public void MutingEverythingKeepsEachVolume()
    {
        Listen();
        var source = Source(Tone.Level(0.5f));
        source.Volume = 0.5f;
        source.Play();
        Audio.Mute = true;
        Play.Frames(4);
        Assert.Equal(0, left[^1]);
        Audio.Mute = false;
        Play.Frames(4);
        // The source's own 0.5 outlived the mute: 0.5 * 0.5 = 0.25.
        Assert.Equal(0.25f, left[^1], 0.001f);
    }

    [GameFact]
    public void SilencingWhatThereIsLetsNewSoundsBeHeard()
    {
        Listen();
        var source = Source(Tone.Level(0.3f));
        source.Play();
        Audio.Play(Tone.Level(0.2f, 1000));
        Play.Frames();
        Audio.SilencePresent(true);
        Play.Frames(3);
        // The source was there when silence fell, so even what it starts afterwards stays unheard.
        source.Play();
        source.PlayOnce(Tone.Level(0.2f));
        Play.Frames(3);
        Assert.Equal(0, left[^1]);

        // A source made later is not silenced, nor is a new sound without a source: 0.04 + 0.02 =
        // 0.06.
        source.Object.Copy().Get<AudioSource>()!.PlayOnce(Tone.Level(0.04f));
        Audio.Play(Tone.Level(0.02f));
        Play.Frames(3);
        Assert.Equal(0.06f, left[^1], 0.0002f);
        source.Mute = true; // by a script, for reasons of its own
        // Lifting the silence must leave the source's own Mute alone, so the output does not
        // change.
        Audio.SilencePresent(false);
        Play.Frames(3);
        Assert.Equal(0.06f, left[^1], 0.0002f);
        source.Mute = false;
        source.Volume = 0.1f;
        Play.Frames(3);
        // The clip and the shot ran on unheard, and both follow the volume: (0.3 + 0.2) * 0.1 +
        // 0.06 = 0.11.
        Assert.Equal(0.11f, left[^1], 0.0002f);
    }

    [GameFact]
    public void ShotsSoundBesideTheClipAndFollowTheirSource()
    {
        Listen();
        var source = Source(Tone.Level(0.02f));
        source.Play();
        source.PlayOnce(Tone.Level(0.04f, 4000), 0.5f);
        source.PlayOnce(Tone.Level(0.01f, 4000));
        Play.Frames(3);
        // The clip gives 0.02, the shots 0.04 * 0.5 and 0.01. Halving the source's volume halves
        // all three.
        Assert.Equal(0.05f, left[^1], 0.0002f);
        source.Volume = 0.5f;
        Play.Frames();
        Assert.Equal(0.025f, left[^1], 0.0002f);
        Play.Frames(3);
        // The shots last 4000 samples, five frames of 800, so after seven only the clip is left:
        // 0.02 * 0.5.
        Assert.Equal(0.01f, left[^1], 0.0002f);
    }

    /// <summary>
    /// The tone is 0.5 and x and z are relative to the ears. Natural divides by the distance, so 4
    /// gives 0.125; Linear falls from 1 to MaxDistance, so 5 gives 0.5 * (11 - 5) / (11 - 1) = 0.3.
    /// A source right beside the ears reaches one ear only.
    /// </summary>
    [GameTheory]
    [InlineData(Falloff.Natural, 0, 1, 0.5f, 0.5f)]     // near: as loud as it gets
    [InlineData(Falloff.Natural, 0, 4, 0.125f, 0.125f)]
    [InlineData(Falloff.Natural, -2, 0, 0.25f, 0)]
    [InlineData(Falloff.Natural, 2, 0, 0, 0.25f)]
    [InlineData(Falloff.Linear, 0, 5, 0.3f, 0.3f)]
    [InlineData(Falloff.Linear, 0, 20, 0, 0)]
    [InlineData(Falloff.Custom, 0, 5.5f, 0.25f, 0.25f)]
    public void ItIsHeardFromItsPlace(Falloff falloff, float x, float z, float expectedLeft, float expectedRight)
    {
        Listen();
        var ears = new SceneObject("ears").Add<AudioListener>();
        ears.Transform.Position = new(10, 0, 0);
        var source = Source(Tone.Level(0.5f));
        source.SpatialBlend = 1;
        source.Falloff = falloff;
        source.MaxDistance = 11;
        source.Play();
        source.Transform.Position = new(10 + x, 0, z);
        Play.Frames(3);
        Assert.Equal(expectedLeft, left[^1], 0.001f);
        Assert.Equal(expectedRight, right[^1], 0.001f);
    }

    [GameFact]
    public void APausedGameHoldsItsSounds()
    {
        var source = Source(Tone.Sine());
        source.Play();
        Play.Frames();
        Game.Pause(true);
        // Rendering 4800 stereo frames would move the sound by 0.1 s if the pause did not hold it.
        Audio.Mixer.Render(new float[9600]);   // a loudspeaker goes on asking
        Game.Pause(false);
        Play.Frames();
        Assert.Equal(2 / 60f, source.Position, 0.0001f);
    }
}
