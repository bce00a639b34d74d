/*
 * Checks relations, which let a sound on one channel change the volume of sounds on another. The
 * constructor starts a long song on "music"; a test registers a handler with Relate, plays a voice
 * on "voices" and compares song.Volume at chosen times. With its defaults, ducking goes down to
 * 0.4 in half a second and comes back in the same time once the voice ends. Voice keys carry their
 * length, so "voice 2" holds for two seconds.
 */
using Lumetto.Yiro;

namespace App.Tests.Audio;

/// <summary>Music at full volume, and voices that act on it. Levels are the music's own.</summary>
public class RelationTests
{
    readonly AudioChannel music, voices;
    readonly AudioData song;

    public RelationTests()
    {
        music = AudioMaster.Create("music", new Tones());
        voices = AudioMaster.Create("voices", new Tones());
        song = music.Play("song 60");
        Play.Frames();
    }

    /// <summary>
    /// The channel "nowhere" is never created here, so a target that does not exist must be passed
    /// over without harm to "music".
    /// </summary>
    static void Relate(IAudioRelationHandler handler, string key = "voice 2") =>
        AudioMaster.AddRelationship(new() { Key = key, RelatedKeys = ["song 60"], TargetChannels = ["music", "nowhere"], Handler = handler });

    sealed class Broken : IAudioRelationHandler
    {
        public void Handle(AudioRelationship relationship, AudioData src, List<AudioData> targets) => throw new InvalidOperationException("a handler fails");
    }

    void Check(float level) => Assert.Equal(level, song.Volume, 0.03f);

    [GameTheory]
    [InlineData("to its end")]
    [InlineData("until it is replaced")]
    [InlineData("until its channel is purged")]
    [InlineData("until it is stopped silently")]
    public void MusicMakesRoomForAVoiceAndComesBack(string how)
    {
        var ears = new Ears();
        // Registered first on the same key, so its exception must neither reach the caller nor
        // keep the ducking after it from running.
        Relate(new Broken());
        Relate(new AudioRelationHanderDucking());
        song.Volume = 0.8f;
        var voice = voices.Play("voice 2");
        Play.Seconds(0.25f);
        // Halfway from 0.8 to 0.4. The way back passes 0.6 as well and ends at the 0.8 set
        // beforehand, not at 1.
        Check(0.6f);
        Play.Seconds(0.5f);
        Check(0.4f);
        if (how.EndsWith("replaced", StringComparison.Ordinal)) voices.Play("other 0.1");
        else if (how.EndsWith("purged", StringComparison.Ordinal)) voices.Purge();
        else if (how.EndsWith("silently", StringComparison.Ordinal)) voice.Stop(callComplete: false);
        else Play.Seconds(1.2f);
        Play.Seconds(0.25f);
        Check(0.6f);
        Play.Seconds(0.5f);
        Check(0.8f);
        // The voice is gone by now, so what is heard is the song alone: a tone of 0.5 at volume
        // 0.8.
        Assert.Equal(0.4f, ears.Level, 0.005f);
    }

    [GameFact]
    public void MusicThatBeginsUnderAVoiceMakesRoomToo()
    {
        Relate(new AudioRelationHanderDucking());
        // Removes the constructor's song, so that the new one starts while the voice is already
        // speaking.
        music.Purge();
        voices.Play("voice 2");
        Play.Seconds(0.5f);
        var late = music.Play("song 60");
        Play.Seconds(1);
        Assert.Equal(0.4f, late.Volume, 0.03f);
        // Three seconds after the voice began: its two seconds and the half-second return are
        // over.
        Play.Seconds(1.5f);
        Assert.Equal(1, late.Volume, 0.03f);
    }

