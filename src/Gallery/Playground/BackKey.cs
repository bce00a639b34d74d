/*
 * In each frame where Escape goes down, asks the window system's top window, if any, to close.
 */
using Lumetto.Yiro;

namespace Gallery;

/// <summary>Closes the top window.</summary>
sealed class BackKey : Component
{
    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Escape)) WindowSystem.Ins.TopWindow?.Close();
    }
}
