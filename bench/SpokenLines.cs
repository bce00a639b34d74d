/// <summary>Listens to a round, and tells of each line that is spoken how it came out: whole or cut off, and how far above everything else.</summary>
sealed class SpokenLines
{
    readonly List<Line> lines = [];
    readonly List<float> heard = [];
    readonly float[] samples = new float[8192];
    double power;   // of this frame's sound, both sides together
    int frames;

    public SpokenLines() => Audio.Rendered += Hear;

    void Hear(ReadOnlySpan<float> part)
    {
        foreach (float sample in part)
        {
            power += sample * sample;
            heard.Add(sample);
        }
        frames += part.Length / 2;
    }

    /// <summary>After each frame of the game.</summary>
    public void Step()
    {
        foreach (var voice in Audio.Mixer.Voices)
            if (voice is { IsPlaying: true, Clip.IsSpeech: true } && !lines.Exists(line => line.Voice == voice && line.Clip == voice.Clip && line.At <= voice.Position && line.IsOn))
                lines.Add(new(voice, voice.Clip, Time.RealNow));
        var speaking = lines.FindAll(static line => line.IsOn);
        foreach (var line in speaking) Follow(line, speaking.Count);
        power = frames = 0;
    }

    void Follow(Line line, int speaking)
    {
        var (voice, clip) = (line.Voice, line.Clip);
        if (!voice.IsPlaying && !voice.IsPaused || voice.Clip != clip || voice.Position < line.At)
        {
            line.IsOn = false;
            return;
        }
        if (speaking > 1) line.Others++;
        int from = (int)line.At, count = Math.Min((int)voice.Position - from, samples.Length / clip.Channels);
        line.At = voice.Position;
        if (count <= 0 || frames == 0) return;
        var part = samples.AsSpan(0, count * clip.Channels);
        clip.GetSamples(part, from);
        double own = 0;
        foreach (float sample in part) own += sample * sample;
        var (left, right) = voice.Gains;
        own *= (left * left + right * right) / part.Length * frames;
        line.Own += own;
        line.Rest += Math.Max(0, power - own);
    }

    public void Report()
    {
        foreach (var line in lines)
        {
            double missing = line.Clip.Length - line.At / line.Clip.Rate;
            string remarks = (missing > 0.15 ? FormattableString.Invariant($"  cut off {missing:f1} s before its end") : "") + (line.Others > 6 ? "  beside another" : "");
            Console.Out.WriteLine(FormattableString.Invariant(
                $"{line.Start,6:f1} s  {line.Clip.Name,-16} {line.Clip.Length:f1} s  {10 * Math.Log10(line.Own / Math.Max(line.Rest, 1e-9)),5:f1} dB above the rest{remarks}"));
        }
    }

    /// <summary>All that was heard.</summary>
    public void Save(string file)
    {
        var clip = new AudioClip("round", heard.Count / 2, 2, Mixer.Rate);
        clip.SetSamples(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(heard));
        using var target = File.Create(file);
        clip.WriteWav(target);
    }

    sealed class Line(Voice voice, AudioClip clip, float start)
    {
        public readonly Voice Voice = voice;
        public readonly AudioClip Clip = clip;
        public readonly float Start = start;
        public bool IsOn = true;

        /// <summary>How far it got, in frames of the clip.</summary>
        public double At;

        /// <summary>Energy of the line, and of everything else meanwhile.</summary>
        public double Own, Rest;

        /// <summary>Frames of the game in which another voice spoke, too.</summary>
        public int Others;
    }
}
