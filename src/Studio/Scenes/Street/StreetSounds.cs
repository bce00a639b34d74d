using Lumetto.Zorbly.Mellowby;
using Zorbly.Street;

namespace Studio;

/// <summary>The music of a street scene, and what is spoken there.</summary>
static class StreetSounds
{
    /// <param name="lines">Each with its folder: <c>street/bbq_cut</c>.</param>
    public static void Add(SceneDesign scene, SceneObject place, params string[] lines)
    {
        place.Add(new AudioSource
        {
            Clip = scene.Content.Get<AudioClip>("sound/music/street"), Loop = true, PlayOnStart = true,
        });
        place.Add<SceneSoundManager>();
        place.Add(new StreetVoices { Chinese = Voices("zh"), English = Voices("en") });

        List<AudioClip> Voices(string language) =>
            [.. lines.Select(line => scene.Content.Get<AudioClip>($"sound/{line.Replace("/", $"/voice/{language}/")}"))];
    }
}
