namespace Zorbly.FishEatFish;

/// <summary>A ray of light in the water: it sways, and grows brighter and darker.</summary>
public sealed class SunRay : Component
{
    /// <summary>Where it begins, so that no two sway in step.</summary>
    public float Phase;

    /// <summary>Degrees to each side.</summary>
    public float Sway = 5;

    SpriteRenderer ray = null!;
    float brightness;

    protected override void OnStarted() => (ray, brightness) = (Get<SpriteRenderer>()!, Get<SpriteRenderer>()!.Color.a);

    protected override void OnFrame()
    {
        float time = Time.Now * 0.5f + Phase;
        Transform.LocalEuler = new(0, 0, 16 + Sway * MathF.Sin(time));
        ray.Color.a = brightness * (0.75f + 0.25f * MathF.Sin(time * 1.7f + Phase));
    }
}
