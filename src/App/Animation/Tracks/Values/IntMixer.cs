namespace Lumetto.CodingTools;

/// <summary>Sums up in fractions and gives the whole number below.</summary>
public sealed class IntMixer
{
    readonly FloatMixer sum = new();
    bool isTouched;

    public void SetupFrame()
    {
        sum.SetupFrame();
        isTouched = false;
    }

    public void Blend(int startValue, int endValue, float progress, float inputWeight)
    {
        isTouched |= inputWeight != 0;
        // Exact where both are the same: a little less would be a whole number less.
        float value = startValue + (endValue - startValue) * progress;
        sum.Blend(value, value, 0, inputWeight);
    }

    public int ApplyFrame(int value) => isTouched ? (int)MathF.Floor(sum.ApplyFrame(value)) : value;
    public void ApplyFrame(ref int value) => value = ApplyFrame(value);
}
