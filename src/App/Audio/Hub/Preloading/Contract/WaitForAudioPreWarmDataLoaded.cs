namespace Lumetto.Yiro;

/// <summary>Lets a routine wait for a sound that is loaded ahead.</summary>
public class WaitForAudioPreWarmDataLoaded(AudioPreWarmData data) : IWaitable
{
    public bool IsOver => !data.IsLoading;
}
