/*
 * Keeps a sliding window of the last bufferSize values in a queue and sums it afresh on each
 * GetVal, which gives 0 while the window is empty.
 */
namespace Lumetto.Yiro.Lib;

/// <summary>The mean of the last few values.</summary>
public class ScrollValBuffer(int bufferSize)
{
    readonly Queue<float> _buffer = new(bufferSize + 1);

    public void SetVal(float val)
    {
        _buffer.Enqueue(val);
        // With a bufferSize of 3, the fourth value pushes out the first.
        if (_buffer.Count > bufferSize) _buffer.Dequeue();
    }

    public float GetVal()
    {
        float sum = 0;
        foreach (float val in _buffer) sum += val;
        return _buffer.Count == 0 ? 0 : sum / _buffer.Count;
    }

    public void Clear() => _buffer.Clear();
}
