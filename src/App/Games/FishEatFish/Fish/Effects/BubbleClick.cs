namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A bubble where the finger has touched the sea. It stays at its place in the water when the camera moves on.</summary>
public sealed class BubbleClick : Component, IGoInPool
{
    const float seconds = 1;

    Vector3 worldPos;

    string IGoInPool.Name => "ClickBubble";

    static RectTransform Canvas => UIController.Instance!.canvas;

    public void OnSpawn() => Init(FishTools.FixedScreenPos(new(Input.MousePosition, 0)));
    public void OnDespawn() { }

    public void Init(Vector3 targetScreenPos)
    {
        worldPos = FishTools.ScreenToSea(new(targetScreenPos.X, targetScreenPos.Y), 0);
        Follow();
        Tweens.Of(Transform).Kill();
        Transform.LocalScale = new(0.3f);
        Transform.ScaleTo(1.15f, seconds).Ease(Ease.OutBack).OnEnd(() => MyPoolManager.Despawn(Object));
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance != null) Follow();
    }

    void Follow() => Transform.LocalPosition = FishTools.WorldToUIPoint(Canvas, worldPos, 0);
}
