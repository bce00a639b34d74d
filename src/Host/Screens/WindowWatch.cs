namespace Host.Screens;

/// <summary>Hears that the window is left and entered again.</summary>
sealed class WindowWatch : Component
{
    public HostPause? HostPause;

    protected override void OnPaused(bool paused)
    {
        if (HostPause is not null) HostPause.IsLeft = paused;
    }
}
