using System.Buffers.Binary;

namespace Engine;

/// <summary>
/// Reads what the index of an .mp4 file says. Such a file is a row of boxes, some with boxes inside: each begins with its
/// size, four bytes, and its kind, four letters.
/// </summary>
static class FilmIndex
{
    const int MostBytes = 1 << 24;

    /// <summary>Null if it isn't such a file, or one whose index doesn't tell everything.</summary>
    public static FilmFacts? Read(string path)
    {
        try { return File.Exists(path) && Load(path) is { } index ? Read(index) : null; }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException) { return null; } // cut off, or damaged
    }

    static byte[]? Load(string path)
    {
        using var file = File.OpenRead(path);
        var head = new byte[16];
        while (true)
        {
            file.ReadExactly(head, 0, 8);
            long size = Number(head, 0), read = 8;
            if (size == 1) // a large box: its size follows
            {
                file.ReadExactly(head, 8, 8);
                size = BinaryPrimitives.ReadInt64BigEndian(head.AsSpan(8));
                read = 16;
            }
            if (size < read) return null;
            if (head.AsSpan(4, 4).SequenceEqual("moov"u8))
            {
                if (size > MostBytes) return null;
                var index = new byte[size - read];
                file.ReadExactly(index);
                return index;
            }
            file.Seek(size - read, SeekOrigin.Current);
        }
    }

    static FilmFacts? Read(ReadOnlySpan<byte> index)
    {
        FilmFacts? picture = null;
        bool hasSound = false;
        while (Take(ref index, "trak"u8) is { IsEmpty: false } track)
        {
            var media = Take(ref track, "mdia"u8);
            var kind = Find(media, "hdlr"u8).Slice(8, 4);
            hasSound |= kind.SequenceEqual("soun"u8);
            if (picture is null && kind.SequenceEqual("vide"u8)) picture = ReadPicture(media);
        }
        return picture is { Width: > 0, Height: > 0, Frames: > 0, Rate: > 0 } && double.IsFinite(picture.Rate) ? picture with { HasSound = hasSound } : null;
    }

    static FilmFacts ReadPicture(ReadOnlySpan<byte> media)
    {
        var clock = Find(media, "mdhd"u8);
        int at = clock[0] == 1 ? 20 : 12; // behind two dates, which are longer in its second version
        double second = Number(clock, at), length = clock[0] == 1 ? BinaryPrimitives.ReadInt64BigEndian(clock[(at + 4)..]) : Number(clock, at + 4);
        var samples = Find(Find(media, "minf"u8), "stbl"u8);
        var format = Find(samples, "stsd"u8)[8..];
        uint frames = Number(Find(samples, "stsz"u8), 8);
        return new(BinaryPrimitives.ReadUInt16BigEndian(format[32..]), BinaryPrimitives.ReadUInt16BigEndian(format[34..]), (int)Math.Min(frames, int.MaxValue), frames * second / length, HasSound: false);
    }

    static ReadOnlySpan<byte> Find(ReadOnlySpan<byte> boxes, scoped ReadOnlySpan<byte> kind) => Take(ref boxes, kind);

    /// <summary>What is in the next box of a kind, which the row then continues behind; empty if there is none.</summary>
    static ReadOnlySpan<byte> Take(scoped ref ReadOnlySpan<byte> boxes, scoped ReadOnlySpan<byte> kind)
    {
        while (boxes.Length >= 8)
        {
            int size = (int)Math.Clamp(Number(boxes, 0), 8, (uint)boxes.Length);
            var box = boxes[..size];
            boxes = boxes[size..];
            if (box.Slice(4, 4).SequenceEqual(kind)) return box[8..];
        }
        return default;
    }

    static uint Number(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadUInt32BigEndian(bytes[at..]);
}
