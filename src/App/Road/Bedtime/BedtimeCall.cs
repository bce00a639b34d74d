namespace Zorbly.Home;

/// <summary>
/// Takes a child to bed who is in a place without rounds when the time has come. The finch tells it first, and waits until
/// the hands rest.
/// </summary>
public sealed class BedtimeCall : Component
{
    /// <summary>Seconds without a finger. On arrival they are there to see where one is.</summary>
    const float rest = 2;

    /// <summary>Seconds for getting used to the thought.</summary>
    const float notice = 6;

    /// <summary>Seconds after which hands that never rest aren't waited for.</summary>
    const float patience = 25;

    float rested, waited;

    /// <summary>Says whether something is going on that is to be seen to its end.</summary>
    [NotAuthored] public Func<bool>? IsBusy;

    protected override void OnFrame()
    {
        rested = Input.IsDown() ? 0 : rested + Time.Delta;
        if (!Bedtime.HasCome || IsBusy?.Invoke() == true || Scenes.IsChanging || Road.IsHeadingHome) return;
        if (waited == 0) FinchVoice.Say("bed_soon", interrupts: true);
        waited += Time.Delta;
        if (waited < notice || rested < rest && waited < patience) return;
        Enabled = false;
        Bedtime.GoToBed();
    }
}
