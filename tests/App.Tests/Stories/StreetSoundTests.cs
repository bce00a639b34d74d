/*
 * Plays clips of known length through the street's sound manager and looks, between stretches of
 * game time, at what is heard, how loud it is and which callbacks ran. Voices are found by name in
 * a SceneSoundManager and effects in the mSounds of PublicGoodsManage, so a test makes such a
 * holder before it plays a sound. The music test looks at the AudioSource components themselves.
 */
using Lumetto.Zorbly.Mellowby;
using StreetSounds = Lumetto.Zorbly.Mellowby.SoundManager;

namespace App.Tests.Stories;

public class StreetSoundTests
{
    static AudioClip Clip(string name, float seconds) => new(name, (int)(seconds * 1000), 1, 1000);

    [GameFact]
    public void OneVoiceSpeaksAtATimeAndHintsComeAgain()
    {
        var voices = new SceneObject("Voices").Add<SceneSoundManager>();
        voices.VoiceClips = [Clip("hello", 2), Clip("hint", 1)];
        var sounds = StreetSounds.Main;
        int completed = 0;
        var hello = sounds.PlayFromTemplate(SoundType.人声, "hello").OnComplete(() => completed++);
        Play.Seconds(1);
        Assert.Null(sounds.PlayFromTemplate(SoundType.人声, "hello").clip); // goes on instead
        Assert.InRange(hello.process, 0.4f, 0.6f);
        sounds.PlayTipSound("hint", NpcType.芬克, 0.5f);
        Play.Seconds(1);
        Assert.True(sounds.SoundPlaying("hint") && !sounds.SoundPlaying("hello"));
        // The hint cut the hello short, and a voice that is cut short doesn't count as completed.
        Assert.Equal(0, completed);
        Play.Seconds(3);
        Assert.False(sounds.SoundPlaying("hint"));
        // Four seconds after the request the hint is silent, at 6.8 it is heard again, and
        // StopPlayTip ends the repeats.
        Play.Seconds(2.8f);
        Assert.True(sounds.SoundPlaying("hint"));
        sounds.StopPlayTip();
        Play.Seconds(10);
        Assert.Empty(sounds.soundList);
    }

    [GameFact]
    public void WhatFollowsASoundMayEndItStartItAnewOrFail()
    {
        using var log = new LogRecorder();
        new SceneObject("Voices").Add<SceneSoundManager>().VoiceClips = [Clip("hello", 0.5f)];
        int completed = 0;
        Say();
        Play.Seconds(2);
        Assert.Equal(3, completed);
        Assert.Single(log.Errors);

        // Each callback removes the sound that is just ending and starts it again under the same
        // name. The third throws instead, so the chain ends after about 3 * 0.5 = 1.5 of the 2
        // seconds, with one logged error.
        void Say() => StreetSounds.Main.PlayFromTemplate(SoundType.人声, "hello").OnComplete(() =>
        {
            StreetSounds.Main.DestorySound("hello");
            if (++completed == 3) throw new InvalidOperationException("enough");
            Say();
        });
    }

    [GameFact]
    public void SilencedSourcesGetTheirOwnVolumeBack()
    {
        var music = new SceneObject("Music").Add<AudioSource>();
        music.Volume = 0.3f;
        new SceneObject("Goods").Add<PublicGoodsManage>().mSounds = new() { SoundClips = [Clip("late", 5)] };
        Play.Frames(2);
        StreetSounds.Main.IsStopAllSound(true);
        var late = StreetSounds.Main.PlayFromTemplate(SoundType.音效, "late");
        Assert.Equal((0, 0), (music.Volume, late.audioSource!.Volume));
        var latest = new SceneObject("Bell").Add(new AudioSource { Volume = 0.5f });
        // Silencing a second time must catch the new source without taking the 0 of the others for
        // their own volume.
        StreetSounds.Main.IsStopAllSound(true);
        Assert.Equal(0, latest.Volume);
        StreetSounds.Main.IsStopAllSound(false);
        Assert.Equal((0.3f, 1f, 0.5f), (music.Volume, late.audioSource!.Volume, latest.Volume));
    }

    [GameFact]
    public void MusicChangesThereAndBack()
    {
        var (day, evening) = (Clip("day", 60), Clip("evening", 60));
        var place = new SceneObject("Music");
        place.Add<AudioSource>().Clip = day;
        var music = place.Add<SceneSoundManager>();
        music.FadeChangeBGM(evening, 1);
        Play.Seconds(0.5f);
        // Halfway through the fade of one second, the old and the new music each have a source.
        Assert.Equal(2, place.GetAll<AudioSource>().Count());
        Play.Seconds(1);
        var left = Assert.Single(place.GetAll<AudioSource>());
        Assert.Equal((evening, 1f, true), (left.Clip, left.Volume, left.IsPlaying));
        music.BackToLastBGM();
        Assert.Equal((day, true), (left.Clip, left.IsPlaying));
        // Going back swaps the two, so a second call returns to evening.
        music.BackToLastBGM();
        Assert.Equal(evening, left.Clip);
    }
}
