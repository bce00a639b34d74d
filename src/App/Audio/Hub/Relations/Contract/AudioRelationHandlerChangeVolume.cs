namespace Lumetto.Yiro;

/// <summary>Brings other sounds to a volume, when this one starts or when it completes.</summary>
public class AudioRelationHandlerChangeVolume : IAudioRelationHandler
{
    public enum ChangeMode { ChangeWhilePlay = 0, ChangeWhileFinished = 1 }

    /// <summary>Marks the changes of all handlers: a new one brings those before it to their end.</summary>
    static readonly object running = new();

    public ChangeMode mode;
    public float targetVolume;

    /// <summary>Seconds.</summary>
    public float fadeDuration;

    List<AudioData> last = [];

    public void Handle(AudioRelationship relationship, AudioData src, List<AudioData> targets)
    {
        last = targets;
        if (mode == ChangeMode.ChangeWhileFinished) src.Complete += () => ChangeVolume(targets);
        else ChangeVolume(targets);
    }

    /// <summary>Once more, for the sounds that it acted on last.</summary>
    public void ChangeVolume() => ChangeVolume(last);

    void ChangeVolume(List<AudioData> targets)
    {
        Tweens.WithId(running).Complete();
        foreach (var target in targets)
            Tweens.Change(() => target.Volume, targetVolume, fadeDuration, volume => target.Volume = volume).WithId(running);
    }
}
