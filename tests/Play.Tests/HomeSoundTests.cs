using Host;
using Lumetto.Yiro;

namespace Play.Tests;

/// <summary>What home sounds like.</summary>
public class HomeSoundTests
{
    readonly List<float> heard = [];

    [GameFact]
    public void MusicPlaysOnBelowAChildThatPressesEverything()
    {
        using var log = new LogRecorder();
        Folders.Persistent = Directory.CreateTempSubdirectory().FullName;
        var host = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, "en", "a test"));
        AndroidHost.Handler = host.Call;
        Scenes.ReadBuild();
        Scenes.Load(0);
        Testing.Play.Until(static () => SceneObject.First<PlayButton>() is { Reacts: true }, "home is reached");
        Testing.Play.Seconds(3);
        Audio.Rendered += samples => heard.AddRange(samples);

        float music = Loudness(4);
        Assert.InRange(music, 0.01f, 0.2f);

        heard.Clear();
        var buttons = SceneObject.All<PlayButton>();
        for (int press = 0; press < 40; press++)
        {
            // Down on all of them at once, ten times a second, and never quite a click.
            for (int finger = 0; finger < buttons.Count; finger++) Touch(finger, TouchPhase.Began, buttons[finger].Transform.Position);
            Testing.Play.Frames(3);
            for (int finger = 0; finger < buttons.Count; finger++) Touch(finger, TouchPhase.Ended, new(5, 5, 0));
            Testing.Play.Frames(3);
        }
        Assert.InRange(Loudness(0), music * 1.2f, 0.15f);
        Assert.True(heard.Max(Math.Abs) <= 1);

        Testing.Play.Seconds(2);
        heard.Clear();
        Assert.InRange(Loudness(4), music / 2, music * 2);
        Directory.Delete(Folders.Persistent, recursive: true);
    }

    static void Touch(int finger, TouchPhase phase, Vector3 place) => InputFeed.Touch(finger, phase, new(place.X, place.Y));

    /// <summary>The mean level of what was heard, after so many more seconds.</summary>
    float Loudness(float seconds)
    {
        Testing.Play.Seconds(seconds);
        return MathF.Sqrt(heard.Average(static sample => sample * sample));
    }
}
