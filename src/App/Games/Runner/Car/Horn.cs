using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>A touched car honks and hops. While fingers steer, the car itself tells which of them mean it.</summary>
public sealed class Horn : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent pointer)
    {
        if (!DriveCar.Instance.TakesSwipes) DriveCar.Instance.Greet();
    }
}
