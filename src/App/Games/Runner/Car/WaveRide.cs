using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Lifts the car onto the waves, and sets it down again behind them.</summary>
public sealed class WaveRide : Component
{
    const float softness = 12;   // share of the car's tilt that it loses in a second behind the waves
    const float blend = 0.12f;   // seconds from the road onto the water

    const float mean = 1.6f;   // the sea's mean height over the road; the eye rises to it, and only the car nods on the waves
    const float calm = 1.3f;   // share of its way there that the eye goes in a second

    /// <summary>Feels the water from above.</summary>
    public FenxRotate Feeler = null!;

    /// <summary>Splashes while it swims.</summary>
    public ParticleSystem? Spray;
    float height, water, share;
    bool swims;

    protected override void OnFrame()
    {
        var (car, body) = (DriveCar.Instance, Feeler._zv);
        if (swims != car.isInBolang) Turn(car.isInBolang);
        var view = TestUpAndDown.Instance.camera;
        view.Lift = float.Lerp(view.Lift, swims ? mean : 0, Math.Clamp(Time.Delta * calm, 0, 1));
        if (!swims && height == 0) return;
        if (swims && Feeler._isHit) water = Feeler._hitInfo.Point.Y - car.Transform.Position.Y;
        share = Math.Clamp(share + (swims ? Time.Delta : -Time.Delta) / blend, 0, 1);
        float before = height;
        height = water * share;
        body.LocalPosition += new Vector3(0, height - before, 0);
        if (view.Foot is { } foot) view.Foot = foot with { Y = MathF.Min(0, height) }; // it stays in the picture in a valley too
        if (!swims) body.LocalRotation = Quaternion.Slerp(body.LocalRotation, Quaternion.Identity, height == 0 ? 1 : Math.Clamp(Time.Delta * softness, 0, 1));
    }

    void Turn(bool now)
    {
        Feeler.Enabled = swims = now;
        if (now) Spray?.Play();
        else Spray?.Stop();
    }
}
