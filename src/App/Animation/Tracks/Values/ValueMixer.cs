namespace Lumetto.CodingTools;

/// <summary>Sums up what the clips of a track want a value to be in one frame; what they leave open stays as it is.</summary>
public abstract class ValueMixer<T> : IValueMixer<T, T> where T : struct
{
    protected T _blendedValue;
    protected float _totalWeight;

    public void SetupFrame() => (_blendedValue, _totalWeight) = (default, 0);

    public void Blend(T startValue, T endValue, float progress, float inputWeight) =>
        Add(Sum(Sum(default, startValue, 1 - progress), endValue, progress), inputWeight);

    /// <param name="value">As it is now.</param>
    public T ApplyFrame(T value) => _totalWeight == 0 ? value : _blendedValue = Sum(_blendedValue, value, 1 - _totalWeight);
    public void ApplyFrame(ref T value) => value = ApplyFrame(value);

    protected void Add(T value, float weight)
    {
        _totalWeight += weight;
        _blendedValue = Sum(_blendedValue, value, weight);
    }

    protected abstract T Sum(T sum, T value, float weight);
}
