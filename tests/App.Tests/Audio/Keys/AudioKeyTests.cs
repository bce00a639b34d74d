using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Yiro.Internal;

namespace App.Tests.Audio;

public class AudioKeyTests
{
    /// <summary>
    /// The language is set before the localized key is made, so the key cannot start out from the
    /// language of an earlier test.
    /// </summary>
    static void Speak(SystemLanguage language)
    {
        Device.Language = language;
        AudioMaster.LocalizedKey = new LumoAudioLocalizedKey();
    }

    /// <summary>
    /// Two parts are bundle and file; with three or more the first is the code name, and whatever
    /// follows the third part's start stays in the file, as "c/d" does. A single part or an empty
    /// first one is refused, and then all three results are null.
    /// </summary>
    [Theory]
    [InlineData("am://music/theme", null, "music", "theme")]
    [InlineData("am://game/music/theme", "game", "music", "theme")]
    [InlineData("am://a/b/c/d", "a", "b", "c/d")]
    [InlineData("am://theme", null, null, null)]
    [InlineData("am:///x", null, null, null)]
    public void KeysComeApart(string key, string? codeName, string? bundle, string? file)
    {
        Assert.Equal(file is not null, AMProtocolUtil.TryResolveProtocol(key, out string? code, out string? foundBundle, out string? foundFile));
        Assert.Equal((codeName, bundle, file), (code, foundBundle, foundFile));
    }

    /// <summary>What is heard of "am://voice/hi", where there are the languages named.</summary>
    [GameTheory]
    [InlineData(SystemLanguage.English, "en zh", "en")]
    [InlineData(SystemLanguage.ChineseTraditional, "en zh", "zh")]
    [InlineData(SystemLanguage.ChineseTraditional, "en", null)]
    [InlineData(SystemLanguage.English, "zh", null)]
    [InlineData(SystemLanguage.French, "en zh", null)]
    public void AKeyGetsTheChildsLanguageOrNone(SystemLanguage language, string present, string? expected)
    {
        using var log = new LogRecorder();
        // Makes one file for each language named, so "en zh" gives sound/voice/en/hi and
        // sound/voice/zh/hi.
        PackedTones.Add(0.01f, [.. present.Split(' ').Select(static name => $"sound/voice/{name}/hi")]);
        Speak(language);
        string? source = expected is null ? null : $"sound/voice/{expected}/hi.wav";
        // The capitals in the key show that case does not matter, as the paths are in small
        // letters.
        Assert.Equal(source, new LumoAssetBundleAudioLoader().Load("am://Voice/Hi")?.Source);
        // The "$" in a plain resource path marks the place where the language goes.
        Assert.Equal(source, new ResourceAudioLoader().Load("sound/voice/$/hi")?.Source);
        // A sound that lacks the wanted language is a quiet miss: null, but no error.
        log.HasNoErrors();
    }

    [GameFact]
    public void SoundsAreFoundByKeyAndMissesAreTold()
    {
        PackedTones.Add(0.01f, "sound/effects/pop", "sound/game/voice/en/hi", "sound/voice/en/hi");
        Speak(SystemLanguage.English);
        new AudioMasterInitializer().Initialize();
        // The code name is put before the name of the channel, which gives the ID "game.sfx".
        var channel = AudioChannelHelper.CreateAssetBundleChannel("sfx", codeName: "game", audioLoader: AudioMaster.DefaultAudioLoader);
        Assert.Equal("game.sfx", channel.ID);
        Assert.True(channel.Play("am://effects/pop").IsPlaying);
        // Three parts, so the key itself names the game and leads to sound/game/voice/en/hi, not
        // to the common voice.
        Assert.True(channel.Play("am://Game/Voice/Hi").IsPlaying);

        using var log = new LogRecorder();
        var loader = new LumoAssetBundleAudioLoader("other");
        // Three misses but only two errors: the first key finds no manifest for "other", the
        // second has too few parts, and the empty key gives null without a word.
        foreach (string key in (string[])["am://sounds/pop", "am://pop", ""]) Assert.Null(loader.Load(key));
        Assert.Equal(["没有找到相关的ManifestData, CodeName: other", "检测到不合法的key:am://pop"], log.Errors);
        // A key without the protocol is a mistake of the caller and throws, unlike a sound that is
        // merely missing.
        Assert.Throws<ArgumentException>(() => loader.Load("effects/pop"));
    }

