namespace Zorbly.Home;

/// <summary>Takes a child to bed who is at home or in the street when the time has come, as soon as its hands rest.</summary>
public sealed class BedtimeCall : Component
{
    /// <summary>Seconds without a finger. On arrival they are there to see where one is.</summary>
    const float rest = 2;

    /// <summary>Seconds after which hands that never rest aren't waited for.</summary>
    const float patience = 20;

    /// <summary>Plays its shows to their end.</summary>
    public HomeStage? Stage;

    float rested, waited;

    protected override void OnFrame()
    {
        rested = Input.IsDown() ? 0 : rested + Time.Delta;
        if (!Bedtime.HasCome || Stage is { IsPlaying: true } || Scenes.IsChanging || Road.IsHeadingHome) return;
        waited += Time.Delta;
        if (rested < rest && waited < patience) return;
        Enabled = false;
        Bedtime.GoToBed();
    }
}
