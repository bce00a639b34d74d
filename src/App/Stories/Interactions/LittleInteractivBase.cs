namespace Lumetto.CodingTools;

/// <summary>One small thing that a child does over a waiting film. The story goes on when it is complete.</summary>
public abstract class LittleInteractivBase : Component
{
    public virtual void Complete() => GameEvent.StoryLittleInteractiveComplete();

    /// <summary>A voice in the app's language. Without one, prompts are silent.</summary>
    protected static async Task<AudioClip?> GetVoiceAudioClip(string key)
    {
        if (key.Length == 0) return null;
        var load = ContentCatalogManager.LoadAssetAsync<AudioClip>(AudioBehaviourExtension.CheckVoiceKey(key));
        await load;
        return load.Result;
    }

    /// <summary>Says what to do, again and again.</summary>
    /// <param name="key">Of the voice, for those who check subtitles.</param>
    /// <param name="voice">If there is one.</param>
    /// <param name="first">Seconds before the first time.</param>
    /// <param name="pause">Seconds after each time.</param>
    protected static IEnumerator Prompt(string key, AudioClip? voice, float first, float pause, Action? show = null)
    {
        const float silence = 1.5f; // what a missing voice takes
        yield return Wait.Seconds(first);
        while (true)
        {
            float length = voice == null ? silence : AudioManager.Ins.PlayVoice(voice).Length;
            if (voice != null) InternationalSubtitle.ShowSubtitle(key);
            show?.Invoke();
            yield return Wait.Seconds(length + pause);
        }
    }

    /// <summary>Ends the prompts, then the interaction.</summary>
    protected void CompleteWith(AudioClip? voice)
    {
        StopAllRoutines();
        if (voice != null) AudioManager.Ins.DestroyAudio(voice.Name);
        GameEvent.StoryLittleInteractiveComplete();
    }
}
