using Lumetto.Yiro;
using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Gives the sounds beside it their voices in the child's language.</summary>
[ExecutionOrder(-200)] // before they are looked up
public sealed class SpokenLines : Component
{
    public List<AudioClip> Chinese = [], English = [];

    protected override void OnCreated() => Get<BlazewickSoundManager>()!.voiceClip = BasicEntryInternalExt.GetLanguage().StartsWith("zh", StringComparison.Ordinal) ? Chinese : English;
}
