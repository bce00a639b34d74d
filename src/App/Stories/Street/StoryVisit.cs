using Lumetto.Framework.Extension;
using Lumetto.Zorbly.Mellowby;

namespace Zorbly.Street;

/// <summary>Names the story that a scene belongs to: its sounds and its statistics go by that name.</summary>
public sealed class StoryVisit : Component
{
    public StoryType Story;

    /// <summary>The child has come to the end of that story at least once.</summary>
    public static bool IsCompleted(StoryType story) => StreamPrefs.GetInt32(CompletedKey(story)) > 0;

    public void Complete()
    {
        StreamPrefs.SetInt32(CompletedKey(Story), 1);
        MellowbyUtility.StoryUserCompleteUM(Story.ToString());
        StreamPrefs.Save();
    }

    static string CompletedKey(StoryType story) => story + "_completed"; // statistics count only the first visits

    protected override void OnStarted()
    {
        StoryController.Instance.CurrentStoryType = Story;
        string name = Story.ToString();
        if (Story != StoryType.主街道) MellowbyUtility.SetStroyUserEnterUM(name, MellowbyUtility.GetStroyUserEnterUM(name) + 1);
    }
}
