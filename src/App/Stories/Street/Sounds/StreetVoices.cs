using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Zorbly.Mellowby;
using StreetSounds = Lumetto.Zorbly.Mellowby.SoundManager;

namespace Zorbly.Street;

/// <summary>Gives a scene of the street its spoken lines in the child's language.</summary>
[ExecutionOrder(-1)]
public sealed class StreetVoices : Component
{
    public List<AudioClip> Chinese = [], English = [];

    /// <summary>Says a line, in place of whatever is being said. A line that is heard already goes on.</summary>
    public static void Say(string line)
    {
        GoogleSubtitle.ShowSubtitle(line);
        StreetSounds.Main.PlayFromTemplate(SoundType.人声, line);
    }

    protected override void OnCreated() => Get<SceneSoundManager>()!.VoiceClips = BasicEntryInternalExt.IsLanguageKindofChinese() ? Chinese : English;
}
