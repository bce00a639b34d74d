namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Breathes, so that a finger wants to press it.</summary>
public sealed class TweenChangeSize : Component
{
    public float maxScale = 1.1f;

    /// <summary>Seconds of one breath in, or out.</summary>
    public float effectDuration = 0.7f;
    public bool playAwake;

    Vector3? originSize;
    Tween? pulse;

    public void StartChangeSize()
    {
        originSize ??= Transform.LocalScale;
        if (pulse is { IsOver: false }) pulse.Restart();
        else pulse = Transform.ScaleTo(maxScale, effectDuration).Ease(Ease.InOutSine).Yoyo();
    }

    public void EndChangeSize()
    {
        pulse?.Kill();
        if (originSize is { } size) Transform.LocalScale = size;
    }

    protected override void OnCreated()
    {
        originSize ??= Transform.LocalScale;
        if (playAwake) StartChangeSize();
    }
}
