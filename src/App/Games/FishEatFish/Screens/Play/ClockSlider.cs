/*
 * Turns the remaining time into one or two digit pictures and changes them only when the whole
 * number changes, so it can be called every frame. Hide shrinks the clock and marks it as empty,
 * and the next SetSliderValue brings it back.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Counts golden time down. Each new number hops, and the last ones tick.</summary>
public sealed class ClockSlider : Component
{
    public Sprite[] numberSprites = [];

    /// <summary>For numbers of one digit, and of two.</summary>
    public Image numberImage = null!;
    public Image[] numberTwoImages = [];

    int currentNumber = 9;

    public void SetSliderValue(float RemainingTime)
    {
        // The fraction is cut off: 12.7 becomes 12 and is shown as 1 and 2, if the upper limit
        // allows it.
        int number = Math.Clamp((int)RemainingTime, 0, EatFishGameManager.Instance!.goldenTimeController.goldenDuration + 1);
        if (number == currentNumber) return;
        if (currentNumber < 0) Transform.LocalScale = Vector3.One;
        currentNumber = number;
        bool hasTwo = number >= 10;
        numberImage.Object.Active = !hasTwo;
        foreach (var image in numberTwoImages) image.Object.Active = hasTwo;
        if (hasTwo)
        {
            numberTwoImages[0].Sprite = numberSprites[number / 10 % 10];
            numberTwoImages[1].Sprite = numberSprites[number % 10];
        }
        else numberImage.Sprite = numberSprites[number];
        Hop(numberImage.Transform);
        foreach (var image in numberTwoImages) Hop(image.Transform);
        if (number <= 4) GameAudio.Sfx.Play(Sounds.Tick);
    }

    /// <summary>Takes the digits away; the clock itself stays.</summary>
    public void Hide()
    {
        // No clamped number is ever -1, so the next value is sure to be drawn, and the shrunken
        // clock gets its size back.
        currentNumber = -1;
        numberImage.Object.Active = false;
        foreach (var image in numberTwoImages) image.Object.Active = false;
        Transform.ScaleTo(0, 0.3f).Ease(Ease.InBack);
    }

    static void Hop(Transform digit)
    {
        // An unfinished hop is ended first, or two would pull at the same scale.
        Tweens.Of(digit).Kill();
        digit.LocalScale = Vector3.One;
        digit.ScaleTo(new Vector3(0.7f, 2, 1), 0.15f).Then().ScaleTo(new Vector3(1.7f, 0.7f, 1), 0.15f).Then().ScaleTo(1, 0.15f);
    }
}
