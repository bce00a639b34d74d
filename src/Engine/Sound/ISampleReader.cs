namespace Engine;

/// <summary>Reads a sound file from front to back.</summary>
interface ISampleReader
{
    int Channels { get; }
    int Rate { get; }
    int Frames { get; }

    /// <summary>Fills the span with whole frames, channels in turn; returns the number of samples, 0 at the end.</summary>
    int Read(Span<short> target);
}
