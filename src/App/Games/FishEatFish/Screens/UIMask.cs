namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Lies over the screen for some time and catches all touches.</summary>
public sealed class UIMask : Component
{
    float timer, showDuration;

    public void ShowMask(float duration)
    {
        (showDuration, timer) = (duration, 0);
        Object.Active = true;
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null) return;
        timer += Time.Delta;
        if (timer <= showDuration) return;
        timer = 0;
        Object.Active = false;
    }
}
