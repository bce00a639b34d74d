namespace Lumetto.Zorbly;

/// <summary>Lifts the car onto the waves, and sets it down again behind them.</summary>
public sealed class WaveRide : Component
{
    const float softness = 12, blend = 0.12f; // seconds from the road onto the water

    /// <summary>Feels the water from above.</summary>
    public FenxRotate Feeler = null!;

    /// <summary>Where the camera hangs.</summary>
    public Transform Eye = null!;

    /// <summary>Splashes while it swims.</summary>
    public ParticleSystem? Spray;
    float height, water, share;
    bool swims;

    protected override void OnFrame()
    {
        var (car, body) = (DriveCar.Instance, Feeler._zv);
        if (swims != car.isInBolang) Turn(car.isInBolang);
        if (!swims && height == 0) return;
        if (swims && Feeler._isHit) water = Feeler._hitInfo.Point.Y - car.Transform.Position.Y;
        share = Math.Clamp(share + (swims ? Time.Delta : -Time.Delta) / blend, 0, 1);
        float before = height;
        height = water * share;
        body.LocalPosition += new Vector3(0, height - before, 0);
        Eye.LocalPosition += new Vector3(0, height - before, 0);
        if (!swims) body.LocalRotation = Quaternion.Slerp(body.LocalRotation, Quaternion.Identity, height == 0 ? 1 : Math.Clamp(Time.Delta * softness, 0, 1));
    }

    void Turn(bool now)
    {
        Feeler.Enabled = swims = now;
        if (now) Spray?.Play();
        else Spray?.Stop();
    }
}
