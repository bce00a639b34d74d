using System.Buffers.Binary;

namespace Studio;

/// <summary>Mixes what is heard in a film, once for each language.</summary>
static class Soundtrack
{
    public static readonly string[] Languages = ["zh", "en"];

    const string folder = "content/sound";
    static readonly Dictionary<string, AudioClip?> clips = [];

    /// <summary>Seconds that a line takes in the language that needs longer.</summary>
    public static float LengthOf(string line) => Languages.Max(language => Load($"stories/voice/{language}/{line}")?.Length ?? 1.5f);

    /// <summary>Writes 16-bit stereo samples.</summary>
    /// <param name="loops">What sounds on past the end is heard at the beginning.</param>
    public static void Write(IReadOnlyList<FilmCue> cues, string language, float seconds, bool loops, Stream target)
    {
        var mixer = new Mixer();
        for (int pass = 0; pass <= (loops ? 1 : 0); pass++)
            foreach (var cue in cues)
            {
                var voice = new Voice(mixer) { Clip = Load(cue.PathIn(language)), Gains = (cue.Volume, cue.Volume), Pitch = cue.Pitch };
                voice.PlayAt((long)((cue.Time + pass * seconds) * Mixer.Rate));
            }
        mixer.Commit();
        var samples = new float[(int)(seconds * Mixer.Rate) * 2];
        for (int pass = 0; pass <= (loops ? 1 : 0); pass++) mixer.Render(samples);
        var bytes = new byte[samples.Length * 2];
        for (int i = 0; i < samples.Length; i++)
            BinaryPrimitives.WriteInt16LittleEndian(bytes.AsSpan(i * 2), (short)Math.Clamp(samples[i] * 32767, short.MinValue, short.MaxValue));
        target.Write(bytes);
    }

    static AudioClip? Load(string path)
    {
        if (clips.TryGetValue(path, out var clip)) return clip;
        clips[path] = clip = AudioClip.Load(Path.Combine(folder, path + ".ogg"));
        clip?.IsSpeech = path.Contains("/voice/");
        return clip;
    }
}