    [GameFact]
    public void AGameFindsItsOwnSoundsFirstAndThenThoseOfAll()
    {
        PackedTones.Add(0.01f, "sound/effects/pop", "sound/game/voice/en/hi", "sound/voice/en/hi");
        Speak(SystemLanguage.English);
        var loader = new LumoAssetBundleAudioLoader("game");
        // The game has no effects of its own, so the common one answers. The voice exists in both
        // places, and there the game's own wins.
        Assert.Equal("sound/effects/pop.wav", loader.Load("am://effects/pop")?.Source);
        Assert.Equal("sound/game/voice/en/hi.wav", loader.Load("am://voice/hi")?.Source);
        Assert.Equal("sound/voice/en/hi.wav", new LumoAssetBundleAudioLoader("zorbly").Load("am://voice/hi")?.Source);

        using var log = new LogRecorder();
        // A key that names its code name gets no second chance among the common sounds:
        // effects/pop exists there, and still both give null. The errors tell a known game without
        // the bundle from a game that is not known at all.
        foreach (string named in (string[])["am://game/effects/pop", "am://nogame/effects/pop"]) Assert.Null(loader.Load(named));
        Assert.Equal(["没有在名为game的manifest中找到相关bundle: effects", "没有找到相关的ManifestData, CodeName: nogame"], log.Errors);
    }

    [GameTheory]
    [InlineData(SystemLanguage.English, "en")]
    [InlineData(SystemLanguage.ChineseSimplified, "zh")]
    [InlineData(SystemLanguage.ChineseTraditional, "zh")]
    [InlineData(SystemLanguage.French, "en")]
    public void TheFinchSpeaksToEveryChild(SystemLanguage language, string expected)
    {
        // One second long, because Say is expected to return the length of what it speaks.
        PackedTones.Add(1, "sound/voice/en/hi", "sound/voice/zh/hi");
        // French has no voice here and gets English, whereas the plain loaders above give null for
        // it.
        Speak(language);
        Lumetto.Product.LmAudio.Init(new ResourceAudioLoader());
        Assert.Equal(1, Zorbly.Home.FinchVoice.Say("hi"), 0.01f);
        Assert.Equal($"sound/voice/{expected}/hi.wav", Lumetto.Product.LmAudio.Voice.CurrentAudio!.Source!.Clip!.Source);
    }

