namespace Zorbly.Home;

/// <summary>Takes a child that is at home at bedtime to the garden's good night.</summary>
public sealed class HomeEvening : Component
{
    public HomeStage? Stage;

    float arrival = 2; // seconds, to see where one is

    protected override void OnFrame()
    {
        if ((arrival -= Time.Delta) > 0 || Stage!.IsPlaying || Scenes.IsChanging || Road.IsHeadingHome || !Bedtime.HasCome) return;
        Enabled = false;
        Bedtime.GoToBed();
    }
}
