namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Covers the picture for a moment, while the result gives way to the choice of fish.</summary>
public sealed class ToSelectFishBG : Component
{
    public Image turnBG = null!;

    /// <summary>Seconds there and back.</summary>
    public float duration = 0.6f;

    float timer;
    bool needChangeColor;

    public void ShowTurnBG()
    {
        Object.Active = true;
        timer = 0;
        needChangeColor = true;
        turnBG.Alpha = 0;
    }

    protected override void OnFrame()
    {
        if (!needChangeColor || EatFishGameManager.Instance == null) return;
        timer += Time.Delta;
        turnBG.Alpha = 1 - MathF.Abs(2 * timer / duration - 1);
        if (timer <= duration) return;
        needChangeColor = false;
        Object.Active = false;
    }
}
