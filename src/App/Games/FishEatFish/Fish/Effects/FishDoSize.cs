using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Swallows: the belly swells for a moment, and the fish gets a little push.</summary>
public abstract class FishDoSize : Component
{
    public float maxSizeScale = 1.3f;

    /// <summary>How far it hops up with it.</summary>
    public float maxHeight = 0.07f;

    /// <summary>Seconds there and back.</summary>
    public float changeSizeDuration = 0.38f;
    public float eatMoveSpeedScale = 1.3f;

    float originSize, originHeight, timer;
    bool eatAFish;

    public void ShowEatFishChangeSize() => eatAFish = true;

    /// <summary>How much faster the fish swims, 1 at rest.</summary>
    protected abstract void SetSpeed(float scale);

    protected override void OnCreated() => (originSize, originHeight) = (Transform.LocalScale.X, Transform.LocalPosition.Y);

    protected override void OnFrame()
    {
        if (!eatAFish || EatFishGameManager.Instance == null) return;
        timer += Time.Delta;
        bool isOver = timer > changeSizeDuration;
        float swell = isOver ? 0 : Ease.InOutCubic.At(MathF.Min(timer, changeSizeDuration - timer) * 2 / changeSizeDuration);
        Transform.LocalScale = new(originSize * (1 + (maxSizeScale - 1) * swell));
        Transform.LocalPosition = Transform.LocalPosition with { Y = originHeight + swell * maxHeight };
        SetSpeed(isOver ? 1 : eatMoveSpeedScale);
        if (!isOver) return;
        timer = 0;
        eatAFish = false;
    }
}
