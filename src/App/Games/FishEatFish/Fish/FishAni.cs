/*
 * Passes a fish's actions to its animator: lasting states are bools that go through Set, single
 * moments are triggers, and all need the animator fetched in OnCreated.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Tells a fish's animator what the fish does.</summary>
public sealed class FishAni : Component
{
    static readonly NameId swimKey = new("Swiming"), eatKey = new("Eat"), showKey = new("Show"), pursueKey = new("Pursue");

    public Animator playerAnimator { get; private set; } = null!;

    protected override void OnCreated() => playerAnimator = Get<Animator>()!;

    public void PlaySwim() => Set(swimKey, true);
    /// <summary>
    /// Idle has no key of its own: it is swimming switched off.
    /// </summary>
    public void PlayIdle() => Set(swimKey, false);
    public void PlayEat() => playerAnimator.SetTrigger(eatKey);
    public void PlayShow() => playerAnimator.SetTrigger(showKey);
    public void PlayPursue() => Set(pursueKey, true);
    public void PlayHangout() => Set(pursueKey, false);

    void Set(NameId key, bool value)
    {
        // Writes only on a change, so repeating a call is harmless.
        if (playerAnimator.GetBool(key) != value) playerAnimator.SetBool(key, value);
    }
}
