/*
 * Turns an Ogg Vorbis file held in memory into 16-bit samples: the constructor takes the sound's
 * measures from raw header bytes, and each Read decodes the next stretch to floats and rounds
 * them.
 */
using System.Buffers.Binary;
using NVorbis;

namespace Engine;

/// <summary>Reads .ogg sounds. Opening one looks at its first and last page only; the decoder starts with the first read.</summary>
sealed class OggReader : ISampleReader
{
    readonly byte[] file;
    readonly float[] decoded = new float[4096];
    VorbisReader? decoder;

    public OggReader(byte[] file)
    {
        this.file = file;
        int head = file.AsSpan(0, Math.Min(file.Length, 512)).IndexOf("\x01vorbis"u8);
        int last = file.AsSpan().LastIndexOf("OggS"u8);
        // Counted from its mark, the Vorbis header has the channels at byte 11 and the rate at 12
        // to 15.
        if (head < 0 || head + 16 > file.Length || last + 14 > file.Length) throw new InvalidDataException("it holds no Vorbis sound");
        Channels = file[head + 11];
        Rate = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(head + 12));
        // The last page's position is the count of frames up to its end; -1 becomes 0.
        Frames = (int)Math.Clamp(BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(last + 6)), 0, int.MaxValue);
    }

    public int Channels { get; }
    public int Rate { get; }
    public int Frames { get; }

    public int Read(Span<short> target)
    {
        decoder ??= new VorbisReader(new MemoryStream(file)) { ClipSamples = true };
        // Only whole frames are asked for: room for 5 shorts in stereo takes 4.
        int wanted = Math.Min(target.Length, decoded.Length) / Channels * Channels;
        int count = decoder.ReadSamples(decoded, 0, wanted);
        Samples.ToShorts(decoded.AsSpan(0, count), target);
        return count;
    }
}
