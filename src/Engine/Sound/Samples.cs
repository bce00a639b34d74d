namespace Engine;

/// <summary>Between samples of 16 bits, as clips keep them, and numbers from -1 to 1.</summary>
static class Samples
{
    public static short ToShort(float value) => float.IsNaN(value) ? (short)0 : (short)Math.Clamp(MathF.Round(value * 32768), -32768, 32767);

    public static void ToShorts(ReadOnlySpan<float> source, Span<short> target)
    {
        for (int i = 0; i < source.Length; i++) target[i] = ToShort(source[i]);
    }

    public static void ToFloats(ReadOnlySpan<short> source, Span<float> target)
    {
        for (int i = 0; i < source.Length; i++) target[i] = source[i] / 32768f;
    }
}