    [GameFact]
    public void SoundsOfBundlesAreFoundOnceTheBundlesAreListed()
    {
        PackedTones.Add(0.01f, "sound/effects/pop");
        Speak(SystemLanguage.English);
        var loader = new LumoAssetBundleAudioLoader();
        // Asked once before the bundles are listed, so that the same loader has already looked
        // things up and must notice what is added later.
        Assert.NotNull(loader.Load("am://effects/pop"));

        // In the bundle name the "$" marks a localized group and "en" is its language; the key
        // below asks for plain "voice".
        const string voice = "audio_master/story/$voice/en", file = "assets/story/hi.wav";
        LmFileUtil.WriteAllBytes(Common.GetInitialFileFullName(voice + "_0"), BundleFile.Write(voice, new Dictionary<string, byte[]> { [file] = PackedTones.File(0.01f) }));
        var list = new ResourcesManifestData { AssetBundles = { [voice] = new() { AssetBundleName = voice, Assets = [file], IsNative = true } } };
        // List and bundle file must both be on disk before LaunchSync, which is what makes them
        // known.
        AssetBundleJsonWriter.WriteToFile(list, Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME));
        new SceneObject("Bundles").Add<AssetBundleManager>().LaunchSync();
        Assert.NotNull(loader.Load("am://story/voice/hi"));
        // The sounds that were there before must survive the arrival of the bundles.
        Assert.NotNull(loader.Load("am://effects/pop"));
    }

    [GameFact]
    public void TheManifestKeepsTheFirstOfEqualNames()
    {
        using var log = new LogRecorder();
        var manifest = new AudioManifestV2();
        // Files are kept by name without folder and ending, so b/pop.wav collides with a/pop.ogg.
        // This is the first of the five errors.
        manifest.Add("audio_master/effects", ["a/pop.ogg", "b/pop.wav", "a/plop.ogg"]);
        // "effects" is already there as a plain group, so a localized one of the same name is
        // refused.
        manifest.Add("audio_master/$effects/en", ["c/pop.ogg"]);
        manifest.Add("audio_master/game/$voice/en", ["en/hi.ogg"]);
        manifest.Add("audio_master/game/$voice/zh", ["zh/hi.ogg"]);
        // The second "zh" of one group is an error too, and the first file stays.
        manifest.Add("audio_master/game/$voice/zh", ["twice/hi.ogg"]);
        // The reverse clash: a plain group after a localized one. The missing file list of the
        // next call makes the fifth error.
        manifest.Add("audio_master/game/voice", ["plain/hi.ogg"]);
        manifest.Add("audio_master/lost", null);
        Assert.Equal(5, log.Errors.Count());
        // Names with another root, an excluded group, too many parts or too few leave no entry, so
        // the list below still holds only the common data and "game".
        foreach (string ignored in (string[])["pictures/effects", "audio_master/__exclude__/x", "audio_master/a/b/c/d", "audio_master"]) manifest.Add(ignored, ["x.ogg"]);

        Assert.Equal([null, "game"], manifest.ManifestDataList.Select(static data => data.CodeName));
        Assert.Equal(["a/pop.ogg", "a/plop.ogg"], Assert.Single(manifest.ManifestDataList[0].AssetBundles).Files!.Values);
        var voice = Assert.Single(manifest.ManifestDataList[1].AssetBundles);
        Assert.Equal(("en/hi.ogg", "zh/hi.ogg"), (voice.LocalizedFiles!["en"]["hi"], voice.LocalizedFiles["zh"]["hi"]));
    }

    [GameTheory]
    [InlineData(true, "am://any/cat/meow", "sound/en/cat/meow.wav")]
    [InlineData(false, "am://any/cat/meow", "sound/cat/meow.wav")]
    [InlineData(false, "am://any/dog", null)]
    public void AFolderOfLooseFilesAnswersKeys(bool isLocalized, string key, string? expected)
    {
        PackedTones.Add(0.01f, "sound/en/cat/meow", "sound/cat/meow");
        Speak(SystemLanguage.English);
        using var log = new LogRecorder();
        // The folder is given with backslashes and capitals and must still match. The tone is a
        // .wav, so the search has to get past .mp3, the first ending in the list.
        Assert.Equal(expected, new CustomAudioLoader("Assets\\Resources\\Sound", isLocalized, [".mp3", ".wav"]).Load(key)?.Source);
        Assert.Equal(expected is null ? ["没有找到名为: dog的音频资源."] : [], log.Errors);
    }

    /// <summary>
    /// The first part names the set and the second the sound; a third is ignored. "zht" is content
    /// with "zh", and a set that is not localized answers whatever language is asked.
    /// </summary>
    [GameTheory]
    [InlineData("pets/dog", "zht", "woof")]
    [InlineData("pets/dog/extra", "zh", "woof")]
    [InlineData("pets/dog", "en", null)]
    [InlineData("dog", "zh", null)]      // which of the two sets?
    [InlineData("farm/cow", "en", "moo")]
    public void SetsOfTheSceneAnswerKeys(string key, string lang, string? expected)
    {
        // An empty language makes a set that is not localized, as "farm" is.
        static AudioDataset Set(string id, string lang, string key, string clip) => new()
        {
            id = id, isLocalizedDataset = lang != "",
            dataset = [new() { lang = lang, clips = [new() { key = key, val = new(clip, 1, 1, 8000) }] }],
        };
        new SceneObject().Add<AudioMasterConfigLoader>().datasets = [Set("pets", "zh", "dog", "woof"), Set("farm", "", "cow", "moo")];
#pragma warning disable CS0618 // old scenes still use it
        Assert.Equal(expected, new Lumetto.Yiro.Internal.Deprecated.PreConfigAudioLoader().Load(key, lang)?.Name);
#pragma warning restore CS0618
    }
}
