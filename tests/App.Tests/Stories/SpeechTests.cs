/*
 * Checks the speaking task and the voice recognizer without a device. AndroidHost.Handler answers
 * the calls that go out to the host, and the tests call the SOUNDEVALUATION callbacks of
 * NativePluginEventHandler themselves, in the order ready, result, end. Completion is seen through
 * the story's notification, a full story's progress or the recognizer's own callbacks.
 */
using System.Runtime.InteropServices;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Product.SpeechEvaluation;
using Lumetto.Yiro;

namespace App.Tests.Stories;

public class SpeechTests
{
    /// <summary>
    /// A score of 60 ends the task at once. Lower scores end it at the third turn in 59,10,30, but
    /// a 0 as second turn ends it already, as in 0,0 and 30,0, while 0,30 goes on.
    /// </summary>
    [GameTheory]
    [InlineData("60", true), InlineData("0", false), InlineData("0,0", true), InlineData("59", false), InlineData("59,10", false), InlineData("59,10,30", true)]
    [InlineData("30,0", true), InlineData("0,30,0", true)]
    public void NobodyHasToSpeakForEver(string scores, bool isDone)
    {
        bool isComplete = false;
        NotificationManager<string>.Ins.AddEventListener(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE, _ => isComplete = true);
        var task = new SceneObject("Say").Add<StoryVoiceRecognizer>();
        task.Enabled = false; // it doesn't begin by itself, without a host
        task.Material = new("Unlit/Transparent");
        task.RedTexture = new Texture2D(1, 1);
        foreach (string score in scores.Split(','))
        {
            // Checked before each score, so the task may complete with the last one and no
            // earlier.
            Assert.False(isComplete);
            // Cleared so that a red texture can come from this score alone: 1 to 59 set it, 0 and
            // 60 don't.
            task.Material.MainTexture = null;
            task.Result(int.Parse(score));
            Assert.Equal(int.Parse(score) is > 0 and < 60, task.Material.MainTexture == task.RedTexture);
            Play.Seconds(score == "0" ? 0.1f : 2.1f); // red for two seconds, then the next turn
        }
        Assert.Equal(isDone, isComplete);
    }

    [GameFact]
    public void WithoutAnybodyWhoListensTheChildHasItsTurnAllTheSame()
    {
        bool isComplete = false;
        NotificationManager<string>.Ins.AddEventListener(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE, _ => isComplete = true);
        var task = new SceneObject("Say").Add<StoryVoiceRecognizer>();
        // Starts inactive, so that its being active later proves that the child's turn has begun.
        task.Microphone = new SceneObject("Microphone") { Active = false };
        // 5000 samples at 1000 a second last five seconds, longer than the 3.5 seconds of this
        // test, so completion can't have waited for the end of this clip.
        task.RightVoice = new("praise", 5000, 1, 1000);
        Play.Seconds(2.5f);
        Assert.Equal((true, false), (task.Microphone.Active, isComplete));
        Play.Seconds(1);
        Assert.True(isComplete);
    }

    [GameFact]
    public void TwoWordsInARowAreBothHeard()
    {
        // Permission 0 means granted on Android, so listening can begin without a question to the
        // child.
        AndroidHost.Handler = static (_, method, _) => method switch
        {
            "SDK_INT" => 30,
            "checkSelfPermission" => 0,
            "openProtocol" => LmJson.Serialize(new { Status = 1, Data = "true" }),
            _ => null,
        };
        var story = new SmallStory(["film", "idle", "idle", "film"]);
        var word = new SceneObject("Word", story.Player.Transform) { Active = false };
        word.Add(new StoryVoiceRecognizer { Content = "star" });
        // Both idle clips get the same object in place of SmallStory's timed task, so one
        // recognizer has to listen anew the second time. This must happen before frames run.
        foreach (var clip in story.Player.InteractiveParameters.Where(static clip => clip.IsIdle)) clip.LittleInteractive = word;
        VoiceRecognizer.Ins.Init(true, false, 3, "guest", true, 10000, 2000, true, false, 60000, 20000, 16000, 2, 1);
        var host = new SceneObject("Host").Add<NativePluginEventHandler>();
        host.SOUNDEVALUATION_CALLBACK_ONREADY();
        // The second pass gets beyond its wait only if evaluation starts again after the first
        // result and end.
        for (int said = 0; said < 2; said++)
        {
            Play.Until(static () => SpeechEval.IsEvaluating, "somebody listens", 6);
            host.SOUNDEVALUATION_CALLBACK_ONRESULT("""{"refText":"star","result":{"overall":90}}""");
            host.SOUNDEVALUATION_CALLBACK_ONEND("""{"code":0,"msg":""}""");
        }
        story.PlayToEnd();
    }

