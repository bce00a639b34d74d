namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A fish to choose: it drops in and shows what it can do.</summary>
public sealed class FishModle : Component
{
    /// <summary>From how high it drops, in canvas units.</summary>
    public float height = 120;

    /// <summary>Seconds.</summary>
    public float duration = 0.45f;

    Vector3? originPos; // null until it is first shown or hidden: that can be before it wakes up
    Tween? tweener;

    Vector3 Home => originPos ??= Transform.LocalPosition;

    public void Show(int thisIndex)
    {
        Object.Active = true;
        tweener?.Kill();
        Transform.LocalPosition = Home + Vector3.Up * height;
        tweener = Transform.LocalMoveTo(Home, duration).Ease(Ease.OutBounce).OnEnd(() => GetInChildren<Animator>()?.SetTrigger("Show"));
    }

    public void Hide()
    {
        tweener?.Kill();
        Transform.LocalPosition = Home;
        Object.Active = false;
    }
}
