namespace App.Tests.Audio;

/// <summary>Built-in sounds at a level of 0.5, made for one test.</summary>
static class PackedTones
{
    public static void Add(float seconds, params string[] paths)
    {
        var clip = Clip("", seconds);
        using var file = new MemoryStream();
        clip.WriteWav(file);
        foreach (string path in paths) AddFile(path + ".wav", file.ToArray());
    }

    public static void AddFile(string path, byte[] bytes)
    {
        if (!Folders.Content.StartsWith(Path.GetTempPath(), StringComparison.Ordinal)) Folders.Content = Directory.CreateTempSubdirectory().FullName;
        string full = Path.Combine(Folders.Resources, path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllBytes(full, bytes);
    }

    public static AudioClip Clip(string name, float seconds, float level = 0.5f)
    {
        var clip = new AudioClip(name, (int)(seconds * Mixer.Rate), 1, Mixer.Rate);
        clip.SetSamples([.. Enumerable.Repeat(level, clip.Frames)]);
        return clip;
    }
}
