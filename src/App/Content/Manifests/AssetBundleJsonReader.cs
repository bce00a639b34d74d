/*
 * Turns the bytes or text of a JSON list into a record. ReadFromFile hands its bytes to
 * ReadFromBytes, which unpacks them if needed and passes the text to ReadFromString, where the
 * chosen reader parses it. True means only that there was text: data may still be null, so callers
 * check both.
 */
using System.IO.Compression;

namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Reads the lists of bundles, plain or compressed.</summary>
public static class AssetBundleJsonReader
{
    /// <summary>
    /// Searched once, at first use; if several readers were added, the last one found wins.
    /// </summary>
    static readonly Lazy<IAssetBundleJsonReader> chosen = new(static () =>
        ReflectionUtil.FindSubClassesInAllAssemblies<IAssetBundleJsonReader>().FindLast(static reader => reader is not DefaultAssetBundleJsonReader)
        ?? new DefaultAssetBundleJsonReader());

    /// <summary>The reader that was added for this file, else the usual one.</summary>
    public static IAssetBundleJsonReader reader => chosen.Value;

    public static bool ReadFromFile<T>(out T? data, string? file_name)
    {
        data = default;
        return File.Exists(file_name) && ReadFromBytes(out data, File.ReadAllBytes(file_name));
    }

    public static bool ReadFromBytes<T>(out T? data, byte[]? bytes)
    {
        data = default;
        if (bytes is null or { Length: 0 }) return false;
        Stream stream = new MemoryStream(bytes);
        // Gzip data starts with 1F 8B; anything else is read as plain text.
        if (bytes is [0x1F, 0x8B, _, ..]) stream = new GZipStream(stream, CompressionMode.Decompress);
        try
        {
            using var text = new StreamReader(stream);
            return ReadFromString(out data, text.ReadToEnd());
        }
        catch (InvalidDataException error)
        {
            Log.Error(error.Message);
            return false;
        }
    }

    public static bool ReadFromString<T>(out T? data, string? str)
    {
        data = string.IsNullOrEmpty(str) ? default : reader.Read<T>(str);
        return !string.IsNullOrEmpty(str);
    }
}
