using System.Buffers.Binary;
using SharpCompress.Compressors.LZMA;

namespace Lumetto.Yiro;

/// <summary>Files that travel packed: LZMA data behind a head of 13 bytes.</summary>
public static class Compress
{
    const string extension = ".7z";
    const int propertiesLength = 5;

    public static bool IsCompressFile(string fileName) => fileName.Contains(extension, StringComparison.Ordinal);
    public static string GetCompressFileName(string fileName) => fileName + extension;
    public static string GetDefaultFileName(string compressFileName) => compressFileName.Replace(extension, "");

    /// <summary>A file at the target stays unless the new one is whole.</summary>
    /// <param name="outFile">Null for the same name without its ending.</param>
    /// <param name="most">If set, the most bytes that it may have.</param>
    /// <returns>False if there is no such file or it can't be unpacked, which is logged.</returns>
    public static bool DecompressFile(string inFile, string? outFile = null, long most = 0)
    {
        if (!File.Exists(inFile)) return false;
        outFile ??= GetDefaultFileName(inFile);
        string unfinished = outFile + ".unpacking";
        try
        {
            Unpack(inFile, unfinished, most > 0 ? most : long.MaxValue);
            File.Move(unfinished, outFile, overwrite: true);
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            File.Delete(unfinished);
            return false;
        }
    }

    static void Unpack(string from, string to, long most)
    {
        using var packed = File.OpenRead(from);
        Span<byte> head = stackalloc byte[propertiesLength + sizeof(long)];
        packed.ReadExactly(head);
        long size = BinaryPrimitives.ReadInt64LittleEndian(head[propertiesLength..]);
        using var plain = File.Create(to);
        using (var unpacker = LzmaStream.Create(head[..propertiesLength].ToArray(), packed, packed.Length - head.Length, size))
        {
            byte[] part = new byte[1 << 16];
            while (unpacker.Read(part) is > 0 and var count)
            {
                if (plain.Length + count > most) throw new InvalidDataException($"{from} holds more than {most} bytes");
                plain.Write(part.AsSpan(0, count));
            }
        }
        // -1 stands for data that tells its own end.
        if (size >= 0 && plain.Length != size) throw new InvalidDataException($"{from} holds {plain.Length} bytes instead of {size}");
        plain.Flush(flushToDisk: true);
    }
}
