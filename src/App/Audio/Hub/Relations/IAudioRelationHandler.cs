namespace Lumetto.Yiro;

/// <summary>Acts on other sounds when one has started.</summary>
public interface IAudioRelationHandler
{
    void Handle(AudioRelationship relationship, AudioData src, List<AudioData> targets);
}
