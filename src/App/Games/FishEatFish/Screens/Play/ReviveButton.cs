namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Brings the fish back. It costs nothing.</summary>
public sealed class ReviveButton : Component
{
    public Sprite[] reviveButtonSprites = [];

    public void OnReviveButtonClick()
    {
        YouMengData.SendReviveInfo();
        Log.Info("免费复活");
        EatFishGameManager.Instance!.Revive();
    }

    protected override void OnCreated()
    {
        var image = Get<Image>()!;
        image.Sprite = reviveButtonSprites[0];
        if (GameAudio.IsInternational && Resources.Load<Sprite>("ReplaceBtn/新跳过") is { } other)
        {
            image.Sprite = other;
            image.UseNativeSize();
        }
        // The press itself stops the clock: nobody is too late in the middle of it.
        CommonUtility.AddUIButtonListener(Get<Button>(), OnReviveButtonClick, static () => UIController.Instance!.reviveUI.StopTimer());
    }
}
