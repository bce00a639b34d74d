using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>
/// A recorded or computed sound. Loading a file reads its length and format only. Short ones are decoded in the background
/// right then, of the others the first moment, and the rest while they play: no start waits for a whole piece of music.
/// </summary>
public sealed class AudioClip : Asset
{
    const float HeadStart = 0.25f;   // seconds

    /// <summary>Seconds. A decoder that waits for the rest of such a clip takes more memory than the rest itself.</summary>
    const float Short = 4;

    readonly Lock decoding = new();
    ISampleReader? reader;
    short[]? samples;
    int decoded;
    int players;
    bool decodesOn;

    /// <summary>A silent clip, to be filled by <see cref="SetSamples"/>.</summary>
    public AudioClip(string name, int frames, int channels, int rate)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(frames);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(channels);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(rate);
        Name = name;
        Frames = frames;
        Channels = channels;
        Rate = rate;
    }

    internal AudioClip(ISampleReader reader) : this("", reader.Frames, reader.Channels, reader.Rate) => this.reader = reader;

    /// <summary>Samples of each channel.</summary>
    public int Frames { get; }
    public int Channels { get; }

    /// <summary>Frames per second.</summary>
    public int Rate { get; }

    /// <summary>It is speech: while it plays, the mixer lowers effects.</summary>
    public bool IsSpeech { get; set; }

    /// <summary>Seconds.</summary>
    public float Length => (float)Frames / Rate;

    /// <summary>Loads an .ogg or .wav file. A missing or damaged one gives nothing and a line in the log.</summary>
    public static AudioClip? Load(string path)
    {
        try
        {
            var clip = Read(File.ReadAllBytes(path));
            clip.Name = Path.GetFileNameWithoutExtension(path);
            clip.Source = path;
            return clip;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Log.Error($"The sound {path} can't be read: {error.Message}");
            return null;
        }
    }

    /// <summary>Takes the bytes of an .ogg or .wav file, which the clip keeps until it is decoded. Any thread may do this.</summary>
    /// <exception cref="InvalidDataException">It is no such file, or damaged.</exception>
    public static AudioClip Read(byte[] file)
    {
        ISampleReader reader = file.AsSpan().StartsWith("OggS"u8) ? new OggReader(file)
            : file.AsSpan().StartsWith("RIFF"u8) ? new WavReader(file)
            : throw new InvalidDataException("it is neither .ogg nor .wav");
        if (reader.Channels <= 0 || reader.Rate <= 0 || reader.Frames <= 0) throw new InvalidDataException("it is empty");
        if ((long)reader.Frames * reader.Channels > Array.MaxLength) throw new InvalidDataException("its length makes no sense");
        var clip = new AudioClip(reader);
        ThreadPool.UnsafeQueueUserWorkItem(static clip => clip.Prepare(), clip, preferLocal: false);
        return clip;
    }

    /// <summary>Copies samples from -1 to 1, channels in turn, from a frame on. Past the end there is silence.</summary>
    public void GetSamples(Span<float> target, int firstFrame = 0)
    {
        DecodeAll();
        target.Clear();
        if (firstFrame < 0 || firstFrame >= Frames || samples is null) return;
        var source = samples.AsSpan(firstFrame * Channels);
        Samples.ToFloats(source[..Math.Min(source.Length, target.Length)], target);
    }

    /// <summary>Writes samples from -1 to 1, channels in turn, from a frame on. What doesn't fit is left out.</summary>
    public void SetSamples(ReadOnlySpan<float> source, int firstFrame = 0)
    {
        DecodeAll();
        if (firstFrame < 0 || firstFrame >= Frames || IsDestroyed) return;
        var target = Storage().AsSpan(firstFrame * Channels);
        Samples.ToShorts(source[..Math.Min(source.Length, target.Length)], target);
    }

    /// <summary>The clip as a .wav file of 16 bits.</summary>
    public void WriteWav(Stream target)
    {
        DecodeAll();
        var body = new byte[44 + Frames * Channels * 2];
        var head = body.AsSpan();
        Encoding.ASCII.GetBytes("RIFF    WAVEfmt ", head);
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], body.Length - 8);
        BinaryPrimitives.WriteInt32LittleEndian(head[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(head[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(head[22..], (short)Channels);
        BinaryPrimitives.WriteInt32LittleEndian(head[24..], Rate);
        BinaryPrimitives.WriteInt32LittleEndian(head[28..], Rate * Channels * 2);
        BinaryPrimitives.WriteInt16LittleEndian(head[32..], (short)(Channels * 2));
        BinaryPrimitives.WriteInt16LittleEndian(head[34..], 16);
        "data"u8.CopyTo(head[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[40..], body.Length - 44);
        for (int i = 0; samples is not null && i < samples.Length; i++)
            BinaryPrimitives.WriteInt16LittleEndian(head[(44 + i * 2)..], samples[i]);
        target.Write(body);
    }

    protected override void OnUnload()
    {
        lock (decoding)
        {
            reader = null;
            samples = null;
        }
    }

    /// <summary>
    /// For a voice that begins to play: the first moment is there, the rest is decoded faster than it plays. Each call
    /// is followed by one of <see cref="Leave"/>.
    /// </summary>
    internal short[] Join()
    {
        Interlocked.Increment(ref players);
        int needed = (int)Math.Min(Frames, Rate * HeadStart) * Channels;
        if (reader is not null && Volatile.Read(ref decoded) < needed) Decode(needed / Channels);
        if (reader is not null && !Interlocked.Exchange(ref decodesOn, true))
            ThreadPool.UnsafeQueueUserWorkItem(static clip => clip.DecodeWhilePlayed(), this, preferLocal: false);
        return Storage();
    }

    /// <summary>The voice is over. Without voices the rest waits: the music of a scene that was left needs neither time nor memory.</summary>
    internal void Leave() => Interlocked.Decrement(ref players);

    void Prepare()
    {
        if (Length < Short) DecodeAll();
        else Decode((int)(Rate * HeadStart));
    }

    void DecodeWhilePlayed()
    {
        do
        {
            for (long until = 0; IsAwaited; until += Rate / 4 + 1) Decode(until);
            Interlocked.Exchange(ref decodesOn, false);
        }
        while (IsAwaited && !Interlocked.Exchange(ref decodesOn, true)); // a voice may have joined in between
    }

    bool IsAwaited => reader is not null && Volatile.Read(ref players) > 0;

    internal void DecodeAll()
    {
        // In steps, so that a game that needs the beginning meanwhile gets the lock.
        for (long until = 0; reader is not null; until += Rate / 4 + 1) Decode(until);
    }

    void Decode(long untilFrame)
    {
        lock (decoding)
        {
            if (reader is null) return;
            var target = Storage();
            int end = (int)Math.Min(target.Length, untilFrame * Channels);
            try
            {
                while (decoded < end)
                {
                    int count = reader.Read(target.AsSpan(decoded));
                    if (count <= 0) break;
                    decoded += count;
                }
                if (decoded >= end && decoded < target.Length) return;
                // Encoders may count some last samples that they didn't store.
                if (target.Length - decoded > Rate * Channels / 10) throw new InvalidDataException("the rest is missing");
            }
            catch (Exception error)
            {
                Log.Error($"The sound {Name} is damaged after {decoded / Channels / (float)Rate:0.0} s: {error.Message}");
            }
            reader = null;
        }
    }

    short[] Storage()
    {
        if (samples is { } present) return present;
        lock (decoding) return samples ??= new short[IsDestroyed ? 0 : Frames * Channels];
    }
}
