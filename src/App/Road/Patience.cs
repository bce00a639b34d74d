using System.Diagnostics;
using Lumetto.Product;

namespace Zorbly.Home;

/// <summary>
/// How long something from the disk is waited for, by the machine's clock. It has to be looked at in every frame: time in
/// which the program stood still, or a question was open, doesn't count.
/// </summary>
sealed class Patience(float seconds)
{
    /// <summary>Of one frame, in seconds.</summary>
    const double most = 0.5;

    /// <summary>Seconds after which an answer isn't expected any more.</summary>
    public static float Usual = 30;

    double left = seconds;
    long seen = Stopwatch.GetTimestamp();

    public bool IsOver
    {
        get
        {
            long now = Stopwatch.GetTimestamp();
            if (!NativePluginEventHandler.IsHeld) left -= Math.Min(most, Stopwatch.GetElapsedTime(seen, now).TotalSeconds);
            seen = now;
            return left < 0;
        }
    }
}
