/*
 * Listens to the whole app and checks how loud it is, what the finch says and what falls silent
 * while it asks a question. The tests append the rendered samples to heard, and Loudness lets time
 * pass and then takes the level of all that has gathered. The list therefore has to be cleared
 * before each new measurement, or earlier sound would count as well.
 */
using Host;
using Lumetto.CodingTools;
using Lumetto.Framework.Android;
using Lumetto.Product;
using Lumetto.Yiro;
using Zorbly.Home;
using Zorbly.Street;

namespace Play.Tests;

/// <summary>What home sounds like.</summary>
public class HomeSoundTests
{
    readonly List<float> heard = [];

    [GameFact]
    public void MusicPlaysOnBelowAChildThatPressesEverything()
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        Until(static () => SceneObject.First<PlayButton>() is { Reacts: true }, "home is reached");
        Seconds(8); // the finch has greeted
        Audio.Rendered += samples => heard.AddRange(samples);

        // The music alone is the measure for the two later levels.
        float music = Loudness(4);
        Assert.InRange(music, 0.01f, 0.2f);

        heard.Clear();
        var buttons = SceneObject.All<PlayButton>();
        for (int press = 0; press < 40; press++)
        {
            // Down on all of them at once, ten times a second, and never quite a click.
            for (int finger = 0; finger < buttons.Count; finger++) Touch(finger, TouchPhase.Began, buttons[finger].Transform.Position);
            Frames(3);
            // The fingers are lifted in the corner, away from where they went down, so a press
            // never becomes a click.
            for (int finger = 0; finger < buttons.Count; finger++) Touch(finger, TouchPhase.Ended, new(5, 5, 0));
            Frames(3);
        }
        // No more time passes here: the 40 presses of 6 frames have already gathered four seconds.
        // Their sounds must be heard above the music without growing too loud.
        Assert.InRange(Loudness(0), music * 1.2f, 0.15f);
        Assert.True(heard.Max(Math.Abs) <= 1);

        // The sounds of the last presses get time to fade before the music is measured again.
        Seconds(2);
        heard.Clear();
        Assert.InRange(Loudness(4), music / 2, music * 2);
    }

    [GameFact]
    public void TheFinchGreetsAndGoesOnInviting()
    {
        using var log = new LogRecorder();
        var said = new List<string>();
        WholeApp.Start();
        Until(static () => Scenes.Active.BuildIndex == 1, "home is reached");
        for (int frame = 0; frame < 60 * 150; frame++)
        {
            Frames();
            // A line is noted when it differs from the last one noted, so one that lasts for many
            // frames counts once.
            if (LmAudio.Voice.CurrentAudio is { IsPlaying: true, Key: { } key } && (said.Count == 0 || said[^1] != key)) said.Add(key);
        }
        Assert.Equal(["home_hello", "home_choose", "home_tap", "home_choose", "home_more", "home_tap"], said.Select(Path.GetFileName));
        log.HasNoErrors();
    }

    /// <summary>For those who can't read. All else is silent meanwhile, also the film that follows the one on the screen.</summary>
    [GameTheory, InlineData(false), InlineData(true)]
    public void TheQuestionWhetherToLeaveIsAskedAloud(bool inFilm)
    {
        WholeApp.Start();
        Until(static () => SceneObject.First<PlayButton>() is { Reacts: true }, "home is reached");
        if (inFilm)
        {
            SceneObject.First<MainScene>()!.ClickStreet();
            Until(static () => SceneObject.First<StreetDoor>() is not null, "the street is reached");
            Road.To(SceneObject.All<StreetDoor>().Find(static door => door.OpensItself)!.Scene, opensItself: true);
            Until(static () => VideoPlayerManager.Ins is { CurrentVideoPlayer.Position: > 3 }, "the first film plays");
        }
        var host = new DesktopHost(new(Folders.Persistent, Folders.Streaming, "en", "a test")) { Asking = static () => FinchVoice.Ask("leave_ask") };
        AndroidHost.Handler = host.Call;
        // The host may not close yet: this call is what makes the finch ask and home stand still.
        Assert.False(host.MayClose());
        Until(static () => NativePluginEventHandler.IsHeld, "home stands still");
        // A few frames let the sound already under way run out, so that the first sample that
        // isn't zero belongs to the finch.
        Frames(6);
        Audio.Rendered += samples => heard.AddRange(samples);
        Until(() => heard.Exists(static sample => sample != 0), "the finch asks");
        heard.Clear();
        Assert.InRange(Loudness(0.5f), 0.02f, 0.5f);
        Seconds(3);
        heard.Clear();
        // The question is over, and now nothing may sound. In the film this takes 15 seconds, long
        // enough for a following film to give itself away.
        Assert.Equal(0, Loudness(inFilm ? 15 : 0.5f), 0.0001f);
        Activity.BackPressed();
        Until(static () => !NativePluginEventHandler.IsHeld, "the game goes on");
        heard.Clear();
        // After the way back the game has to be heard again, not just go on.
        Assert.InRange(Loudness(4), 0.005f, 0.2f);
    }

    static void Touch(int finger, TouchPhase phase, Vector3 place) => InputFeed.Touch(finger, phase, new(place.X, place.Y));

    /// <summary>The mean level of what was heard, after so many more seconds.</summary>
    float Loudness(float seconds)
    {
        // The list must have received something by the end of this wait, as Average throws on an
        // empty one.
        Seconds(seconds);
        return MathF.Sqrt(heard.Average(static sample => sample * sample));
    }
}
