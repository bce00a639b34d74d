using Gofishing;

namespace Zorbly.Fishing;

/// <summary>The finch beside the child's work: what is heard comes out of its beak, and it is glad about each step.</summary>
public sealed class Onlooker : Component
{
    /// <summary>The state of its animator that shows joy: hopping would take it out of a close picture.</summary>
    public string Joy = "kaixin";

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
        if (finch.CurrentState().Name != Joy) finch.CrossFade(Joy, 0.1f);
    }
}
