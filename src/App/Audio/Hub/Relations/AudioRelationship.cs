namespace Lumetto.Yiro;

/// <summary>What the start of one sound does to others: music grows quiet while a voice speaks.</summary>
public class AudioRelationship
{
    /// <summary>The sound that sets it off.</summary>
    public string? Key { get; set; }

    /// <summary>The sounds it acts on.</summary>
    public string[] RelatedKeys { get; set; } = [];

    /// <summary>Where the sound must start; null for anywhere.</summary>
    public string[]? SourceChannels { get; set; }

    /// <summary>Where the others are looked for; null for its own channel.</summary>
    public string[]? TargetChannels { get; set; }

    /// <summary>It holds on all channels, whatever those two say.</summary>
    public bool CrossChannel { get; set; }
    public IAudioRelationHandler? Handler { get; set; }

    internal bool HoldsOn(AudioChannel channel) => CrossChannel || SourceChannels is not { Length: > 0 } || SourceChannels.Contains(channel.ID);
}
