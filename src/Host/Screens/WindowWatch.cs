namespace Host.Screens;

/// <summary>Hears that the window is left and entered again.</summary>
sealed class WindowWatch : Component
{
    public Stillness? Stillness;

    protected override void OnPaused(bool paused)
    {
        if (Stillness is not null) Stillness.IsLeft = paused;
    }
}
