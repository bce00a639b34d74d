/*
 * Exercises the toolkit's extension calls for music, voice and sound and the three static
 * AudioManager channels on which they play. Clips come straight from PackedTones, by key from the
 * packed content, or from the list of SceneAudioManager. Playing names what plays at the moment,
 * and ears measures the level, which shows whether the names tell the truth.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class ToolkitAudioTests
{
    readonly Ears ears = new();
    /// <summary>
    /// The calls are extension methods, so they accept a null receiver; none of them may need a
    /// component.
    /// </summary>
    readonly Component? nobody = null;

    /// <summary>
    /// Goes by channel and not by the order of asking, so "s v m" is listed as "m v s".
    /// </summary>
    static string Playing() => string.Join(' ', new[] { AudioManager.Bgm, AudioManager.Voice, AudioManager.Sound }
        .SelectMany(static channel => channel.AudioDataList).Where(static audio => audio.IsPlaying).Select(static audio => audio.Key));

    /// <summary>"2" begins a second clip, and a small letter stands for the kind.</summary>
    [GameTheory]
    [InlineData("s s s s s s", "s")]
    [InlineData("s s2 s", "s s2")]
    [InlineData("v v2", "v2")]
    [InlineData("m m2", "m")]
    [InlineData("s v m", "m v s")]
    public void EachKindHasItsRule(string asked, string expected)
    {
        var clips = new Dictionary<string, AudioClip>();
        foreach (string name in asked.Split(' '))
        {
            // The same name gives the same clip object, so "s s" is one clip asked for twice and
            // not two clips of equal name.
            if (!clips.TryGetValue(name, out var clip)) clips[name] = clip = PackedTones.Clip(name, 1, 0.1f);
            if (name[0] == 's') nobody.PlaySound(clip);
            else if (name[0] == 'v') nobody.PlayVoice(clip);
            else nobody.PlayBgm(clip);
        }
        Play.Seconds(0.2f);
        // A sound that already plays isn't doubled, different sounds play side by side, a new
        // voice replaces the old one, and music that plays keeps its place.
        Assert.Equal(expected, Playing());
        // Each clip has a level of 0.1, so a clip that played twice under one key would show here.
        Assert.Equal(0.1f * expected.Split(' ').Length, ears.Level, 0.001f);
        Play.Seconds(1);
        // After 1.2 s the clips of 1 s are over; only music starts anew.
        Assert.Equal(expected.Contains('m') ? "m" : "", Playing());
    }

    [GameTheory]
    [InlineData("now")]
    [InlineData("when loaded")]
    [InlineData("awaited")]
    public void KeysAreLoadedFromTheContent(string way)
    {
        using var log = new LogRecorder();
        Device.Language = SystemLanguage.French;
        PackedTones.Add(0.5f, "sound/effects/pop", "sound/voice/en/hi", "sound/voice/zh/hi", "sound/voice/zh/only");
        // French has no voices here: English is taken first, then Chinese, and a key that neither
        // has still gets the Chinese path.
        Assert.Equal(["en/hi", "zh/only", "zh/nobody"], new[] { "hi", "only", "nobody" }.Select(AudioBehaviourExtension.CheckVoiceKey));
        Device.Language = SystemLanguage.ChineseTraditional;
        Assert.Equal("sound/voice/zh/hi.wav", ContentCatalogManager.LoadAssetSync<AudioClip>(AudioBehaviourExtension.CheckVoiceKey("hi")).Result?.Source);
        Device.Language = SystemLanguage.French;
        Task<AudioData>? failing = null;
        // The missing key comes second and must not keep "pop" or the voice after it from playing.
        foreach (string key in (string[])["effects/pop", "effects/missing"])
        {
            if (way == "now") nobody.PlaySoundSync(key);
            else if (way == "when loaded") nobody.PlaySound(key);
            else failing = nobody.PlaySoundAsync(key);
        }
        if (way == "now") nobody.PlayVoiceSync("hi");
        else nobody.PlayVoice("hi");
        // On a busy machine one may be over before the other is loaded.
        HashSet<string> heard = [];
        Play.Until(() =>
        {
            heard.UnionWith(Playing().Split(' '));
            return heard.IsSupersetOf(["hi", "pop"]);
        }, "both are heard");
        // Only the awaited way hands out a task, which has to fail for the missing key.
        if (way != "awaited") return;
        Play.Until(() => failing!.IsCompleted, "the missing one is told");
        Assert.True(failing!.IsFaulted);
    }

    [GameTheory]
    [InlineData(AudioType.Null, "")]
    [InlineData(AudioType.Bgm, "v s")]
    [InlineData(AudioType.Voice, "m s")]
    [InlineData(AudioType.Sound, "m v")]
    [InlineData((AudioType)7, "m v s")]
    public void AKindIsRuledAsAWhole(AudioType kind, string others)
    {
        // Clips of 5 s, so that none ends by itself while the test runs.
        nobody.PlayBgm(PackedTones.Clip("m", 5));
        nobody.PlayVoice(PackedTones.Clip("v", 5));
        nobody.PlaySound(PackedTones.Clip("s", 5));
        // Null touches no channel, and 7 touches all three.
        nobody.PauseAllAudio(kind);
        Assert.Equal(others, Playing());
        nobody.SetAudioChannelMute(kind);
        nobody.SetAudioChannelVolume(kind, 0.2f);
        SceneObject.First<AudioManager>()!.Object.DestroyNow(); // as at the end of the scene
        foreach (var channel in (AudioChannel[])[AudioManager.Bgm, AudioManager.Voice, AudioManager.Sound])
            Assert.Equal((false, false, 1), (channel.IsPaused, channel.Mute, channel.Volume));
        // Without its manager a channel loses pause, mute and volume, so what was paused plays on.
        Assert.Equal("m v s", Playing());
        nobody.DestroyAllAudio(kind);
        Assert.Equal(others, Playing());
    }

    [GameFact]
    public void AClipThatIsAlsoPlayedByKeyKeepsItsName()
    {
        PackedTones.Add(1, "sound/effects/pop");
        var clip = Resources.Load<AudioClip>("sound/effects/pop");
        // Loads the same clip through a key. The clip must not be renamed after that key, or
        // HasAudio wouldn't find it as "pop".
        Assert.True(AudioMaster.Create("keys", new Lumetto.Yiro.Internal.LumoAssetBundleAudioLoader()).Play("am://effects/pop").IsPlaying);
        nobody.PlaySound(clip);
        Assert.True(nobody.HasAudio("pop"));
    }

    [GameFact]
    public void MusicWithoutANameCanBeStopped()
    {
        var nameless = nobody.PlayBgm(PackedTones.Clip("", 1));
        // Longer than the clip's 1 s, so the music has started anew before it is stopped through
        // the returned data.
        Play.Seconds(2.5f);
        Assert.True(nameless.IsPlaying);
        nameless.Stop();
        Play.Frames(2);
        Assert.False(nameless.IsPlaying);
    }

    [GameFact]
    public void ASceneBringsItsClips()
    {
        // Ins yields a manager although the test adds none to the scene.
        var scene = SceneAudioManager.Ins;
        scene.AudioClips = [PackedTones.Clip("a", 1), PackedTones.Clip("b", 1)];
        Assert.True(nobody.PlaySceneSound("b").IsPlaying);
        // A name that isn't in the list gives empty data, not null or an exception.
        Assert.True(nobody.PlaySceneSound("missing").IsEmpty);
        Assert.True(nobody.IsPlaying("b"));
        nobody.DestroyAudio("b");
        Assert.False(nobody.HasAudio("b"));
        // The function has the last word on the clip: "b" is asked for and "a" plays.
        scene.AudioClipTransformFunc = _ => scene.AudioClips[0];
        Assert.Equal("a", nobody.PlaySceneVoice("b").Key);
    }
}
