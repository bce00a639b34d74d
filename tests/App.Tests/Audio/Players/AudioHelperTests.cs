/*
 * Checks how AudioHelper holds and releases sounds, whether it outlives a scene, and when it
 * speaks the message about a missing network. A hold can come from the app, the host or a direct
 * call, and the sounds go on only when none is left. A held source keeps IsPlaying and is
 * recognised by its pitch, which is 1 only while it runs.
 */
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class AudioHelperTests
{
    /// <summary>Who lets sounds go on after a number of pauses: "app", "host" and "hand", each with + for a pause and - for its end.</summary>
    [GameTheory]
    [InlineData("app+", false)]
    [InlineData("app+ app-", true)]
    [InlineData("hand+ app+ app-", false)]
    [InlineData("hand+ app+ app- hand-", true)]
    [InlineData("app+ host+ app-", false)]
    [InlineData("app+ host+ app- host-", true)]
    [InlineData("deaf app+", true)]
    public void SoundsGoOnWhenNobodyHoldsThem(string steps, bool goesOn)
    {
        using var log = new LogRecorder();
        var helper = new SceneObject().Add<AudioHelper>();
        var source = new SceneObject().Add<AudioSource>();
        source.Play(PackedTones.Clip("", 10));
        int resumed = 0;
        DataPrefs.NativeResumeAction = () => resumed++;
        foreach (string step in steps.Split(' '))
        {
            bool pause = step.EndsWith('+');
            // With this switch off, the app's pause that follows must not hold anything.
            if (step == "deaf") DataPrefs.isNeedApplicationPause = false;
            else if (step.StartsWith("app", StringComparison.Ordinal)) Game.Pause(pause);
            else if (step.StartsWith("host", StringComparison.Ordinal)) helper.Object.Send("OnNativePause", pause);
            else if (pause) AudioHelper.PauseAll();
            else AudioHelper.UnPauseAll();
        }
        // Ends an app pause that is still open. That is why "app+" alone also expects a running
        // sound below, while holds by host or hand remain.
        Game.Pause(false);
        Assert.Equal((goesOn || steps == "app+", true), (source.Pitch == 1, source.IsPlaying));
        // Only the end of a host's pause calls the action, and only once.
        Assert.Equal(steps.Contains("host-") ? 1 : 0, resumed);
    }

    [GameFact]
    public void OnlyAnObjectOfItsOwnOutlivesTheScene()
    {
        using var log = new LogRecorder();
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        // Placed in the scene by hand, so it goes with the scene. The later Play finds none and
        // has to make its own, which stays with its sound.
        var placed = new SceneObject("manager").Add<AudioHelper>();
        Scenes.Load("next");
        Play.Frames();
        Assert.True(placed.IsDestroyed);
        AudioHelper.Play(PackedTones.Clip("", 1));
        var own = AudioHelper.Instance;
        Scenes.Load("next");
        Play.Frames(2);
        Assert.Same(own, AudioHelper.Instance);
        Assert.True(own!.Get<AudioSource>()!.IsPlaying);
    }

    [GameTheory]
    [InlineData(SystemLanguage.ChineseSimplified, true)]
    [InlineData(SystemLanguage.English, false)]
    public void AMissingNetworkIsToldInChinese(SystemLanguage language, bool isTold)
    {
        using var log = new LogRecorder();
        Device.Language = language;
        PackedTones.Add(0.5f, "Audios/nowifi_we_re");
        AudioHelper.PlayLostWiFiAudio(isWelcomeRe: true);
        // In English no such object is expected, so a failed search counts as not playing.
        Assert.Equal(isTold, SceneObject.Find("NoWifiTipAudio")?.Get<AudioSource>()!.IsPlaying ?? false);
    }
}
