using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Changes one value of its subject: to an end, or from a start to what it is now. The value is a float, a vector or
/// a colour; all of them lie in memory like the first parts of a vector of four, and are counted as one.
/// </summary>
sealed class ValueTween<T, TValue>(T subject, Func<T, TValue> get, Action<T, TValue> set, TValue given, float seconds, bool isFrom = false)
    : Tween<T>(subject, seconds) where T : class where TValue : unmanaged
{
    Vector4 from, way;
    bool hasBegun;

    private protected override float? Distance
    {
        get
        {
            if (!hasBegun) Begin();
            return way.Length();
        }
    }

    protected override void Begin()
    {
        hasBegun = true;
        Vector4 now = AsVector(get(Subject)), other = AsVector(given);
        from = isFrom ? other : now;
        way = isFrom ? now - other : IsRelative ? other : other - now;
    }

    protected override void Apply(float share)
    {
        var value = from + way * share;
        if (IsSnapping) value = Vector4.Round(value);
        set(Subject, Unsafe.As<Vector4, TValue>(ref value));
    }

    static Vector4 AsVector(TValue value)
    {
        var vector = Vector4.Zero;
        Unsafe.As<Vector4, TValue>(ref vector) = value;
        return vector;
    }
}
