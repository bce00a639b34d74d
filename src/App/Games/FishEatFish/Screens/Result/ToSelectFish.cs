namespace Lumetto.LittleGame.FishEatFish;

/// <summary>When a fish has ended its dance on the result, a fish is chosen again.</summary>
public sealed class ToSelectFish : StateHook
{
    public override void OnLeft(Animator animator, StateInfo state, int layer)
    {
        if (EatFishGameManager.Instance is not { } game || game == null) return;
        // The dance's animator is their name: the fish that the child has won takes the place of the dancer, and calls them off.
        Tweens.DelayedCall(2, () =>
        {
            if (!IsWanted) return;
            game.ShowToSelectFishEffect();
            GameAudio.Sfx.Play(Sounds.Change);
        }, game).WithId(animator);
        Tweens.DelayedCall(2.7f, () =>
        {
            if (IsWanted) game.ToSelectFish();
        }, game).WithId(animator);
    }

    static bool IsWanted => UIController.Instance!.gameoverUI.needToSelectFishWhileFinishAni;
}
