/// <summary>Joins clips into one, such as a sentence from its words.</summary>
public static class AudioUtility
{
    const string PetEntry = "$pet", PetPath = "引导提示/宠物/宠物名称/小鸭子";

    /// <summary>One stereo clip of all that are there, at their own speed and pitch whatever their formats.</summary>
    public static AudioClip? Combine(IEnumerable<AudioClip?>? clips, int frequency = 22050)
    {
        AudioClip[] present = [.. (clips ?? []).OfType<AudioClip>().Where(static clip => !clip.IsDestroyed && clip.Frames > 0)];
        if (present.Length == 0) return null;
        float[][] parts = [.. present.Select(clip => StereoSamples.Read(clip, frequency))];
        var joined = new AudioClip(string.Concat(present.Select(static clip => clip.Name)), parts.Sum(static part => part.Length) / 2, 2, frequency);
        joined.IsSpeech = Array.Exists(present, static clip => clip.IsSpeech);
        int at = 0;
        foreach (float[] part in parts)
        {
            joined.SetSamples(part, at);
            at += part.Length / 2;
        }
        return joined;
    }

    public static AudioClip? Combine(IEnumerable<string>? paths) => Combine(paths?.Select(Resources.Load<AudioClip>));

    /// <summary>The clip of one name, or of several joined by "+", among them the pet's. One missing name leaves nothing.</summary>
    public static AudioClip? GetAudioClip(string audioStr, string path)
    {
        if (!audioStr.Contains('+')) return Resources.Load<AudioClip>(path + audioStr);
        var clips = new List<AudioClip?>();
        foreach (string name in audioStr.Split('+'))
        {
            // The pet may have no name: asked quietly, for that is no error.
            var clip = name == PetEntry ? (AudioClip?)Resources.Store.Peek(typeof(AudioClip), PetPath) : Resources.Load<AudioClip>(path + name);
            if (clip == null && name != PetEntry)
            {
                DebugBuild.Log("音频丢失：" + audioStr + " path: " + path);
                return null;
            }
            clips.Add(clip);
        }
        return Combine(clips);
    }
}
