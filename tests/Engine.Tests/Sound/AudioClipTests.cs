/*
 * Checks that AudioClip turns WAV and Ogg bytes into the right samples, and how it copes with
 * damaged input and with decoding in the background. WAV bytes are put together by Wav, while Ogg
 * bytes come from tone.ogg in the Sound folder beside the test binaries, whole, cut or partly
 * zeroed. Tests of damage open a LogRecorder before they read the clip, so that they can count its
 * errors. SlowReader decodes at a pace the test sets through a semaphore.
 */
namespace Engine.Tests;

public class AudioClipTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "Sound");

    /// <summary>
    /// Builds a stereo file at 8000 Hz that is awkward on purpose: the LIST chunk has the odd size
    /// 3 and so a padding byte, and the data chunk claims -1 bytes, so a reader must take what is
    /// really there. A frame has two samples of bits / 8 bytes, hence bits / 4: 4 bytes at 16 bits.
    /// </summary>
    static byte[] Wav(int format, int bits, byte[] data)
    {
        var file = new MemoryStream();
        var writer = new BinaryWriter(file);
        writer.Write("RIFF\0\0\0\0WAVE"u8);
        writer.Write("LIST"u8); writer.Write(3); writer.Write("odd\0"u8);
        writer.Write("fmt "u8); writer.Write(16);
        writer.Write((short)format); writer.Write((short)2); writer.Write(8000);
        writer.Write(8000 * bits / 4); writer.Write((short)(bits / 4)); writer.Write((short)bits);
        writer.Write("data"u8); writer.Write(-1); writer.Write(data);
        return file.ToArray();
    }

    /// <summary>
    /// Each row is one little-endian frame of 0.5 left and -0.5 right. Format 1 is integer, 3 is
    /// floating point. Eight bits are unsigned around 128, so 192 gives (192 - 128) / 128 = 0.5;
    /// 0x4000 at 16 bits gives 16384 / 32768.
    /// </summary>
    public static TheoryData<int, int, byte[]> Formats => new()
    {
        { 1, 8, [192, 64] },
        { 1, 16, [0, 0x40, 0, 0xC0] },
        { 1, 24, [0, 0, 0x40, 0, 0, 0xC0] },
        { 1, 32, [0, 0, 0, 0x40, 0, 0, 0, 0xC0] },
        { 3, 32, [.. BitConverter.GetBytes(0.5f), .. BitConverter.GetBytes(-0.5f)] },
        { 3, 64, [.. BitConverter.GetBytes(0.5), .. BitConverter.GetBytes(-0.5)] },
    };

    [Theory, MemberData(nameof(Formats))]
    public void ReadsEveryKindOfWav(int format, int bits, byte[] frame)
    {
        var clip = AudioClip.Read(Wav(format, bits, [.. frame, .. frame, .. frame]));
        Assert.Equal((3, 2, 8000), (clip.Frames, clip.Channels, clip.Rate));
        var samples = new float[8];
        // Of three frames, two are left after the first, so they fill four samples and the other
        // four stay 0.
        clip.GetSamples(samples, firstFrame: 1);
        Assert.Equal([0.5f, -0.5f, 0.5f, -0.5f, 0, 0, 0, 0], samples);
    }

    [Fact]
    public void ReadsOgg()
    {
        var clip = AudioClip.Load(Path.Combine(folder, "tone.ogg"))!;
        Assert.Equal((22050, 1, 22050, 1f), (clip.Frames, clip.Channels, clip.Rate, clip.Length));
        var samples = new float[clip.Frames];
        clip.GetSamples(samples);
        // The codec is lossy, hence the tolerance, and 500 samples at either end are left out.
        for (int i = 500; i < 21500; i++) Assert.Equal(0.5f * MathF.Sin(MathF.Tau * 441 * i / 22050), samples[i], 0.03f);
    }

    [Fact]
    public void WritesWhatItReads()
    {
        var clip = Tone.Sine(0.01f);
        var file = new MemoryStream();
        clip.WriteWav(file);
        var copy = AudioClip.Read(file.ToArray());
        float[] samples = new float[480], copied = new float[480];
        clip.GetSamples(samples);
        copy.GetSamples(copied);
        Assert.Equal(clip.Rate, copy.Rate);
        Assert.Equal(samples, copied);
    }

    [GameTheory, InlineData("missing.ogg"), InlineData("text.wav"), InlineData("cut.ogg"), InlineData("formless.wav")]
    public void MissingAndDamagedFilesGiveNothingAndOneLine(string name)
    {
        // A missing file is never written; the others lack a RIFF header, break off after 35
        // bytes, or have a data chunk with no format before it.
        byte[]? file = name switch
        {
            "text.wav" => [.. "Not found"u8],
            "cut.ogg" => File.ReadAllBytes(Path.Combine(folder, "tone.ogg"))[..35],
            "formless.wav" => [.. "RIFF\0\0\0\0WAVEdata\x04\0\0\0abcd"u8],
            _ => null,
        };
        string path = Path.Combine(TempFolder.Make(), name);
        if (file is not null) File.WriteAllBytes(path, file);
        using var log = new LogRecorder();
        Assert.Null(AudioClip.Load(path));
        Assert.Contains(name, Assert.Single(log.Errors));
    }

    /// <summary>The first lacks the decoder's tables, the second most of its sound.</summary>
    [GameTheory, InlineData(100, 1500), InlineData(3900, 100)]
    public void AFileThatBreaksHalfWayIsSilentFromThere(int first, int count)
    {
        using var log = new LogRecorder();
        var file = File.ReadAllBytes(Path.Combine(folder, "tone.ogg"));
        file.AsSpan(first, count).Clear();
        var clip = AudioClip.Read(file);
        var samples = new float[clip.Frames];
        clip.GetSamples(samples);
        Assert.All(samples, sample => Assert.Equal(0, sample));
        Assert.Single(log.Errors);
    }

    /// <summary>The music of a scene that was left would go on taking time and memory while the next one loads.</summary>
    [Fact]
    public void WhatStopsIsDecodedNoFurtherUntilItPlaysAgain()
    {
        var reader = new SlowReader();
        var clip = new AudioClip(reader);
        var voice = new Voice(new Mixer()) { Clip = clip };
        reader.Gate.Release(1); // the first moment, which a start waits for
        voice.Play();
        voice.Stop();
        // Every part could now be decoded, so only the stop can hold the reader back. Up to three
        // parts are accepted, as some may be under way when the voice stops.
        reader.Gate.Release(SlowReader.Parts);
        Thread.Sleep(TimeSpan.FromMilliseconds(50));
        Assert.InRange(reader.Done, 1, 3);

        voice.Play();
        Assert.True(SpinWait.SpinUntil(() => reader.Done == SlowReader.Parts, TimeSpan.FromSeconds(30)));
    }

    /// <summary>A quarter of a second each time the gate lets it.</summary>
    sealed class SlowReader : ISampleReader
    {
        public const int Parts = 100;

        public readonly SemaphoreSlim Gate = new(0);
        /// <summary>
        /// Volatile because the test polls it while another thread decodes.
        /// </summary>
        public volatile int Done;

        public int Channels => 1;
        public int Rate => 4000;
        public int Frames => Parts * 1000;

        /// <summary>
        /// Leaves the target as it is, since only the number of calls matters. It reports 1000
        /// frames, which is 0.25 s at 4000 Hz.
        /// </summary>
        public int Read(Span<short> target)
        {
            Gate.Wait();
            Done++;
            return 1000;
        }
    }
}
