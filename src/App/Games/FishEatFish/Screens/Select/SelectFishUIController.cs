using Lumetto.Yiro;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Nine fish to choose from. The chosen one swims beside them; one that the child hasn't won yet is a shadow.</summary>
public sealed class SelectFishUIController : Component
{
    /// <summary>Seconds of silence after which the child is spoken to.</summary>
    const float patience = 10;

    /// <summary>Seconds after which a hand shows how to start, or who doesn't sleep. A child that goes on tapping the lock needs it, too.</summary>
    internal const float HandAfter = 7;

    /// <summary>Seconds in which a touched fish is glad, before the round begins.</summary>
    const float joy = 0.7f;

    /// <summary>How a locked fish stands, in degrees: half turned away.</summary>
    const float lockedTurn = 30;

    static readonly int lookTexture = Shader.PropertyNumber("_MainTex");

    /// <summary>What is shown and hidden as a whole.</summary>
    public SceneObject selectFishUI = null!;
    public UnlockButton unlockButton = null!;
    public SceneObject[] showFishGos = [];

    /// <summary>The true colours of each fish, and the look of those that are still locked.</summary>
    public Texture2D[] normalFish = [];
    public Texture2D grayDarkFish = null!;

    /// <summary>Template for the cell that opens.</summary>
    public SceneObject unlockEffect = null!;

    /// <summary>The light over the fish itself.</summary>
    public SceneObject fishUnlockEffect = null!;

    List<FishCell> fishCells = [];
    float[]? showFishYAngles; // recorded once: later, a locked one stands otherwise
    float idleTimer;
    float stuck; // seconds since the choice came, or went from a fish that sleeps to one that can play
    bool isHandSeen, wasOwn;
    int lastOwn;
    AudioData? fishVoice;

    static EatFishGameManager Game => EatFishGameManager.Instance!;

    public void Show()
    {
        UIController.Instance!.uIState = UIState.SelectFish;
        selectFishUI.Active = true;
        Init();
    }

    public void Init()
    {
        showFishYAngles ??= Array.ConvertAll(showFishGos, static fish => fish.Transform.LocalEuler.Y);
        fishCells = Object.GetAllInChildren<FishCell>(includeInactive: true);
        for (int i = 0; i < fishCells.Count; i++) fishCells[i].Init(i, this);
        foreach (var fish in showFishGos) fish.Active = false;
        SelectCell(Game.currentFishIndex, playVoice: false);
    }

    public void Hide()
    {
        UIController.Instance!.uIState = UIState.Other;
        selectFishUI.Active = false;
        fishVoice?.Stop();
        HideHand();
    }

    public void SelectCell(int cellIndex, bool playVoice)
    {
        idleTimer = 0;
        showFishGos[Game.currentFishIndex].Get<FishModle>()!.Hide();
        fishCells[Game.currentFishIndex].chooseEffect.Active = false;
        fishCells[cellIndex].chooseEffect.Active = true;
        Game.currentFishIndex = cellIndex;
        if (Game.HasFish(cellIndex)) lastOwn = cellIndex;
        unlockButton.UpdateButtonSprite();
        showFishGos[cellIndex].Get<FishModle>()!.Show(cellIndex);
        fishVoice?.Stop();
        Dress(cellIndex, Game.HasFish(cellIndex));
        if (playVoice) PlaySelectFishVoice();
    }

    /// <summary>The large fish is touched. The child's own one wants to play at once; another one can be seen closely.</summary>
    public void TouchFish()
    {
        if (UIController.Instance!.uIState != UIState.SelectFish) return;
        if (!Game.HasCurrentFish())
        {
            UIController.Instance.unlockUI.Show();
            return;
        }
        UIController.Instance.uIMask.ShowMask(joy + 0.2f);
        Cheer();
        PlayShowVoice(Game.currentFishIndex);
        Tweens.DelayedCall(joy, unlockButton.OnUnlockBTClick, this);
    }

    public void PlaySelectFishVoice() => GameAudio.Say(Game.HasCurrentFish() ? Voices.Ready : Voices.Asleep);

    /// <summary>What the fish itself has to say.</summary>
    public void PlayShowVoice(int index)
    {
        if (fishVoice is { IsPlaying: true }) fishVoice.Stop();
        fishVoice = GameAudio.Sfx.Play(Sounds.Fish(index, FishMood.Hey));
    }

    /// <summary>The child has won this one.</summary>
    public void UnlockFish(int fishIndex)
    {
        fishCells[fishIndex].UnlockEffect(unlockEffect);
        UIController.Instance!.uIMask.ShowMask(2);
        Cheer();
        Tweens.DelayedCall(1, () =>
        {
            unlockButton.UpdateButtonSprite();
            ShowFishEffect(fishIndex);
            GameAudio.Say(Voices.NewFriend);
        }, this);
    }

    public void UnlockAllFish()
    {
        UIController.Instance!.uIMask.ShowMask(1);
        foreach (var cell in fishCells)
            if (!cell.hasThisFish) cell.UnlockEffect(unlockEffect);
        Cheer();
        Tweens.DelayedCall(1, () =>
        {
            unlockButton.UpdateButtonSprite();
            ShowFishEffect(Game.currentFishIndex);
        }, this);
    }

    public void ShowFishEffect(int fishIndex)
    {
        fishUnlockEffect.Active = false;
        fishUnlockEffect.Active = true;
        Tweens.DelayedCall(0.8f, () => ShowFishUnlock(fishIndex), this);
    }

    public void ShowFishUnlock(int fishIndex) => Dress(fishIndex, isOwn: true);

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null) return;
        ShowHand();
        if (GameAudio.Voice.IsCurrentAudioValid()) return;
        idleTimer += Time.Delta;
        if (idleTimer <= patience) return;
        PlaySelectFishVoice();
        idleTimer = 0;
    }

    void ShowHand()
    {
        bool isOwn = Game.HasCurrentFish(), hasChanged = isOwn != wasOwn;
        wasOwn = isOwn;
        stuck += Time.Delta;
        if (hasChanged && isOwn || UIController.Instance!.uIState != UIState.SelectFish) HideHand();
        else if (stuck > HandAfter && (!isHandSeen || hasChanged))
        {
            isHandSeen = true;
            UIController.Instance.guideUI.TapAt(isOwn ? unlockButton.Transform.ToWorld(new(34, -20, 0)) // beside its sign
                : fishCells[lastOwn].Transform.ToWorld(new(20, -20, 0)));
        }
    }

    void HideHand()
    {
        stuck = 0;
        if (isHandSeen) UIController.Instance!.guideUI.HideSelectFishGuideGuide();
        isHandSeen = false;
    }

    void Cheer() => showFishGos[Game.currentFishIndex].GetInChildren<Animator>(includeInactive: true)!.SetTrigger("Show");

    void Dress(int index, bool isOwn)
    {
        var fish = showFishGos[index];
        fish.Transform.LocalEuler = new(0, isOwn ? showFishYAngles![index] : lockedTurn, 0);
        Paint(fish, index, isOwn);
    }

    /// <summary>Gives a model its true colours, or the look of one that is still locked.</summary>
    public void Paint(SceneObject fish, int index, bool isOwn)
    {
        fish.GetInChildren<SkinnedMeshRenderer>(includeInactive: true)!.Material.SetTexture(lookTexture, isOwn ? normalFish[index] : grayDarkFish);
        fish.GetInChildren<Animator>(includeInactive: true)!.SetBool("Own", isOwn);
    }
}
