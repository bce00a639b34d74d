namespace Zorbly.Street;

/// <summary>Drives through the street now and then. Touched, it honks and jumps.</summary>
public sealed class PassingCar : Component, IPointerDown
{
    /// <summary>Its x at the beginning of its way.</summary>
    public float From = -20;

    /// <summary>Its x at the end.</summary>
    public float To = 20;

    /// <summary>For one way.</summary>
    public float Seconds = 7;

    /// <summary>Seconds until it comes again.</summary>
    public float Pause = 6;
    public AudioClip? Horn;

    protected override void OnStarted() => StartRoutine(Drive());

    public void OnPointerDown(PointerEvent pointer)
    {
        Audio.Play(Horn, 0.6f);
        var body = Transform[0];
        if (!Tweens.IsTweening(body)) body.LocalMoveYTo(body.LocalPosition.Y + 0.5f, 0.2f).Yoyo(2);
    }

    IEnumerator Drive()
    {
        while (true)
        {
            yield return Wait.Seconds(Pause);
            Transform.Position = Transform.Position with { X = From };
            yield return Transform.MoveXTo(To, Seconds).Ease(Ease.Linear);
        }
    }
}
