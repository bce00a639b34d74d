/*
 * Checks music that runs for long: layered tracks of which one is heard, and the background music
 * of BGMPlayer. Both halves start tones of known loudness, let game time pass and compare the
 * rendered level at chosen moments with the fade expected there. A loud tone renders at 0.5 and
 * the soft one at 0.1, so a level tells how far a fade has come. The ears field exists before a
 * test body starts its music and so hears it from the beginning.
 */
using Lumetto.Yiro;
#pragma warning disable CS0618 // older games still play their music this way

namespace App.Tests.Audio;

public class MusicTests
{
    readonly Ears ears = new();

    // ---- layers ----

    AudioChannel Layers() => AudioMaster.Create("layers", new Tones());

    [GameFact]
    public void LayersStayTogetherToTheSampleAndOneIsHeard()
    {
        // Up and down by the same wave: any distance between the two would be heard.
        var channel = Layers();
        // "wave 1" and "wave 1.0" are different keys for waves of the same length, which lets one
        // wave stand in two layers.
        var music = channel.StartMultiTrack(["wave 1", "wave 1.0", "loud 1"]);
        Play.Frames();
        Assert.Equal(0, ears.Level, 0.01f);
        Play.Seconds(0.5f);
        // Starting fades in over a second, so half a second gives half the volume. SwitchTrack
        // takes a second too, which the 1.1 seconds below outlast.
        Assert.Equal(0.5f, music.Volume, 0.02f);
        music.SwitchTrack(2);
        Play.Seconds(1.1f);
        Assert.Equal([0, 0, 1], channel.AudioDataList.Select(static track => track.Volume));
        Assert.Single(channel.AudioDataList.Select(static track => track.Source!.Position).Distinct());
        // The one-second layers repeat several times here, so a drift that grows with each round
        // would show.
        Play.Seconds(10);
        Assert.Single(channel.AudioDataList.Select(static track => track.Source!.Position).Distinct());

        channel.Volume = 0.5f;
        Play.Frames(2);
        Assert.Equal(0.25f, ears.Level, 0.001f);
        music.Dispose();
        Play.Seconds(0.1f);
        Assert.Empty(channel.AudioDataList);
        // The ?? yields null only when neither object is found, so one assertion covers both.
        Assert.Null(SceneObject.Find("Audio") ?? SceneObject.Find("MultiTrackAudio"));
    }

    /// <summary>Half a second after it is told to be silent, and once it is told to go on.</summary>
    [GameTheory]
    [InlineData("pause", 0.25f)]
    [InlineData("pause at once", 0)]
    [InlineData("stop", 0.25f)]
    [InlineData("stop at once", 0)]
    public void LayersFallSilentAndComeBack(string way, float half)
    {
        var music = Layers().StartMultiTrack(["loud 1", "wave 1"]);
        // Lets the opening fade finish, so that the fall starts from the full 0.5 and is at 0.25
        // half a second later.
        Play.Seconds(1.5f);
        bool atOnce = way.EndsWith("at once", StringComparison.Ordinal), pauses = way.StartsWith("pause", StringComparison.Ordinal);
        if (pauses) music.Pause(atOnce);
        else music.Stop(atOnce);
        Play.Seconds(0.5f);
        Assert.Equal(half, ears.Level, 0.02f);
        Play.Seconds(1);
        Assert.Equal(0, ears.Level);
        if (pauses) music.UnPause();
        else music.Play();
        Play.Seconds(1.1f);
        Assert.Equal(0.5f, ears.Level, 0.001f);
    }

    // ---- background music ----

    /// <summary>Levels a frame, half a second and a good second after the last thing that was asked for.</summary>
    [GameTheory]
    [InlineData("a", 0.5f, 0.5f, 0.5f)]
    [InlineData("a:2", 0, 0.125f, 0.275f)]
    [InlineData("a, quiet:1", 0.5f, 0.3f, 0.1f)]
    [InlineData("a, stop", 0.5f, 0.25f, 0)]
    [InlineData("a, stop:0", 0, 0, 0)]
    [InlineData("a, stop:0, a", 0.5f, 0.5f, 0.5f)]
    [InlineData("a, stop:0, on", 0, 0.25f, 0.5f)]
    [InlineData("a, quiet, a", 0.1f, 0.3f, 0.5f)]
    [InlineData("a, half", 0.25f, 0.25f, 0.25f)]
    public void MusicFades(string asked, float frame, float half, float second)
    {
        AudioMaster.DefaultAudioLoader = new Tones();
        foreach (string step in asked.Split(", "))
        {
            // Outlasts the fades of the step before, so the measured levels belong to the last
            // step alone.
            Play.Seconds(2);
            string[] words = step.Split(':');
            // A step without a number passes 1. As a first piece, "a" is at full level after a
            // frame, whereas "a:2" rises from silence: 0.5 × 0.5 / 2 = 0.125 after half a second,
            // and 0.275 after 1.1.
            float fade = words.Length > 1 ? float.Parse(words[1]) : 1;
            if (words[0] == "stop") BGMPlayer.Ins.Stop(fade);
            else if (words[0] == "on") BGMPlayer.Ins.Play(fade);
            else if (words[0] == "half") BGMPlayer.Ins.Volume = 0.5f;
            else BGMPlayer.Ins.Play(words[0] == "a" ? "loud 1" : "soft 1", fade);
        }
        Play.Frames();
        Assert.Equal(frame, ears.Level, 0.02f);
        Play.Seconds(0.5f);
        // Halfway through a one-second change from loud to soft, both halves sound: 0.25 + 0.05 =
        // 0.3.
        Assert.Equal(half, ears.Level, 0.02f);
        Play.Seconds(0.6f);
        Assert.Equal(second, ears.Level, 0.02f);
    }

    [GameFact]
    public void TwoPiecesAreKeptAndOutliveTheScene()
    {
        AudioMaster.DefaultAudioLoader = new Tones();
        Scenes.Build.Add(SceneSource.InCode("next", static () => { }));
        var player = BGMPlayer.Ins;
        foreach (string key in (string[])["a", "b", "a"]) player.Play(key);
        // The second request for a reuses the kept one, so no third entry appears.
        Assert.Equal(["a", "b"], player.Channel!.AudioDataList.Select(static music => music.Key));
        Scenes.Load("next");
        // Longer than the tone itself, so the piece must repeat as well as survive the scene
        // change.
        Play.Seconds(2);
        Assert.True(player.IsPlaying);
        player.Play("c");
        // Two pieces are the limit: c pushes out b, which was not playing, and a stays to fade
        // out.
        Assert.Equal("a c", string.Join(' ', player.Channel.AudioDataList.Select(static music => music.Key)));
        // Destroying the player's object has to release its channel, or the name would stay taken.
        player.Object.DestroyNow();
        Assert.False(AudioMaster.HasChannel("yiro.bgmplayer"));
    }
}
