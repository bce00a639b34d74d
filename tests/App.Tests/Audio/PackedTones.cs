/*
 * Makes tones of constant level and puts them into the package as WAV files, so that loaders find
 * them by path and tests can expect a steady level.
 */
using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Audio;

/// <summary>Built-in sounds at a level of 0.5, made for one test.</summary>
static class PackedTones
{
    public static void Add(float seconds, params string[] paths)
    {
        ResourcesManager.LoadPattern = new LoadPattern(emLoadPattern.All); // as the start-up does
        byte[] file = File(seconds);
        // The same bytes go under each path, so only the path tells such sounds apart.
        foreach (string path in paths) Package.Add(path + ".wav", file);
    }

    public static byte[] File(float seconds)
    {
        var file = new MemoryStream();
        Clip("", seconds).WriteWav(file);
        return file.ToArray();
    }

    public static AudioClip Clip(string name, float seconds, float level = 0.5f)
    {
        // The length is cut down to whole frames.
        var clip = new AudioClip(name, (int)(seconds * Mixer.Rate), 1, Mixer.Rate);
        clip.SetSamples([.. Enumerable.Repeat(level, clip.Frames)]);
        return clip;
    }
}
