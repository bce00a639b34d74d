/*
 * Brings the button and the back key to one method, OnBackButtonClick, which decides by the state
 * of UIController: Unlock closes the preview, Ignore does nothing, and any other state leaves the
 * game. Leave sends the statistics, destroys the game manager's object and goes home. The button's
 * height is set through Place, also before it slides in.
 */
using IOSPacker;
using Lumetto.Product;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The way home, and out of the preview.</summary>
public sealed class BackButton : Component
{
    const float shown = -72, away = 72; // canvas units from the upper edge

    Tween? showReviveTween;

    RectTransform Rect => (RectTransform)Transform;

    public void Init() => Place(shown);

    /// <summary>Out of the way, above the screen.</summary>
    public void ReadyShowReviveEffect() => Place(away);

    public void ShowReviveEffect()
    {
        Place(away);
        showReviveTween = Rect.AnchorYTo(shown, 0.5f);
    }

    public void OnBackButtonClick()
    {
        DebugBuild.Log("--游戏返回键修改--鳍浪谷--返回事件--");
        var ui = UIController.Instance!;
        if (ui.uIState == UIState.Unlock) ui.unlockUI.Hide(isUnlock: false);
        else if (ui.uIState != UIState.Ignore)
        {
            if (ui.uIState == UIState.Other) Tweens.All.Kill();
            Leave();
        }
    }

    protected override void OnCreated()
    {
        CommonUtility.AddUIButtonListener(Get<Button>(), OnBackButtonClick);
        CommonUtility.PrepareClick(Object);
        if (Resources.Load<Sprite>("UI/返回按钮") is { } sprite)
        {
            var image = Get<Image>()!;
            image.Sprite = sprite;
            image.UseNativeSize();
        }
        CommonUtility.GetUIXIsHWPadSquare(Transform, isRight: false, defaultProportion: 1.6f, moveX: 70);
        PackerAssetBundleLoader.Main.SetReplaceBackAction(OnBackButtonClick); // for the back key
    }

    /// <summary>
    /// Without this the back key would go on calling a button that is gone.
    /// </summary>
    protected override void OnDestroyed() => PackerAssetBundleLoader.Main.SetReplaceBackAction(null);

    static void Leave()
    {
        // A second press on the way home would send the statistics again and reach for a manager
        // that is already destroyed.
        if (Road.IsHeadingHome) return;
        // This reads difficulty and level from the manager, so it must come before Destroy;
        // likewise both counts are sent before Init sets them to zero.
        YouMengData.SendDifficutyAndLevel();
        YouMengData.SendPlayTimer();
        YouMengData.SendFinishTimer();
        YouMengData.Init();
        BannerAD.Hide();
        EatFishGameManager.Instance!.Object.Destroy();
        Road.Home();
    }

    void Place(float y)
    {
        // A slide that is still running would overwrite the new height.
        showReviveTween?.Kill();
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = y };
    }
}
