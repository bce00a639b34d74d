/*
 * Gives a value for any time from a sorted list of keys. At first brings the time into the range
 * of the keys by the wrap modes, then finds the two keys around it by halving, and blends them
 * with a cubic that follows their tangents. The search relies on the order of the keys: the
 * constructor and Add keep it, but code that writes Keys directly must do so itself.
 */
namespace Engine;

/// <summary>A value over time, drawn smoothly through its keys. Scene files hold it.</summary>
[Serializable]
public sealed class AnimationCurve
{
    /// <summary>In order of their times.</summary>
    public CurveKey[] Keys;
    public CurveWrap Before, After;

    public AnimationCurve() => Keys = [];
    /// <summary>
    /// Sorts into a new array, so the caller's stays as it is.
    /// </summary>
    public AnimationCurve(params CurveKey[] keys) => Keys = [.. keys.OrderBy(static key => key.Time)];

    public static AnimationCurve Constant(float value) => new(new CurveKey(0, value));

    public static AnimationCurve Linear(float fromTime, float from, float toTime, float to)
    {
        // Two keys at the same time would divide by zero.
        float slope = toTime == fromTime ? 0 : (to - from) / (toTime - fromTime);
        return new(new CurveKey(fromTime, from, slope, slope), new CurveKey(toTime, to, slope, slope));
    }

    /// <summary>Starts and ends at rest.</summary>
    public static AnimationCurve InOut(float fromTime, float from, float toTime, float to) => new(new CurveKey(fromTime, from), new CurveKey(toTime, to));

    /// <summary>Time of the last key.</summary>
    public float End => Keys.Length == 0 ? 0 : Keys[^1].Time;

    /// <summary>Adds a key, or replaces the one at that time, and smooths the curve there.</summary>
    public void Add(float time, float value)
    {
        int place = 0;
        while (place < Keys.Length && Keys[place].Time < time) place++;
        bool isTaken = place < Keys.Length && Keys[place].Time == time;
        Keys = [.. Keys[..place], new CurveKey(time, value), .. Keys[(isTaken ? place + 1 : place)..]];
        // The neighbours are smoothed too, as their slopes now lead to the new key. This
        // overwrites tangents that were set by hand there.
        for (int i = Math.Max(0, place - 1); i <= place + 1 && i < Keys.Length; i++) Smooth(i);
    }

    /// <summary>Lets the curve pass a key without a corner.</summary>
    public void Smooth(int key)
    {
        ref var middle = ref Keys[key];
        // NaN stands for a missing neighbour. An end key takes the slope of its one side, a lone
        // key gets 0, and one between slopes of 2 and 4 gets 3.
        float before = key > 0 ? Slope(Keys[key - 1], middle) : float.NaN;
        float after = key < Keys.Length - 1 ? Slope(middle, Keys[key + 1]) : float.NaN;
        if (float.IsNaN(before)) before = after;
        if (float.IsNaN(after)) after = before;
        middle.InTangent = middle.OutTangent = float.IsNaN(before) ? 0 : (before + after) / 2;

        static float Slope(in CurveKey a, in CurveKey b) => (b.Value - a.Value) / (b.Time - a.Time);
    }

    public float At(float time)
    {
        var keys = Keys;
        if (keys.Length == 0) return 0;
        if (keys.Length == 1) return keys[0].Value;
        time = Wrapped(time, keys[0].Time, keys[^1].Time);
        if (time <= keys[0].Time) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;
        // From here on, time lies at or after the low key and before the high one, so their times
        // differ and Between can divide by the distance.
        int low = 0, high = keys.Length - 1;
        while (high - low > 1)
        {
            int middle = (low + high) / 2;
            if (keys[middle].Time <= time) low = middle;
            else high = middle;
        }
        return Between(keys[low], keys[high], time);
    }

    float Wrapped(float time, float start, float end)
    {
        if (time >= start && time <= end) return time;
        var wrap = time < start ? Before : After;
        float length = end - start;
        if (wrap == CurveWrap.Hold || length <= 0) return time;
        float rounds = (time - start) / length;
        // Floor makes this work before the start too. With keys from 0 to 2, a time of -0.5 is
        // -0.25 rounds and a share of 0.75, so Loop reads at 1.5. PingPong turns odd rounds round,
        // here to 0.25, and reads at 0.5.
        float share = rounds - MathF.Floor(rounds);
        if (wrap == CurveWrap.PingPong && ((long)MathF.Floor(rounds) & 1) != 0) share = 1 - share;
        return start + share * length;
    }

    static float Between(in CurveKey a, in CurveKey b, float time)
    {
        // A step holds the first value up to the next key; an infinite tangent in the sum below
        // would give no usable number.
        if (!float.IsFinite(a.OutTangent) || !float.IsFinite(b.InTangent)) return a.Value;
        float length = b.Time - a.Time;
        float t = (time - a.Time) / length, t2 = t * t, t3 = t2 * t;
        // Tangents are per unit of time while t runs from 0 to 1, hence the factor length.
        // Halfway, each value counts 0.5 and the tangents count length / 8 and -length / 8.
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * length * a.OutTangent
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * length * b.InTangent;
    }
}
