namespace Lumetto.CodingTools;

/// <summary>Sums up in each frame what the clips of a track want one value to be.</summary>
/// <typeparam name="TKept">The form in which clips keep it: turns, for one, are kept as angles.</typeparam>
public interface IValueMixer<TKept, TValue>
{
    void SetupFrame();
    void Blend(TKept startValue, TKept endValue, float progress, float inputWeight);

    /// <param name="value">As it is now.</param>
    TValue ApplyFrame(TValue value);
}
