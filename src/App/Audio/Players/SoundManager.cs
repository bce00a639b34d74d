/// <summary>The app layer's list of playing sounds.</summary>
public class SoundManager : SoundList<SoundManager, Sound>
{
    /// <summary>Without a clip there is nothing to hear, and the sound completes in the next frame.</summary>
    public Sound PlaySound(AudioClip? clip, string soundName, bool isScaleTime = false) => Start(clip, soundName, isScaleTime);

    public Sound PlayFromResource(string path, string name) => PlaySound(Resources.Load<AudioClip>(path + name), name);

    /// <summary>Takes the clip from the bundle that the app holds.</summary>
    public Sound PlayFromAssetbundle(string name, bool isScaleTime = false) => PlaySound(AssetBundleLoader.Load<AudioClip>(name), name, isScaleTime);
}
