/*
 * Covers two sound managers: XSoundControl, which plays clips by name and ends them by kind, and
 * the one for little games, which finds clips by enum value and language. Each is authored on a
 * template and copied before use. Clip lengths matter, as they decide what still plays when a test
 * looks.
 */
using App.Tests.Audio;
using Lumetto.Zorbly.LittleGame;
using Lumetto.Zorbly.X;
using GameSounds = Lumetto.Zorbly.LittleGame.SoundManager;

namespace App.Tests.Kit;

public class KitSoundTests
{
    static AudioClip Clip(string name, float seconds = 1) => PackedTones.Clip(name, seconds);

    /// <summary>What small games call their sounds.</summary>
    enum VoiceType { hello, bye }
    /// <summary>
    /// The member's name is the key: song matches the last text given for the clip in Manager.
    /// </summary>
    enum MusiceType { song }

    [GameFact]
    public void EffectsVoicesAndMusicPlayByNameAndEndByKind()
    {
        var scene = SceneObject.NewTemplate("Sounds");
        var authored = scene.Add<XSoundControl>();
        authored._soundList = [Clip("pop"), Clip("song")];
        authored._voiceList = [Clip("hello", 2)];
        var sounds = scene.Copy().Get<XSoundControl>()!;

        Assert.Equal(0.4f, sounds.PlaySound("pop")!.audioSource!.Volume);
        // The first pop still plays, so without repeating there is no second one and null comes
        // back.
        Assert.Null(sounds.PlaySound("pop", isRepeat: false));
        sounds.PlayVoice("hello", "");
        sounds.PlayBgSound("song");
        Play.Seconds(0.3f);
        Assert.Single(sounds.GetSoundsById("背景"));
        // Only the voice goes. Its clip lasts two seconds and would still be heard at 0.3, as the
        // effect and the music are.
        sounds.DestroyAllSound(SoundType.人声);
        Assert.Equal((true, false, true), (sounds.IsPlaying("pop"), sounds.IsPlaying("hello"), sounds.IsPlaying("背景音乐")));

        sounds.IsPlayBgSound(true);
        // The later call wins, though it comes before the first has had a frame.
        sounds.IsPlayBgSound(false); // at once
        Play.Seconds(1);
        Assert.False(sounds.IsPlaying("背景音乐"));
        Assert.Throws<KeyNotFoundException>(() => sounds.PlaySound("missing"));
        // A null name is let pass with null, while an unknown one throws.
        Assert.Null(sounds.PlaySound(null));
        sounds.PlayVoice(Clip("nameless"), null);
        Assert.True(sounds.IsPlaying("nameless"));
    }

    static GameSounds Manager(string language)
    {
        // Set before the copy is made, so the manager wakes with this language.
        SystemData.LANGUAGE = language;
        var scene = SceneObject.NewTemplate("Sounds");
        scene.Add<GameSounds>()._soundConfig = new()
        {
            _bgSoundVolume = 0.5f,
            _voiceList = [new(Clip("v1", 0.5f), "", "hello"), new(Clip("v2", 0.5f), "", "bye")],
            _musiceList = [new(Clip("m"), "", "song")],
            _languageAudioClipList = [new("en") { _audioClipList = [Clip("v1", 0.75f), Clip("v2", 0.75f)] }],
        };
        return scene.Copy().Get<GameSounds>()!;
    }

    [GameTheory]
    [InlineData("zh", 0.5f)]
    [InlineData("zht", 0.5f)]
    [InlineData("fr", 0.75f)]
    public void VoicesSpeakTheChildsLanguage(string language, float seconds) =>
        Assert.Equal(seconds, Manager(language).GetSoundLength(VoiceType.hello), 0.01f);

    [GameFact]
    public void OneVoiceAtATimeWhoseTimeAlsoRunsWhileItIsPaused()
    {
        var manager = Manager("zh");
        List<string> ends = [];
        manager.PlayVoice(VoiceType.hello)!.OnComplete(() => ends.Add("hello"));
        manager.PlayVoice(VoiceType.bye)!.OnComplete(() => ends.Add($"bye {manager.IsPlaying(VoiceType.bye)}"));
        // The second voice ends the first, whose callback runs inside that call, before any frame.
        Assert.Equal(["hello"], ends);
        Assert.Equal(0.5f, manager.PlayMusic(MusiceType.song)!.audioSource!.Volume);
        Play.Frames(2);
        manager.PauseAllSound();
        Play.Seconds(3);
        // The voice of 0.5 seconds ends on time although all is paused, and no longer counts as
        // playing when its callback runs.
        Assert.Equal(["hello", "bye False"], ends);
        manager.ResumeAllSound();
        Assert.True(manager.IsPlaying(MusiceType.song));
        manager.Object.DestroyNow();
        // Instance must not hand out the destroyed manager.
        Assert.NotSame(manager, GameSounds.Instance);
    }
}
