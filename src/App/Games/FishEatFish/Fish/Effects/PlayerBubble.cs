namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The bubble around the child's fish while it shows itself. It grows with the fish and breathes.</summary>
public sealed class PlayerBubble : Component
{
    /// <summary>Seconds of one breath in, or out.</summary>
    public float changeSizeDuration = 0.5f;

    float size = 1, timer;
    PlayerFish? holderFish;
    Transform? anchor;

    public void Show(PlayerFish holder)
    {
        timer = 0;
        Object.Active = true;
        // These two are too tall for the usual one.
        size = EatFishGameManager.Instance!.currentFishIndex is 3 or 5 ? 1.5f : 1;
        Transform[0].LocalScale = new(size);
        SetHolder(holder);
    }

    /// <summary>Surrounds that fish from now on.</summary>
    public void SetHolder(PlayerFish holder)
    {
        holderFish = holder;
        anchor = holder.showEffect?.Transform.Parent is { ChildCount: > 0 } beside && beside[0].ChildCount > 0 ? beside[0][0] : holder.Transform;
        Transform.LocalScale = new(0.001f);
    }

    public void Hide() => Object.Active = false;

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null || holderFish == null) return;
        timer += Time.Delta;
        if (timer > 2 * changeSizeDuration) timer -= 2 * changeSizeDuration;
        float breath = MathF.Min(timer, 2 * changeSizeDuration - timer) / changeSizeDuration;
        Transform[0].LocalScale = Transform[0].LocalScale with { Y = size * (1 - 0.1f * breath), Z = size };
        Transform.LocalScale = holderFish.Transform.LocalScale;
        Transform.Position = anchor!.Position;
    }
}
