/*
 * Plays one looped noise clip 64 times across six channels, then times whole game frames and
 * afterwards the mixer's Render alone on the same sounds. Both results are shares of real time,
 * from the best of five rounds, so the mixer's part can be read against the whole. The channels
 * stay until both are measured and are destroyed after that.
 */
using System.Diagnostics;
using Lumetto.Yiro;

/// <summary>Whole frames of a game with 64 sounds on six channels, three of them fading, beside the mixer's part alone.</summary>
static class HubBench
{
    const int Sounds = 64, Groups = 6, Frames = 600, Rounds = 5;

    public static void Run()
    {
        Audio.Rendered += static _ => { };
        var clip = new AudioClip("noise", Mixer.Rate * 3, 2, Mixer.Rate);
        var chance = new Random(1);
        clip.SetSamples([.. Enumerable.Range(0, clip.Frames * 2).Select(_ => chance.NextSingle() - 0.5f)]);

        var channels = Enumerable.Range(0, Groups).Select(static i => AudioMaster.Create($"bench {i}", null, AudioPlayMode.Multiple)).ToArray();
        for (int i = 0; i < Sounds; i++)
        {
            // Channels 0, 1 and 2 get fades, the other three none.
            var fades = i % Groups < Groups / 2 ? new AudioFadeOptions(Frames * Rounds, Ease.OutQuad, 0.03f) : null;
            channels[i % Groups].Play(clip, new AudioPlayOptions { Loop = true, PlayMode = AudioPlayMode.Multiple, FadeOptions = fades });
        }
        foreach (var channel in channels) channel.Volume = 0.03f;
        // A second of frames passes first, so that starting the sounds isn't measured.
        Step(60);

        long before = GC.GetAllocatedBytesForCurrentThread();
        double whole = Enumerable.Range(0, Rounds).Min(static _ => Step(Frames));
        double bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / (double)(Frames * Rounds);
        // Room for a sixtieth of a second in stereo, as much as one frame of the game lasts.
        var output = new float[Mixer.Rate / 60 * 2];
        double mixer = Enumerable.Range(0, Rounds).Min(_ => Mix(output));
        foreach (var channel in channels) AudioMaster.Destroy(channel);

        Console.Out.WriteLine($"Hub, {Sounds} sounds on {Groups} channels, best of {Rounds}");
        Console.Out.WriteLine($"  whole frames {whole:p2} of real time   mixer alone {mixer:p2}   {bytes:f0} bytes allocated a frame");
    }

    /// <summary>The share of the time that these frames last.</summary>
    static double Step(int frames)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < frames; i++) Game.Step(1 / 60f);
        // Seconds spent over seconds played: 600 frames stand for 10 s, so 0.1 s of work gives
        // 0.01.
        return Stopwatch.GetElapsedTime(start).TotalSeconds * 60 / frames;
    }

    static double Mix(float[] output)
    {
        long start = Stopwatch.GetTimestamp();
        for (int i = 0; i < Frames; i++) Audio.Mixer.Render(output);
        return Stopwatch.GetElapsedTime(start).TotalSeconds * 60 / Frames;
    }
}
