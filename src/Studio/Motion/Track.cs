/*
 * Turns timed points into a smooth curve and reads it at a moment. Eased gives the points slopes,
 * and At blends the two keys around a time. Both count on ascending times, and At on at least one
 * key.
 */
namespace Studio;

/// <summary>One joint's local position, rotation or scale over time, as Hermite keys.</summary>
public sealed record Track(string Joint, Channel Channel, IReadOnlyList<Key> Keys)
{
    public Vector3 At(float time)
    {
        if (time <= Keys[0].Time) return Keys[0].Value;
        for (int i = 1; i < Keys.Count; i++)
        {
            if (time > Keys[i].Time) continue;
            Key a = Keys[i - 1], b = Keys[i];
            // The earlier key lies before time and the later one not, so span is above zero even
            // where keys share a time.
            float span = b.Time - a.Time, t = (time - a.Time) / span, t2 = t * t, t3 = t2 * t;
            return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * span * a.Slope
                + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * span * b.Slope;
        }
        return Keys[^1].Value;
    }

    /// <summary>Slopes that never run past a key's value: overshoot is drawn by keys, not by accident.</summary>
    public static IReadOnlyList<Key> Eased(IReadOnlyList<(float Time, Vector3 Value)> points, bool loops)
    {
        var keys = new Key[points.Count];
        for (int i = 0; i < keys.Length; i++)
        {
            var (time, value) = points[i];
            Vector3 slope = default;
            bool edge = i == 0 || i == keys.Length - 1;
            if (keys.Length > 2 && (!edge || loops))
            {
                // In a loop the last point stands for the first again, so both ends look to the
                // second-last and the second point.
                var last = edge ? points[^2] : points[i - 1];
                var next = edge ? points[1] : points[i + 1];
                float before = edge ? points[^1].Time - last.Time : time - last.Time;
                float after = edge ? next.Time - points[0].Time : next.Time - time;
                for (int axis = 0; axis < 3; axis++)
                {
                    float rise = (value[axis] - last.Value[axis]) / before, fall = (next.Value[axis] - value[axis]) / after;
                    // The harmonic mean stays near the gentler side: 1 and 3 give 1.5. Peaks,
                    // valleys and flat stretches get 0.
                    slope[axis] = rise * fall <= 0 ? 0 : 2 * rise * fall / (rise + fall);
                }
            }
            keys[i] = new(time, value, slope);
        }
        return keys;
    }
}
