/*
 * Runs a timeline with one track that shows a lamp and one that sounds a horn, and follows both
 * through playing, pausing, jumping and deactivation. Tracks find their objects through
 * SetBinding, by track name. Each step lets game time pass and then compares what the lamp and
 * horn are doing.
 */
namespace Engine.Tests.Timelines;

public class CueTests
{
    static CueTrack Track(string name, params Part[] clips) => new()
    {
        Name = name,
        Clips = [.. clips.Select(static clip => new TimelineClip { Start = clip.Start, Length = clip.Length, Content = new CueClip { Cue = clip.Cue } })],
    };

    [GameFact]
    public void ThingsAreThereAndHeardInTheirTimes()
    {
        var player = new SceneObject("Player").Add<TimelinePlayer>();
        var (lamp, horn) = (new SceneObject("Lamp"), new SceneObject("Horn").Add<AudioSource>());
        var toot = new AudioClip("toot", Mixer.Rate * 5, 1, Mixer.Rate);
        // The lamp is due from 1 to 2 s, the horn from 1 to 3 s in two cues, the second at half
        // volume. The sound lasts 5 s, longer than either cue.
        player.Timeline = new() { Tracks = [Track("lamp", new Part(1, 1, new ShowCue())), Track("horn", new Part(1, 1, new SoundCue { Sound = toot }), new Part(2, 1, new SoundCue { Sound = toot, Volume = 0.5f }))] };
        player.SetBinding("lamp", lamp);
        player.SetBinding("horn", horn);
        (bool, bool) Now() => (lamp.Active, horn.IsPlaying);

        Play.Seconds(0.5f);
        Assert.Equal((false, false), Now());
        Play.Seconds(1);
        Assert.Equal((true, true), Now());
        player.Pause();
        Play.Seconds(3);
        // A pause leaves the lamp showing but stops the horn.
        Assert.Equal((true, false), Now());
        player.Play();
        Play.Frames(2);
        Assert.Equal((true, true), Now());
        Play.Seconds(1);
        Assert.Equal((false, true, 0.5f), (lamp.Active, horn.IsPlaying, horn.Volume)); // one sound right after the other
        // Jumping back into the first cue must also place its sound: 1.6 - 1 = 0.6.
        player.Graph!.Time = 1.6f;
        Play.Frames(2);
        Assert.True(lamp.Active);
        Assert.Equal(0.6f, horn.Position, 0.1f); // in the middle of the first one
        player.Object.Active = false;
        Play.Seconds(0.1f);
        Assert.Equal((false, false), Now());
    }

    readonly record struct Part(float Start, float Length, TimelineCue Cue);
}
