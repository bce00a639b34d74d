/*
 * Drives SceneAudioABManage by keys that Tones turns into clips, so a key such as "loud 0.5" also
 * sets how long it lasts. The constructor sets the default loader before it adds the component.
 * Tests read the static AudioMaster channels through Playing, which puts each channel's ID before
 * the count of its entries, while callbacks leave their names in told.
 */
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class SceneAudioByKeyTests
{
    readonly SceneAudioABManage audio;
    readonly List<string> told = [];

    public SceneAudioByKeyTests()
    {
        AudioMaster.DefaultAudioLoader = new Tones();
        audio = new SceneObject().Add<SceneAudioABManage>();
    }

    static string Playing() => string.Join(' ', AudioMaster.Channels.Select(static channel => channel.ID + channel.AudioDataList.Count));

    [GameFact]
    public void AVoiceCutsInAndWhatFollowsItIsCalledOnce()
    {
        using var log = new LogRecorder();
        audio.PlayVoice("loud 1", () => told.Add("first"));
        audio.PlayVoice("loud 0.5", () => told.Add("second"));
        Assert.Equal("Voice1 BGM0 Sound0", Playing());
        audio.PlayVoice("missing", () => told.Add("missing"));
        // A missing clip's callback comes at once, before time moves. The voice that was cut off
        // is still told, after the one that took its place.
        Assert.Equal(["missing"], told);
        Play.Seconds(2);
        Assert.Equal(["missing", "second", "first"], told);
    }

    [GameFact]
    public void ChannelsAreSharedAndEmptiedWithTheirComponent()
    {
        // Inactive at first, so that GameName is set before the component comes to life.
        var second = new SceneObject { Active = false }.Add<SceneAudioABManage>();
        second.GameName = "x";
        second.Object.Active = true;
        audio.PlayMusic("a");
        audio.PlayMusic("b");
        audio.PlaySound("a");
        audio.PlaySound("a");
        audio.PlayVoiceCombineClip(["v", "w"]);
        Play.Frames(2);
        Assert.Equal("Voice1 BGM1 Sound2", Playing());
        audio.DestroySound("a");
        Assert.Equal("Voice1 BGM0 Sound1", Playing());
        // Null changes no channel: voice and music stay at 1.
        audio.SetVolume(SceneAudioABManage.SoundID.Null, 0.5f);
        audio.SetVolume(SceneAudioABManage.SoundID.音效, 0.25f);
        Assert.Equal([1, 1, 0.25f], AudioMaster.Channels.Select(static channel => channel.Volume));
        audio.Object.DestroyNow();
        Assert.Equal("Voice0 BGM0 Sound0", Playing());
        Assert.Same(second, SceneAudioABManage._instance);
    }

    [GameFact]
    public void MusicRepeatsAfterARest()
    {
        var ears = new Ears();
        audio.PlayBGMForDescriptionCD("loud 0.5", 0.5f);
        Play.Seconds(1.8f);
        // 0.5 s of music, 0.5 s of rest and 0.5 s of music make 1.5; a third round would begin at
        // 2 s, after the test has ended.
        Assert.Equal(1.5f, ears.Heard, 0.1f);
    }
}
