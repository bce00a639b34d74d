namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A closer look at the chosen fish. It takes the place of the choice and gives it back.</summary>
public sealed class UnlockUIController : Component
{
    /// <summary>Seconds of each half of the change.</summary>
    public float showDuration = 0.4f;
    public SceneObject selectFishUI = null!;
    public Image[] fishImages = [];

    const float turn = 42;          // degrees that the fish turns to each side
    const float turnSpeed = 1.3f;   // how fast it turns

    float openedAt;
    float shown; // seconds since it has opened
    bool isHandSeen;
    Vector3? originSize, originSelectFishSize;

    /// <summary>Its first child, which is what opens and closes.</summary>
    Transform rect => Transform[0];

    public void ChangeFishImage(int index)
    {
        for (int i = 0; i < fishImages.Length; i++) fishImages[i].Object.Active = i == index;
    }

    public void Show()
    {
        var ui = UIController.Instance!;
        if (ui.uIState != UIState.SelectFish) return;
        originSize ??= rect.LocalScale;
        originSelectFishSize ??= selectFishUI.Transform.LocalScale;
        ui.uIState = UIState.Ignore;
        ChangeFishImage(EatFishGameManager.Instance!.currentFishIndex);
        selectFishUI.Transform.ScaleTo(0.5f, showDuration).Ease(Ease.Linear).OnEnd(() =>
        {
            selectFishUI.Active = false;
            Object.Active = true;
            openedAt = Time.Now;
            shown = 0;
            int index = EatFishGameManager.Instance.currentFishIndex;
            ui.selectFishUI.Paint(fishImages[index].Object, index, EatFishGameManager.Instance.HasFish(index));
            Open(rect, originSize.Value, 0.7f, () =>
            {
                ui.uIState = UIState.Unlock;
                GameAudio.Voice.Play(Voices.HowToWake);
            });
        });
    }

    /// <summary>The fish is touched, and shows what it can.</summary>
    public void Cheer()
    {
        int index = EatFishGameManager.Instance!.currentFishIndex;
        fishImages[index].GetInChildren<Animator>(includeInactive: true)!.SetTrigger("Show");
        UIController.Instance!.selectFishUI.PlayShowVoice(index);
        openedAt = Time.Now;
    }

    /// <param name="isUnlock">The child gets the fish.</param>
    public void Hide(bool isUnlock)
    {
        var ui = UIController.Instance!;
        if (ui.uIState != UIState.Unlock) return;
        ui.uIState = UIState.Ignore;
        if (isHandSeen) ui.guideUI.HideSelectFishGuideGuide();
        isHandSeen = false;
        rect.ScaleTo(0.7f, showDuration).Ease(Ease.Linear).OnEnd(() =>
        {
            Object.Active = false;
            rect.LocalScale = originSize!.Value;
            selectFishUI.Active = true;
            Open(selectFishUI.Transform, originSelectFishSize!.Value, 0.5f, () =>
            {
                if (isUnlock) EatFishGameManager.Instance!.Unlock();
                ui.uIState = UIState.SelectFish;
            });
        });
    }

    protected override void OnFrame()
    {
        var fish = fishImages[EatFishGameManager.Instance!.currentFishIndex].Transform[0];
        fish.LocalEuler = new(0, turn * MathF.Sin((Time.Now - openedAt) * turnSpeed) - 52, 0);
        shown += Time.Delta;
        if (isHandSeen || shown < SelectFishUIController.HandAfter || UIController.Instance!.uIState != UIState.Unlock) return;
        isHandSeen = true;
        UIController.Instance.guideUI.TapAt(GetInChildren<UnlockBackBT>()!.Transform[0].ToWorld(new(20, -20, 0)));
    }

    /// <summary>Grows a little too far, and settles.</summary>
    void Open(Transform what, Vector3 size, float from, Action then)
    {
        what.LocalScale = new(from);
        what.ScaleTo(size * 1.1f, showDuration - 0.1f).Then().ScaleTo(size, 0.1f).OnEnd(then);
    }
}
