/*
 * Shows whether one fish is owned and passes clicks on to the holder. Init gives the cell its
 * index, which names the fish, and reads the ownership from the game. Show alone sets hasThisFish,
 * together with picture, lock and glass, so that they agree.
 */
using Lumetto.Framework.Extension;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>One fish among those to choose from. Its first child is its picture.</summary>
public sealed class FishCell : Component
{
    /// <summary>
    /// About 63 percent opaque, so the ground shows through a locked fish.
    /// </summary>
    static readonly Color locked = Color.White.WithAlpha(160 / 255f);

    /// <summary>The second one is the usual ground.</summary>
    public Sprite[] bgSprites = [];

    /// <summary>Locked, and one's own.</summary>
    public Sprite[] fishSprites = [];
    public SceneObject cellLock = null!, glass = null!, chooseEffect = null!;

    SelectFishUIController holder = null!;

    public int index { get; private set; }
    public bool hasThisFish { get; private set; }

    public void Init(int index, SelectFishUIController holder)
    {
        this.index = index;
        this.holder = holder;
        Show(EatFishGameManager.Instance!.HasFish(index));
    }

    /// <summary>Called by its button.</summary>
    public void OnCellClick()
    {
        if (!hasThisFish) YouMengData.AddClickUnlockFishTimer();
        // Comes before SelectCell, which starts a voice of its own.
        AudioHelper.Stop();
        holder.SelectCell(index, playVoice: true);
        GameAudio.Sfx.Play(Sounds.Click);
        UIController.Instance!.unlockUI.ChangeFishImage(index);
    }

    /// <summary>It opens.</summary>
    public void UnlockEffect(SceneObject unlockEffect)
    {
        Log.Info("解锁");
        // Changes only this cell and stores nothing; the next Init asks the game again.
        Show(true);
        unlockEffect.Copy(Transform);
    }

    void Show(bool isOwn)
    {
        hasThisFish = isOwn;
        Get<Image>()!.Sprite = bgSprites[1];
        var picture = Transform[0].Get<Image>()!;
        (picture.Sprite, picture.Color) = isOwn ? (fishSprites[1], Color.White) : (fishSprites[0], locked);
        cellLock.Active = glass.Active = !isOwn;
    }
}
