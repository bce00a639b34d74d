/*
 * Checks two lists of sounds, XSoundManager and SoundManager: when completion is told, what is
 * removed by name or tag, and which clock a sound follows. Most of the risk lies in completion
 * handlers that call back into the list while it is ending a sound, so several tests do just that.
 */
using X_Basic;

namespace App.Tests.Audio;

public class SoundListTests
{
    /// <summary>
    /// Shared by the tests, so no list may destroy the clip along with a sound.
    /// </summary>
    static readonly AudioClip quarter = PackedTones.Clip("quarter", 0.25f);

    [GameFact]
    public void TheNextSoundStartsWhereTheLastOneEnds()
    {
        var ears = new Ears();
        var left = new List<int>();
        PlayNext();
        Play.Seconds(2);
        Assert.Equal([0, 0, 0], left);
        Assert.Equal(0.75f, ears.Heard, 0.02f);
        Assert.Empty(XSoundManager.Main.Object.GetAll<AudioSource>());

        // Starts the next sound from within the end of the last. The ended one must be off the
        // list by then, so each count is 0, and three quarters of a second are heard in all.
        void PlayNext() => XSoundManager.Main.PlaySound(quarter, "step")!.OnComplete(() =>
        {
            left.Add(XSoundManager.Main.SearchSound("step").Count);
            if (left.Count < 3) PlayNext();
        });
    }

    /// <summary>What is left of "bgm_1", "bgm_2" and "pop" with the tag "x", and whose completion was told.</summary>
    [GameTheory]
    [InlineData("by name", "pop", "bgm_1 bgm_2")]
    [InlineData("by name silently", "pop", "")]
    [InlineData("by tag", "bgm_1 bgm_2", "pop")]
    [InlineData("all", "", "")]
    public void SoundsAreEndedByNameOrTag(string way, string left, string told)
    {
        var ends = new List<string>();
        var manager = SoundManager.Main;
        // Looped, so none ends by itself in the second that follows. "pop" alone carries the tag.
        foreach (string name in (string[])["bgm_1", "bgm_2", "pop"])
            manager.PlaySound(quarter, name).SetLoop().SetID(name == "pop" ? "x" : "").OnComplete(() =>
            {
                ends.Add(name);
                // Asks for the removal of a sound that is just being removed; its end must still
                // be told only once.
                manager.DestorySound(name); // once is enough
            });
        Play.Seconds(1);
        Assert.Empty(ends);
        if (way == "by name") manager.DestorySound("bgm");
        else if (way == "by name silently") manager.DestorySoundNoAction("bgm");
        else if (way == "by tag") manager.DestorySoundByID("x");
        else manager.ClearSound();
        // An empty name finds every sound left in the list.
        Assert.Equal(left, string.Join(' ', manager.SearchSound("").Select(static sound => sound.name)));
        Assert.Equal(told, string.Join(' ', ends));
    }

    [GameFact]
    public void OnlyGameTimeStandsStill()
    {
        Time.Scale = 0;
        var real = SoundManager.Main.PlaySound(quarter, "real");
        var game = SoundManager.Main.PlaySound(quarter, "game", isScaleTime: true);
        Play.Seconds(0.5f);
        // With game time at a standstill the sound on real time has ended and left, while the
        // other has not moved on.
        Assert.Equal([game], SoundManager.Main.SearchSound(""));
        Assert.True(real.playTime >= 0.25f);
    }

    [GameFact]
    public void WithoutAClipOneListCompletesAndTheOtherRefuses()
    {
        bool isComplete = false;
        // The handler is attached after PlaySound returns, so a missing clip may complete only
        // later, by the next frame.
        SoundManager.Main.PlaySound(null, "none").OnComplete(() => isComplete = true);
        Play.Frames();
        Assert.True(isComplete);
        Assert.Null(XSoundManager.Main.PlaySound(null, "none"));
    }
}
