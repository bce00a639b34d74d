using Lumetto.Yiro;

namespace Lumetto.Zorbly.Mellowby;

// Where clips come from, and how they start.
public partial class SoundManager
{
    /// <summary>Plays one of the clips that the scene lists. A voice that speaks already goes on.</summary>
    /// <param name="playSceneObject">Where it comes from; without one it sounds the same everywhere.</param>
    public Sound PlayFromTemplate(SoundType soundType, string name, NpcType currenType = NpcType.NULL, SceneObject? playSceneObject = null)
    {
        AudioClip? clip = null;
        if (soundType == SoundType.音效) clip = PublicGoodsManage.Instance?.Find(name);
        else if (SoundPlaying(name)) return new(this) { name = name, soundType = soundType };
        else
        {
            DestorySoundByType(SoundType.人声);
            clip = SceneSoundManager.Instance?.Find(name);
        }
        if (clip == null && BasicEntry.Ins.IsDebugBuild) DebugBuild.LogWarning($"缺失了{soundType}{name}");
        return Play(soundType, clip, name, playSceneObject);
    }

    /// <summary>Plays a clip from the folder of the current story and the speaking character.</summary>
    public Sound PlayFromResource(SoundType soundType, string name, NpcType currenType = NpcType.NULL, SceneObject? playSceneObject = null)
    {
        string story = $"梅洛道/Sounds/{StoryController.Instance.CurrentStoryType}/{soundType}/";
        return Play(soundType, Load(soundType, soundType == SoundType.人声 ? $"{story}{currenType}/" : story, name), name, playSceneObject);
    }

    /// <summary>Plays a clip from the folder that all stories share. It is heard also while others are silenced.</summary>
    public Sound PlayFromResource(SoundType soundType, string name, bool isPlayBarrier, bool isNeedSceneObject, SceneObject? playSceneObject = null) =>
        PlaySound(soundType, Load(soundType, $"Sounds/{soundType}/", name), name, playSceneObject);

    /// <summary>Plays clips one after the other.</summary>
    public void PlayFromResource(SoundType soundType, List<string> name, NpcType currenType = NpcType.NULL, SceneObject? playSceneObject = null) =>
        StartRoutine(PlayListSound(soundType, name, currenType, playSceneObject));

    /// <summary>Starts a clip on a source of its own.</summary>
    public Sound PlaySound(SoundType soundType, AudioClip? clip, string soundName, SceneObject? playSceneObject = null)
    {
        var sound = new Sound(this) { name = soundName, clip = clip, soundType = soundType };
        if (clip == null) return sound;
        var source = sound.audioSource = (playSceneObject ?? Object).Add<AudioSource>();
        if (playSceneObject != null)
        {
            source.Volume = 0.5f;
            source.SpatialBlend = 1;
            source.Falloff = Falloff.Linear;
            source.MinDistance = 1;
            source.MaxDistance = 12;
        }
        source.Clip = clip;
        source.Play();
        soundList.Add(sound);
        return sound;
    }

    Sound Play(SoundType soundType, AudioClip? clip, string name, SceneObject? place)
    {
        var sound = PlaySound(soundType, clip, name, place);
        return isPlayBarrierGame ? sound.SetVolume(0) : sound;
    }

    AudioClip? Load(SoundType soundType, string folder, string name)
    {
        path = folder;
        if (soundType == SoundType.人声) DestorySoundByType(SoundType.人声);
        return Resources.Store.Peek(typeof(AudioClip), folder + name) is null ? null : Resources.Load<AudioClip>(folder + name);
    }

    /// <summary>Missing clips are left out.</summary>
    IEnumerator PlayListSound(SoundType soundType, List<string> names, NpcType speaker, SceneObject? place)
    {
        foreach (string name in names)
            if (PlayFromResource(soundType, name, speaker, place).clip is { } clip) yield return Wait.Seconds(clip.Length);
    }
}
