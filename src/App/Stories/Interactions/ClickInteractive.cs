/*
 * Waits for a tap and prompts with a voice until then. OnStarted loads the voice before it listens
 * for taps, so a tap completes with the loaded clip.
 */
namespace Lumetto.CodingTools;

/// <summary>Something to tap.</summary>
public class ClickInteractive : LittleInteractivBase
{
    /// <summary>Shows where. A copy of it plays.</summary>
    public SceneObject? ClickEffect;
    public string TipVoiceKey = "";
    public AudioClip? ClickSound;

    /// <summary>Seconds between prompts.</summary>
    public float _timeInterval = 3.5f;

    [NotAuthored] public AudioClip? TipVoice;

    public override void Complete() => CompleteWith(TipVoice);

    protected override async void OnStarted()
    {
        TipVoice = await GetVoiceAudioClip(TipVoiceKey);
        // The object may have been destroyed while the voice was loading.
        if (this == null) return;
        Object.OnClick(Click);
        if (ClickEffect != null) ClickEffect.Copy(Transform).SetLayer(Layers.Ui);
        StartRoutine(Prompt(TipVoiceKey, TipVoice, _timeInterval, _timeInterval));
    }

    public void Click(ClickEvent click)
    {
        if (ClickSound != null) AudioManager.Ins.PlaySound(ClickSound);
        // Switched off before completing, so that a second tap doesn't complete it again.
        click.Enabled = false;
        Complete();
    }
}
