/*
 * Pitch follows the car's speed factor at once, while volume eases towards its goal.
 */
using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>A car's own sound, which rises with its speed.</summary>
public sealed class Motor : Component
{
    const float loud = 0.55f;

    public AudioSource Source = null!;

    protected override void OnFrame()
    {
        var car = DriveCar.Instance;
        bool drives = car.useAutoMove || car.isInBolang;
        // A factor of 3 gives 1.05, a standing car 0.75.
        Source.Pitch = Time.Scale == 0 ? 0 : 0.75f + 0.1f * (drives ? car._controlSpeed : 0);
        // Real time keeps this easing while the game's clock stands.
        Source.Volume = float.Lerp(Source.Volume, drives ? loud : loud / 3, Math.Clamp(Time.RealDelta * 4, 0, 1));
    }
}
