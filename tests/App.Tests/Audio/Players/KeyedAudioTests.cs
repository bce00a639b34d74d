/*
 * Checks how keyed sounds are stopped, which manager counts as the instance, and how the end of a
 * source is told. The manager keeps its sounds as child objects named by key, so plain named
 * objects are enough to test the stopping.
 */
using Slinkvale;

namespace App.Tests.Audio;

public class KeyedAudioTests
{
    [GameTheory]
    [InlineData("all of a key", "other")]
    [InlineData("the last of a key", "k k other")]
    [InlineData("all", "")]
    public void SoundsStopByTheirKey(string way, string left)
    {
        // Even a key without a sound brings the manager into being, and the next line needs it.
        AudioManager.Play("nothing");
        var home = AudioManager.Instance!.Transform;
        foreach (string key in (string[])["k", "k", "other", "k"]) _ = new SceneObject(key, home);
        // Stopping one takes the latest: from "k k other k" the last "k" goes and "k k other" is
        // left.
        if (way == "all") AudioManager.StopAll();
        else AudioManager.Stop("k", stopAllWithSameKey: way == "all of a key");
        Assert.Equal(left, string.Join(' ', home.Children.Select(static child => child.Object.Name)));
    }

    [GameFact]
    public void TheFirstManagerStaysTheOne()
    {
        var first = new SceneObject().Add<AudioManager>();
        var second = new SceneObject().Add<AudioManager>();
        // The end of a manager that is not the instance must leave the instance alone.
        second.Object.DestroyNow();
        Assert.Same(first, AudioManager.Instance);
        first.Object.DestroyNow();
        Assert.Null(AudioManager.Instance);
    }

    [GameTheory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void TheEndOfASoundIsToldOnce(bool autoDestroy, int told)
    {
        int ends = 0;
        var source = new SceneObject().Add<AudioSource>();
        var control = source.Add<AudioControl>();
        control.autoDestroy = autoDestroy;
        control.OnComplete += (_, _) => ends++;
        source.Play(PackedTones.Clip("", 0.25f));
        Play.Seconds(0.2f);
        Assert.False(control.IsDestroyed);
        Play.Seconds(0.2f);
        // With autoDestroy the whole object goes and nothing is told; without it only the control
        // goes, after telling once.
        Assert.Equal((told, true, autoDestroy), (ends, control.IsDestroyed, source.Object.IsDestroyed));
    }
}
