using Lumetto.CodingTools;

namespace App.Tests.Stories;

public class SpeechTests
{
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
            Assert.False(isComplete);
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
        task.Microphone = new SceneObject("Microphone") { Active = false };
        task.RightVoice = new("praise", 5000, 1, 1000);
        Play.Seconds(2.5f);
        Assert.Equal((true, false), (task.Microphone.Active, isComplete));
        Play.Seconds(1);
        Assert.True(isComplete);
    }
}
