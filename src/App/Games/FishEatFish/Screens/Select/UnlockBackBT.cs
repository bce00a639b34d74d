/*
 * Ties its button to a click sound and to closing the preview with nothing unlocked.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Closes the preview.</summary>
public sealed class UnlockBackBT : Component
{
    protected override void OnCreated() => CommonUtility.AddUIButtonListener(Get<Button>(),
        static () => UIController.Instance!.unlockUI.Hide(isUnlock: false), audioPlayAction: static () => GameAudio.Sfx.Play(Sounds.Click));
}
