namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The trail of a swimming fish: it stays for a moment after the fish has stopped, so that it doesn't flicker.</summary>
public sealed class DelayHideMoveEffect : Component
{
    /// <summary>Seconds that it stays.</summary>
    public float duration = 0.8f;

    float timer;
    bool needHide;

    public void Hide()
    {
        if (needHide) return;
        (needHide, timer) = (true, 0);
    }

    public void InterruptHide()
    {
        if (!needHide) return;
        Object.Active = true;
        (needHide, timer) = (false, 0);
    }

    /// <summary>It comes back only after the fish has stood still and moves again.</summary>
    public void HideNow()
    {
        Object.Active = false;
        (needHide, timer) = (false, 0);
    }

    protected override void OnFrame()
    {
        if (!needHide || EatFishGameManager.Instance == null) return;
        timer += Time.Delta;
        if (timer < duration) return;
        timer = 0;
        Object.Active = false;
    }
}
