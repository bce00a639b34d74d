using Lumetto.Zorbly.Mellowby;

namespace Zorbly.Street;

/// <summary>Counts for developers which clips of a list are played.</summary>
sealed class ClipUses
{
    readonly Dictionary<AudioClip, int> uses = [];

    public IReadOnlyDictionary<AudioClip, int> Uses => uses;

    public void Note(AudioClip clip) => uses[clip] = uses.GetValueOrDefault(clip) + 1;

    /// <param name="kind">What the list holds.</param>
    /// <param name="place">Written before the clips.</param>
    public void Report(string kind, List<AudioClip> clips, string place)
    {
        string story = StoryController.Instance.CurrentStoryType.ToString();
        DebugBuild.LogError(story + kind + "配置多余音频如下：");
        foreach (var clip in clips)
            if (!uses.ContainsKey(clip)) DebugBuild.LogWarning(place + clip.Name);
        DebugBuild.LogError(story + kind + "配置缺失音频如下：");
        foreach (var clip in uses.Keys)
            if (!clips.Contains(clip)) DebugBuild.LogError(place + clip.Name);
    }
}
