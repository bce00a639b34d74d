namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Brings the fish back. It costs nothing.</summary>
public sealed class ReviveButton : Component
{
    public Sprite[] reviveButtonSprites = [];

    /// <summary>Which of the sprites it shows.</summary>
    public int reviveType;

    public Button btn { get; private set; } = null!;

    public void OnReviveButtonClick()
    {
        if (!EatFishGameManager.Instance!.canRevive) return; // a second touch, while the first still presses the button
        YouMengData.SendReviveInfo();
        Log.Info("免费复活");
        EatFishGameManager.Instance.Revive();
    }

    protected override void OnCreated()
    {
        btn = Get<Button>()!;
        var image = Get<Image>()!;
        image.Sprite = reviveButtonSprites[reviveType];
        if (GameAudio.IsInternational && Resources.Load<Sprite>("ReplaceBtn/新跳过") is { } other)
        {
            image.Sprite = other;
            image.UseNativeSize();
        }
        // The press itself stops the clock: a child can't be too late in the middle of it.
        CommonUtility.AddUIButtonListener(btn, OnReviveButtonClick, static () => UIController.Instance!.reviveUI.StopTimer());
    }
}
