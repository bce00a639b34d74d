using System.Text;

namespace Engine;

/// <summary>
/// Many files in one: a mark, the bundle's name, an index of paths and lengths, then the files one after the other.
/// They are read when they are asked for.
/// </summary>
public sealed class BundleFile : IFileSource
{
    const uint mark = 0x0142_5A5A; // "ZZB" and the format's number

    readonly Dictionary<string, (long Start, int Length)> index = new(StringComparer.Ordinal);
    readonly Func<Stream> open;

    /// <param name="open">Gives a new stream from the bundle's begin each time. Anything but a whole bundle is an error.</param>
    public BundleFile(Func<Stream> open)
    {
        this.open = open;
        using var stream = open();
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        if (reader.ReadUInt32() != mark) throw new InvalidDataException("it isn't a bundle");
        Name = reader.ReadString();
        int count = reader.ReadInt32();
        var files = new List<(string Path, int Length)>();
        for (int i = 0; i < count; i++) files.Add((reader.ReadString(), reader.ReadInt32()));
        long start = stream.Position;
        foreach (var (path, length) in files)
        {
            if (length < 0) throw new InvalidDataException($"{path} has {length} bytes");
            index[path] = (start, length);
            start += length;
        }
        if (start != stream.Length) throw new InvalidDataException($"it has {stream.Length} bytes instead of {start}");
    }

    /// <summary>By which scene files refer to its assets.</summary>
    public string Name { get; }

    public IEnumerable<string> Paths => index.Keys;

    public byte[] Read(string path)
    {
        var (start, length) = index[path];
        using var stream = open();
        stream.Position = start;
        var bytes = new byte[length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    /// <summary>The same files give the same bytes.</summary>
    public static byte[] Write(string name, IReadOnlyDictionary<string, byte[]> files)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        var ordered = files.OrderBy(static file => file.Key, StringComparer.Ordinal).ToArray();
        writer.Write(mark);
        writer.Write(name);
        writer.Write(ordered.Length);
        foreach (var (path, bytes) in ordered)
        {
            writer.Write(path);
            writer.Write(bytes.Length);
        }
        foreach (var (_, bytes) in ordered) writer.Write(bytes);
        return stream.ToArray();
    }
}
