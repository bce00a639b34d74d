namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Would give the fish for watching something. Only in the test mode does it give it at all.</summary>
public sealed class AdvertisementUnlock : Component
{
    TweenChangeSize changeSize = null!;

    public void OnAdvertisementUnlockClick()
    {
        changeSize.EndChangeSize();
        if (EatFishGameManager.Instance!.fishTestMode) UIController.Instance!.unlockUI.Hide(isUnlock: true);
    }

    protected override void OnCreated()
    {
        changeSize = Get<TweenChangeSize>()!;
        CommonUtility.AddUIButtonListener(Get<Button>(), OnAdvertisementUnlockClick, audioPlayAction: static () => GameAudio.Sfx.Play(Sounds.Click));
    }

    protected override void OnStarted() => changeSize.StartChangeSize();
}
