namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A fish to choose: it drops in and shows what it can do.</summary>
public sealed class FishModle : Component
{
    /// <summary>From how high it drops, in canvas units.</summary>
    public float height = 120;

    /// <summary>Seconds.</summary>
    public float duration = 0.45f;

    Vector3 originPos;
    Tween? tweener;

    protected override void OnCreated() => originPos = Transform.LocalPosition;

    public void Show(int thisIndex)
    {
        Object.Active = true;
        tweener?.Kill();
        Transform.LocalPosition = originPos + Vector3.Up * height;
        tweener = Transform.LocalMoveTo(originPos, duration).Ease(Ease.OutBounce).OnEnd(() => GetInChildren<Animator>()?.SetTrigger("Show"));
    }

    public void Hide()
    {
        tweener?.Kill();
        Transform.LocalPosition = originPos;
        Object.Active = false;
    }
}
