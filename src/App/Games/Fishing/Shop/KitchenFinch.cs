using Gofishing;

namespace Zorbly.Fishing;

/// <summary>The finch beside the child's work: what is heard comes out of its beak, and it is glad about each step.</summary>
public sealed class KitchenFinch : Component
{
    /// <summary>A state of its animator. In the one that hops it would leave the close picture.</summary>
    const string joy = "cheer";

    Animator finch = null!;
    int step;

    protected override void OnStarted()
    {
        finch = Get<Animator>()!;
        step = ShopHint.Progress;
    }

    protected override void OnFrame()
    {
        finch.SetBool("Istalk", AudioManager.IsSpeaking);
        if (ShopHint.Progress == step) return;
        step = ShopHint.Progress;
        if (finch.CurrentState().Name != joy) finch.CrossFade(joy, 0.1f);
    }
}
