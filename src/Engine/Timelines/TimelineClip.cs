namespace Engine;

/// <summary>The time of a track in which something acts. Where two overlap, one fades into the other.</summary>
[Serializable]
public sealed class TimelineClip
{
    /// <summary>In seconds.</summary>
    public float Start, Length = 1;

    /// <summary>Seconds in which it gains its weight where no other clip overlaps it.</summary>
    public float EaseIn;

    /// <summary>Seconds in which it loses its weight there.</summary>
    public float EaseOut;

    public TimelineContent? Content;

    /// <summary>From 0 to 1.</summary>
    /// <param name="track">All clips of its track.</param>
    /// <param name="time">Of the timeline.</param>
    internal float WeightAt(TimelineClip[] track, double time)
    {
        double end = (double)Start + Length;
        if (time < Start || time >= end) return 0;
        double rise = EaseIn, fall = EaseOut;
        foreach (var other in track)
        {
            if (ReferenceEquals(other, this)) continue;
            double otherEnd = (double)other.Start + other.Length;
            if (other.Start <= Start && otherEnd > Start && otherEnd < end) rise = otherEnd - Start;
            else if (other.Start > Start && other.Start < end && otherEnd >= end) fall = end - other.Start;
        }
        return Smooth(rise, time - Start) * Smooth(fall, end - time);

        static float Smooth(double length, double passed)
        {
            float share = length > 0 ? Math.Clamp((float)(passed / length), 0, 1) : 1;
            return share * share * (3 - 2 * share);
        }
    }
}