    [GameFact]
    public void TheHostHearsAndScoresWhatAChildSaysOnceItMay()
    {
        bool isAllowed = false;
        string recording = Path.Combine(TempFolder.Make(), "voice.wav");
        short[] quiet = [100, -8192, 4096, 0];
        File.WriteAllBytes(recording, [.. "RIFF\x2c\0\0\0WAVEfmt \x10\0\0\0\x01\0\x01\0\x40\x1f\0\0\0\0\0\0\x02\0\x10\0data\x08\0\0\0"u8, .. MemoryMarshal.AsBytes<short>(quiet)]);
        var asked = new List<string>();
        AndroidHost.Handler = (_, method, arguments) =>
        {
            if (method == "SDK_INT") return 30;
            if (method == "checkSelfPermission") return isAllowed ? 0 : -1;
            if (method != "openProtocol") return null;
            asked.Add((string)arguments[0]!);
            // The path is serialized twice, since Data is itself a string that holds JSON.
            return LmJson.Serialize(new { Status = 1, Data = asked[^1].Contains("getSoundPath") ? LmJson.Serialize(recording) : "true" });
        };
        int refused = 0;
        var scores = new List<int>();
        VoiceRecognizer.ResultData? heard = null;
        // The two OnComplete calls pick different overloads: one takes the bare score, the other
        // the parsed result.
        VoiceRecognizer.Ins.OpenRecognize("star", 0).OnRequestPermission(() => refused++).OnComplete(scores.Add).OnComplete(result => heard = result);
        var host = new SceneObject("Host").Add<NativePluginEventHandler>();
        host.SOUNDEVALUATION_CALLBACK_ONREADY();
        Play.Frames(3);
        // While permission is denied, the refusal is told once and no start request goes out.
        Assert.Equal((1, false), (refused, asked.Exists(IsStart)));
        Game.Focus(false); // the child, or somebody else, is in the settings
        isAllowed = true;
        Game.Focus(true);
        Play.Frames(3);
        // Coming back with the permission is enough: exactly one start request follows, without a
        // second OpenRecognize.
        Assert.Contains("star", Assert.Single(asked, IsStart));
        const string result = """{"refText":"star","result":{"overall":77,"details":[{"chn_char":"s","confidence":[1,2]}]}}""";
        host.SOUNDEVALUATION_CALLBACK_ONRESULT(result);
        host.SOUNDEVALUATION_CALLBACK_ONRESULT(result); // nobody has asked for a second one
        Assert.Equal([77], scores);
        Assert.Equal([1, 2], heard!.result!.details![0].confidence!);

        var samples = new float[4];
        VoiceRecognizer.GetCurrentRecordAudio()!.GetSamples(samples);
        // The loudest sample, -8192, comes out as -1, so all are four times as large: 100 gives
        // 400 / 32768, rounded 0.01, and 4096 gives 0.5.
        Assert.Equal([0.01f, -1, 0.5f, 0], samples.Select(static sample => MathF.Round(sample, 2)));
        File.Delete(recording);
        // With the file gone the result is null, so the clip made before must not be handed out
        // again.
        Assert.Null(VoiceRecognizer.GetCurrentRecordAudio());

        static bool IsStart(string call) => call.Contains("soundevaluation/start");
    }
}
