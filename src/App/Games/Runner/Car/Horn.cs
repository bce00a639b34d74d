namespace Lumetto.Zorbly;

/// <summary>A touched car honks and hops, on the road too.</summary>
public sealed class Horn : Component, IPointerDown
{
    public AudioSource Sound = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        var car = DriveCar.Instance;
        if (car.isInBolang) return;
        Sound.Play();
        car.leftTween.Restart("14");
        car.fenfenAnim.PlayOnce("加速");
    }
}
