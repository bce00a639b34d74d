namespace Slinkvale;

/// <summary>Destroys its object when the sound on it has ended.</summary>
public class AudioControl : Component
{
    public event EventHandler? OnComplete;

    /// <summary>Destroys the whole object, without a callback.</summary>
    public bool autoDestroy;
    public string key = "";

    AudioSource? aud;

    public void MarkAsCrossSceneAudio() => Object.Keep();

    protected override void OnStarted() => aud = Get<AudioSource>();

    protected override void OnFrame()
    {
        if (aud == null || aud.IsPlaying || aud.Position != 0) return;
        if (autoDestroy)
        {
            Object.Destroy();
            return;
        }
        Destroy();
        Enabled = false; // ended once, whatever a listener does
        Listeners.TellEach(OnComplete, this, static (listener, sound) => listener(sound, EventArgs.Empty));
    }
}
