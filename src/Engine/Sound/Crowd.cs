using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Keeps many sounds at once from being much louder than the loudest of them: a child who presses everything hears a
/// crowd, not a wall of noise. Up to four equal sounds, or two that coincide, pass untouched.
/// </summary>
struct Crowd()
{
    /// <summary>Energy of all sounds beside that of the loudest: 6 dB.</summary>
    const float Most = 4;

    /// <summary>Any crowd may be this loud: some 40 dB below full scale.</summary>
    const float Quiet = 0.5f;

    /// <summary>Share of the past in each block: it counts for some 50 ms.</summary>
    const float Memory = 0.9f;

    float whole, loudest, gain = 1;

    /// <summary>Adds a voice's part to the block, and gives how loud the voice was lately.</summary>
    public static float Add(ReadOnlySpan<float> part, Span<float> block, float loudness)
    {
        var own = MemoryMarshal.Cast<float, Vector<float>>(part);
        var all = MemoryMarshal.Cast<float, Vector<float>>(block);
        for (int i = 0; i < own.Length; i++) all[i] += own[i];
        for (int i = own.Length * Vector<float>.Count; i < part.Length; i++) block[i] += part[i];
        return loudness * Memory + Energy(part);
    }

    public void Hold(Span<float> block, float loudestVoice)
    {
        whole = whole * Memory + Energy(block);
        // What has just ended still counts in both, so that the others don't dip.
        loudest = MathF.Max(loudest * Memory, loudestVoice);
        float limit = MathF.Max(loudest * Most, Quiet);
        float goal = whole > limit ? MathF.Sqrt(limit / whole) : 1;
        if (gain == 1 && goal == 1) return;
        float step = (goal - gain) * 2 / block.Length;
        for (int i = 0; i + 1 < block.Length; i += 2)
        {
            gain += step;
            block[i] *= gain;
            block[i + 1] *= gain;
        }
        gain = goal;
    }

    /// <summary>Without what is too low to be heard as loud.</summary>
    static float Energy(ReadOnlySpan<float> samples)
    {
        var wide = MemoryMarshal.Cast<float, Vector<float>>(samples);
        var squares = Vector<float>.Zero;
        var sums = Vector<float>.Zero;
        foreach (var some in wide)
        {
            squares += some * some;
            sums += some;
        }
        float energy = Vector.Sum(squares), sum = Vector.Sum(sums);
        foreach (float sample in samples[(wide.Length * Vector<float>.Count)..])
        {
            energy += sample * sample;
            sum += sample;
        }
        return MathF.Max(0, energy - sum * sum / samples.Length);
    }
}
