namespace Lumetto.Zorbly.Mellowby;

// The voice that says again and again what to do.
public partial class SoundManager
{
    [NotAuthored] public bool isneedTip;
    [NotAuthored] public string speaksound = "";
    [NotAuthored] public NpcType npcType;

    /// <summary>Seconds between the end of the voice and its next beginning.</summary>
    [NotAuthored] public float WaitTipTime = 5;

    public void PlayTipSound(string sound, NpcType type, float startTime)
    {
        StopRoutine(nameof(TipClick));
        speaksound = sound;
        npcType = type;
        isneedTip = true;
        StartRoutine(nameof(TipClick), startTime);
    }

    public void StopPlayTip()
    {
        isneedTip = false;
        StopRoutine(nameof(TipClick));
    }

    IEnumerator TipClick(float delay)
    {
        yield return Wait.Seconds(delay);
        if (isneedTip) PlayFromTemplate(SoundType.人声, speaksound).OnComplete(() => StartRoutine(nameof(TipClick), WaitTipTime));
    }
}
