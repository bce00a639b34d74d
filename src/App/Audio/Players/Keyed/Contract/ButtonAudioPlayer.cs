using Slinkvale;

/// <summary>Asks for a sound at each click of its button.</summary>
public class ButtonAudioPlayer : Component
{
    public string audioKey = "";
    public AudioPlayMode playMode = AudioPlayMode.Multiple;

    protected override void OnStarted()
    {
        if (Get<Button>() is { } button) button.Clicked.Listen(() => AudioManager.Play(audioKey, playMode));
    }
}
