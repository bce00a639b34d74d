namespace Lumetto.Zorbly;

/// <summary>Lifts the car onto the waves, and sets it down again behind them.</summary>
public sealed class WaveRide : Component
{
    const float softness = 12;

    /// <summary>Feels the water from above.</summary>
    public FenxRotate Feeler = null!;

    /// <summary>Splashes while it swims.</summary>
    public ParticleSystem? Spray;
    float height;
    bool swims;

    protected override void OnFrame()
    {
        var (car, body) = (DriveCar.Instance, Feeler._zv);
        if (swims != car.isInBolang) Turn(car.isInBolang);
        if (!swims && height == 0) return;
        float water = swims && Feeler._isHit ? Feeler._hitInfo.Point.Y - car.Transform.Position.Y : 0;
        float before = height;
        height = float.Lerp(height, water, Math.Clamp(Time.Delta * softness, 0, 1));
        if (!swims && MathF.Abs(height) < 0.01f) height = 0;
        body.LocalPosition += new Vector3(0, height - before, 0);
        if (!swims) body.LocalRotation = Quaternion.Slerp(body.LocalRotation, Quaternion.Identity, height == 0 ? 1 : Math.Clamp(Time.Delta * softness, 0, 1));
    }

    void Turn(bool now)
    {
        Feeler.Enabled = swims = now;
        if (now) Spray?.Play();
        else Spray?.Stop();
    }
}
