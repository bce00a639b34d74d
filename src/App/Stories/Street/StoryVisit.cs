namespace Lumetto.Zorbly.Mellowby;

/// <summary>Names the story that a scene belongs to: its sounds and its statistics go by that name.</summary>
public sealed class StoryVisit : Component
{
    public StoryType Story;

    public void Complete() => MellowbyUtility.StoryUserCompleteUM(Story.ToString());

    protected override void OnStarted()
    {
        StoryController.Instance.CurrentStoryType = Story;
        string name = Story.ToString();
        if (Story != StoryType.主街道) MellowbyUtility.SetStroyUserEnterUM(name, MellowbyUtility.GetStroyUserEnterUM(name) + 1);
    }
}
