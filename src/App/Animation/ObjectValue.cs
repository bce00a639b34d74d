namespace Lumetto;

/// <summary>One value of an object that can be read and set: what tracks, key frames and tweens move.</summary>
public sealed class ObjectValue<TObject, TValue>(Func<TObject, TValue> get, Action<TObject, TValue> set) : IObjectValue<TObject, TValue>
{
    public TValue Get(TObject from) => get(from);
    public void Set(TObject to, TValue value) => set(to, value);
}
