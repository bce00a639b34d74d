namespace Lumetto.LittleGame.FishEatFish;

/// <summary>A heart that drains, and the seconds that are left.</summary>
public sealed class ReviveHeart : Component
{
    static readonly int fill = Shader.PropertyNumber("_FillAmount");

    /// <summary>The digits from 0 on.</summary>
    public Sprite[] reviveNumbers = [];
    public Image heart = null!, number = null!;

    /// <summary>In the heart is the fish that may come back: one picture of each that a child can have.</summary>
    public Image face = null!;
    public Sprite[] faces = [];

    /// <summary>What its material calls empty.</summary>
    public float minFillAmount = -0.04f;

    /// <summary>What its material calls full.</summary>
    public float maxFillAmount = 1.004f;

    int currentCount, maxCount;

    public void Init(int maxCount)
    {
        this.maxCount = maxCount;
        currentCount = -1;
        face.Sprite = faces[EatFishGameManager.Instance!.currentFishIndex];
        ChangeHeartUI(maxCount - 0.01f);
    }

    public void ChangeHeartUI(float timer)
    {
        heart.Material!.SetFloat(fill, minFillAmount + timer / maxCount * (maxFillAmount - minFillAmount));
        int count = timer < 0 ? 0 : Math.Min((int)timer + 1, reviveNumbers.Length - 1);
        if (count == currentCount) return;
        currentCount = count;
        number.Sprite = reviveNumbers[count];
        Tweens.Of(number.Transform).Kill();
        number.Transform.LocalScale = new(1.5f);
        number.Transform.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
    }
}
