/*
 * Measures what mixing one second of sound costs as a share of real time. Run makes eight clips of
 * noise, then alternates MixSecond, which drives the Mixer through 60 frames, with AddSecond,
 * which reads and adds the same clips by hand, and keeps the lowest time of each. Both deal the
 * clips out to the sounds by index, so the ratio compares the same load.
 */
using System.Diagnostics;

/// <summary>Mixes 64 sounds whose six groups fade all the time, beside a bare loop that only reads and adds.</summary>
static class SoundBench
{
    const int Sounds = 64, Groups = 6, Rounds = 30, Frame = Mixer.Rate / 60;

    public static void Run()
    {
        // Odd clips are stereo and the first four have 44100 samples a second, so each pairing of
        // channels and rate comes twice.
        var clips = Enumerable.Range(0, 8).Select(i => Noise(i % 2 + 1, i < 4 ? 44100 : Mixer.Rate)).ToArray();
        double ours = double.MaxValue, plain = double.MaxValue;
        for (int i = 0; i < Rounds; i++)
        {
            ours = Math.Min(ours, MixSecond(clips));
            plain = Math.Min(plain, AddSecond(clips));
        }
        Console.Out.WriteLine($"Sound, {Sounds} on {Groups} groups, best of {Rounds}");
        Console.Out.WriteLine($"  mixing {ours:p2} of real time   bare loop {plain:p2}   ratio {ours / plain:f2}");
    }

    static double MixSecond(AudioClip[] clips)
    {
        var mixer = new Mixer();
        var voices = new Voice[Sounds];
        for (int i = 0; i < Sounds; i++)
        {
            voices[i] = new Voice(mixer) { Clip = clips[i % clips.Length], Loop = true };
            voices[i].Play();
        }
        var output = new float[Frame * 2];
        long start = Stopwatch.GetTimestamp();
        for (int frame = 0; frame < 60; frame++)
        {
            for (int i = 0; i < Sounds; i++)
            {
                // Moves between 0.01 and 0.03; sounds with the same remainder share a phase and so
                // form a group.
                float level = 0.02f + 0.01f * MathF.Sin(frame * 0.01f + i % Groups);
                voices[i].Gains = (level, level);
            }
            mixer.Commit();
            mixer.Render(output);
            mixer.ReadBack();
        }
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>Joins neighbouring samples by straight lines, with no ramps, no limit and no commands.</summary>
    static double AddSecond(AudioClip[] clips)
    {
        // Samples are copied out before the clock starts, so only reading and adding is timed.
        var samples = clips.Select(clip => { var all = new float[clip.Frames * clip.Channels]; clip.GetSamples(all); return all; }).ToArray();
        var positions = new double[Sounds];
        var output = new float[Frame * 2];
        long start = Stopwatch.GetTimestamp();
        for (int frame = 0; frame < 60; frame++)
        {
            output.AsSpan().Clear();
            for (int sound = 0; sound < Sounds; sound++)
            {
                var clip = clips[sound % clips.Length];
                float[] source = samples[sound % clips.Length];
                double position = positions[sound], step = (double)clip.Rate / Mixer.Rate;
                int channels = clip.Channels;
                for (int i = 0; i < output.Length; i += 2)
                {
                    // At position 2.25 of a stereo clip, `at` is 4 and `t` 0.25: left goes a
                    // quarter of the way from sample 4 to 6, right from 5 to 7. In mono both sides
                    // read the same pair.
                    int at = (int)position * channels;
                    float t = (float)(position - (int)position);
                    output[i] += 0.02f * (source[at] + (source[at + channels] - source[at]) * t);
                    output[i + 1] += 0.02f * (source[at + channels - 1] + (source[at + 2 * channels - 1] - source[at + channels - 1]) * t);
                    position += step;
                    // Wraps one frame early, because joining samples reads the frame after the
                    // position.
                    if (position >= clip.Frames - 1) position = 0;
                }
                positions[sound] = position;
            }
        }
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    static AudioClip Noise(int channels, int rate)
    {
        var clip = new AudioClip("noise", rate * 3, channels, rate);
        // A fixed seed gives the same noise in each run.
        var chance = new Random(channels);
        clip.SetSamples([.. Enumerable.Range(0, rate * 3 * channels).Select(_ => chance.NextSingle() - 0.5f)]);
        return clip;
    }
}
