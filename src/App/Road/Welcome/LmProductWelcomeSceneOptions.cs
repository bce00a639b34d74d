namespace Lumetto.Product;

/// <summary>What older scripts hand over with the welcome. Nothing reads it.</summary>
[Obsolete("The welcome needs no options any more")]
public class LmProductWelcomeSceneOptions
{
    public Action? AppStartTriggerAction { get; set; }
    public Action? AfterWelcomeSceneInit { get; set; }

    /// <summary>Seconds.</summary>
    public float StartDelay { get; set; }

    public IEndWelcomeSettings EndSettings { get; set; } = new EndWelcomeSettingsSelfDestroy();
    public IEnumerable<IAfterSceneInitSequence>? AfterInitSequences { get; set; }
}