    [GameFact]
    public void SeveralVoicesHoldTheMusicDownTogether()
    {
        Relate(new AudioRelationHanderDucking());
        Relate(new AudioRelationHanderDucking { duckingVolume = 0.2f }, "deep 1");
        voices.Play("voice 2");
        Play.Seconds(1);
        // Multiple lets it sound beside the voice, and the deeper of the two duckings, 0.2,
        // decides.
        voices.Play("deep 1", AudioPlayMode.Multiple);
        Play.Seconds(0.75f);
        Check(0.2f);
        // At 1.75 seconds. The deep sound lasts until 2, so replacing the voice must not let the
        // music rise yet. At 2.75 the new voice alone holds it at 0.4.
        voices.Play("voice 2", AudioPlayMode.Interrupt); // one line after the other
        Play.Seconds(0.2f);
        Check(0.2f);
        Play.Seconds(0.8f);
        Check(0.4f);
        song.Volume = 0.7f;                              // meanwhile a parent turns the music down
        // A volume set during ducking is kept for later: the level stays at 0.4 now and returns to
        // 0.7 when the last voice is over.
        Play.Frames();
        Check(0.4f);
        Play.Seconds(2);
        Check(0.7f);
        song.Volume = 0.5f;
        Check(0.5f);
    }

    [GameFact]
    public void MusicThatRisesUnderAVoiceStaysBelowIt()
    {
        Relate(new AudioRelationHanderDucking());
        song.Monitor!.FadeOptions = new(1);
        // The restarted song fades in over a second while the voice pushes down. The 18 steps stay
        // within the voice's two seconds; for the first half second the level may reach 0.5, after
        // that no more than 0.4.
        song.ReStart();
        voices.Play("voice 2");
        for (int i = 0; i < 18; i++)
        {
            Play.Seconds(0.1f);
            Assert.InRange(song.Volume, 0, i < 5 ? 0.5f : 0.401f);
        }
        Play.Seconds(1);
        Check(1);
    }

    [GameFact]
    public void AVolumeChangesAtTheStartOrAtTheEnd()
    {
        Relate(new AudioRelationHandlerChangeVolume { targetVolume = 0.5f, fadeDuration = 1 });
        Relate(new AudioRelationHandlerChangeVolume { targetVolume = 0.1f, mode = AudioRelationHandlerChangeVolume.ChangeMode.ChangeWhileFinished });
        voices.Play("voice 2");
        Play.Seconds(1.1f);
        Check(0.5f);
        // The voice ended at 2 seconds, so at 2.1 the change bound to its end has replaced the
        // 0.5.
        Play.Seconds(1);
        Check(0.1f);
        voices.Play("voice 2");
        Play.Frames();
        voices.Play("voice 2", AudioPlayMode.Interrupt); // the first change jumps to its end
        // No frame has run since the interruption, so the jump from near 0.1 to 0.5 must happen
        // within the Play call.
        Check(0.5f);
    }

    [GameTheory]
    [InlineData(null, null, false, false)]       // beside the voice there is no music
    [InlineData(null, "music", false, true)]
    [InlineData("voices", "music", false, true)]
    [InlineData("music", "music", false, false)]
    [InlineData("music", null, true, true)]
    public void ChannelsNarrowARelationDown(string? source, string? target, bool crossChannel, bool holds)
    {
        // CrossChannel outweighs both lists: the last case holds although the voice is not on
        // "music". Without it, an empty target list means the voice's own channel, and a source
        // list has to contain that channel.
        AudioMaster.AddRelationship(new()
        {
            Key = "voice 2", RelatedKeys = ["nothing", "song 60"], CrossChannel = crossChannel, Handler = new AudioRelationHanderDucking(),
            SourceChannels = source is null ? null : [source], TargetChannels = target is null ? [] : [target],
        });
        voices.Play("voice 2");
        Play.Seconds(1);
        Check(holds ? 0.4f : 1);
        AudioMaster.RemoveRelationship("voice 2");
        // For a key without relations the result is an empty collection, not null, which
        // Assert.Empty would reject.
        Assert.Empty(AudioMaster.GetRelationships("voice 2"));
    }
}
