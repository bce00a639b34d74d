namespace Lumetto.Yiro;

/// <summary>How a sound is to be played.</summary>
public record struct AudioPlayOptions
{
    public string? Key { get; set; }
    public bool Loop { get; set; }
    public AudioPlayMode PlayMode { get; set; }

    /// <summary>Heeded when their blend is above 0.</summary>
    public AudioSpatialSettings SpatialSettings { get; set; }

    /// <summary>For <see cref="AudioPlayMode.Priority"/>: the smaller number wins.</summary>
    public int Priority { get; set; }

    /// <summary>Seconds before it starts.</summary>
    public float Delay { get; set; }

    /// <summary>For <see cref="AudioPlayMode.Multiple"/>: so many sounds of this key at once; 0 allows any number.</summary>
    public short MaxNumAllowed { get; set; }
    public AudioMaxNumPlayStrategy MaxNumPlayStrategy { get; set; }

    /// <summary>Null keeps it at the channel's volume.</summary>
    public AudioFadeOptions? FadeOptions { get; set; }
}
