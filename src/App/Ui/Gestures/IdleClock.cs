using Lumetto.Product;

namespace Zorbly.Home;

/// <summary>Counts how long a child has done nothing, so that a hand or a voice helps in time.</summary>
public sealed class IdleClock
{
    public float Seconds { get; private set; }

    /// <summary>To be called in each frame.</summary>
    public void Count(bool isBusy = false) => Count(isBusy, Time.Delta);

    /// <summary>
    /// The same with the frame's length, for help that comes while the game's time stands still. While a question of the
    /// host's covers the app, nobody waits for help.
    /// </summary>
    public void Count(bool isBusy, float frame)
    {
        if (isBusy) Seconds = 0;
        else if (!NativePluginEventHandler.IsHeld) Seconds += frame;
    }

    /// <param name="passed">Seconds that count already, so that the first help comes earlier; below 0 it comes later.</param>
    public void Restart(float passed = 0) => Seconds = passed;

    /// <summary>True once when the child has waited so long. Then it counts anew.</summary>
    public bool Rings(float patience)
    {
        if (Seconds < patience) return false;
        Seconds = 0;
        return true;
    }
}
