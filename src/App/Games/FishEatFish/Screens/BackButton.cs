using IOSPacker;
using Lumetto.Product;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// The way home, and out of the preview. Who drums on the sea would hit it by chance: it can be touched when no finger has
/// come down anywhere else for a moment.
/// </summary>
public sealed class BackButton : Component
{
    const float shown = -72, away = 72; // canvas units from the upper edge

    const float calm = 0.9f; // seconds

    Tween? showReviveTween;
    Image face = null!;
    float lastElsewhere = float.NegativeInfinity;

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
        face = Get<Image>()!;
        if (Resources.Load<Sprite>("UI/返回按钮") is { } sprite) face.Sprite = sprite;
        CommonUtility.GetUIXIsHWPadSquare(Transform, isRight: false, defaultProportion: 1.6f, moveX: 70);
        PackerAssetBundleLoader.Main.SetReplaceBackAction(OnBackButtonClick); // for the back key
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { } game) return;
        if (Input.WentDown() && !IsOver(Input.MousePosition)) lastElsewhere = Time.RealNow;
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began && !IsOver(touch.Position)) lastElsewhere = Time.RealNow;
        bool isAwake = !game.isGameStart || Time.RealNow - lastElsewhere > calm;
        if (isAwake == face.TakesPointers) return;
        face.TakesPointers = isAwake;
        face.Alpha = isAwake ? 1 : 0.6f;
    }

    bool IsOver(Vector2 finger) => FishTools.DistanceOnCanvas(finger, Transform) < Rect.Size.X * 0.7f;

    protected override void OnDestroyed() => PackerAssetBundleLoader.Main.SetReplaceBackAction(null);

    static void Leave()
    {
        if (Road.IsHeadingHome) return;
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
        showReviveTween?.Kill();
        Rect.AnchoredPosition = Rect.AnchoredPosition with { Y = y };
    }
}
