namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Begins a round with the chosen fish, if it is the child's own.</summary>
public sealed class UnlockButton : Component
{
    /// <summary>The first one is the tick.</summary>
    public Image[] buttonPictures = [];

    /// <summary>Ground and tick for a locked fish, and for one's own.</summary>
    public Sprite[] bgSprites = [], gouSprites = [];

    TweenChangeSize Pulse => Get<TweenChangeSize>()!;

    public void OnUnlockBTClick()
    {
        if (UIController.Instance!.uIState != UIState.SelectFish) return; // the preview is opening
        var game = EatFishGameManager.Instance!;
        if (!game.HasCurrentFish())
        {
            GameAudio.Say(Voices.Asleep);
            return;
        }
        YouMengData.SendClickUnlockFishTimer();
        YouMengData.SendPlayerFishIndex();
        YouMengData.AddPlayTimer();
        game.StartGame(-1, fromSelectFish: true);
    }

    /// <summary>Who touches something else right afterwards begins all the same.</summary>
    static void HoldChoice()
    {
        if (EatFishGameManager.Instance!.HasCurrentFish()) UIController.Instance!.uIMask.ShowMask(0.4f);
    }

    public void UpdateButtonSprite()
    {
        if (EatFishGameManager.Instance!.HasCurrentFish())
            for (int i = 0; i < buttonPictures.Length; i++) buttonPictures[i].Object.Active = i == 0;
        ChangeButtonBg();
    }

    public void ChangeButtonBg()
    {
        int own = EatFishGameManager.Instance!.HasCurrentFish() ? 1 : 0;
        if (own == 1) Pulse.StartChangeSize();
        else Pulse.EndChangeSize();
        Transform[0].Get<Image>()!.Sprite = bgSprites[own];
        buttonPictures[0].Sprite = gouSprites[own];
    }

    protected override void OnCreated() =>
        CommonUtility.AddUIButtonListener(Get<Button>(), OnUnlockBTClick, HoldChoice, audioPlayAction: static () => GameAudio.Sfx.Play(Sounds.Click));
}
