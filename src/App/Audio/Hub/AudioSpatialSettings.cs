/*
 * Copies six spatial values onto an audio source in one go. ApplyTo overwrites each of them, so a
 * setting that nobody filled in reaches the source as the struct's default of zero.
 */
namespace Lumetto.Yiro;

/// <summary>How a sound is heard from its place.</summary>
public record struct AudioSpatialSettings
{
    public float SpatialBlend { get; set; }
    public float DopplerLevel { get; set; }
    public float Spread { get; set; }
    public Falloff RollOffMode { get; set; }
    public float MinDistance { get; set; }
    public float MaxDistance { get; set; }

    public readonly void ApplyTo(AudioSource source)
    {
        source.SpatialBlend = SpatialBlend;
        source.DopplerLevel = DopplerLevel;
        source.Spread = Spread;
        source.Falloff = RollOffMode;
        source.MinDistance = MinDistance;
        source.MaxDistance = MaxDistance;
    }
}
