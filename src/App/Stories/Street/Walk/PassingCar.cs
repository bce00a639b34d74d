namespace Zorbly.Street;

/// <summary>Drives through the street now and then. Touched, it honks and jumps.</summary>
public sealed class PassingCar : Component, IPointerDown
{
    public float From = -20, To = 20, Seconds = 7, Pause = 6;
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
