/*
 * Finds the format and the samples of a RIFF file, then hands the samples out as 16-bit values.
 * The constructor walks the chunks once and keeps a view into the caller's array rather than a
 * copy. Read goes forward through that view, and Sample converts each value by the format found.
 */
using System.Buffers.Binary;

namespace Engine;

/// <summary>Reads .wav sounds of 8, 16, 24 or 32 bits, or floating point.</summary>
sealed class WavReader : ISampleReader
{
    const int Pcm = 1, Float = 3, Extensible = 0xFFFE;

    readonly ReadOnlyMemory<byte> data;
    readonly int format, bytes;
    /// <summary>
    /// Counts single samples, not frames or bytes.
    /// </summary>
    int position;

    public WavReader(byte[] file)
    {
        var bits = 0;
        // The first 12 bytes are the RIFF header. The place is a long because a chunk's size can
        // reach 4 GB.
        for (long at = 12; at + 8 <= file.Length;)
        {
            var chunk = file.AsSpan((int)at);
            long size = BinaryPrimitives.ReadUInt32LittleEndian(chunk[4..]);
            // A sound written to a pipe doesn't know its size: it goes on to the end of the file.
            int present = (int)Math.Min(size, file.Length - at - 8);
            if (chunk.StartsWith("fmt "u8) && present >= 16)
            {
                var head = chunk.Slice(8, present);
                format = BinaryPrimitives.ReadUInt16LittleEndian(head);
                Channels = BinaryPrimitives.ReadUInt16LittleEndian(head[2..]);
                Rate = BinaryPrimitives.ReadInt32LittleEndian(head[4..]);
                bits = BinaryPrimitives.ReadUInt16LittleEndian(head[14..]);
                // The extensible form keeps the real format in the first two bytes of its
                // sub-format, at byte 24.
                if (format == Extensible && present >= 26) format = BinaryPrimitives.ReadUInt16LittleEndian(head[24..]);
            }
            else if (chunk.StartsWith("data"u8))
            {
                data = file.AsMemory((int)at + 8, present);
                break;
            }
            // Chunks are padded to even lengths: one of 5 bytes moves on by 14.
            at += 8 + size + (size & 1);
        }
        if ((format, bits) is not ((Pcm, 8 or 16 or 24 or 32) or (Float, 32 or 64)))
            throw new InvalidDataException(format == 0 ? "it has no format" : $"its format {format} with {bits} bits is unknown");
        bytes = bits / 8;
        // The division drops an incomplete last frame.
        if (Channels > 0) Frames = data.Length / (bytes * Channels);
    }

    public int Channels { get; }
    public int Rate { get; }
    public int Frames { get; }

    public int Read(Span<short> target)
    {
        // Becomes 0 at the end of the sound.
        int count = Math.Min(target.Length, Frames * Channels - position);
        var source = data.Span[(position * bytes)..];
        for (int i = 0; i < count; i++) target[i] = Sample(source[(i * bytes)..]);
        position += count;
        return count;
    }

    /// <summary>
    /// 8-bit samples are unsigned around 128, so 0 gives -32768 and 255 gives 32512.
    /// </summary>
    short Sample(ReadOnlySpan<byte> at) => (format, bytes) switch
    {
        (Pcm, 1) => (short)((at[0] - 128) << 8),
        (Float, 4) => Samples.ToShort(BinaryPrimitives.ReadSingleLittleEndian(at)),
        (Float, _) => Samples.ToShort((float)BinaryPrimitives.ReadDoubleLittleEndian(at)),
        _ => BinaryPrimitives.ReadInt16LittleEndian(at[(bytes - 2)..]),   // the two highest bytes
    };
}
