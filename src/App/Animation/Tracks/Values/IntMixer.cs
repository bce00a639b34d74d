namespace Lumetto.CodingTools;

/// <summary>Sums up in fractions and gives the whole number below.</summary>
public sealed class IntMixer
{
    readonly FloatMixer sum = new();

    public void SetupFrame() => sum.SetupFrame();
    public void Blend(int startValue, int endValue, float progress, float inputWeight) => sum.Blend(startValue, endValue, progress, inputWeight);
    public int ApplyFrame(int value) => (int)MathF.Floor(sum.ApplyFrame(value));
    public void ApplyFrame(ref int value) => value = ApplyFrame(value);
}
