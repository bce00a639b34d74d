using System.Security.Cryptography;
using Lumetto.Yiro;

namespace Zorbly.Scripting;

/// <summary>
/// Reads libraries of scripts. Those that aren't packed with the app run only if the app knows their checksum, which lies
/// where they would be packed, or if the publisher has signed them: the signature lies beside the library, and the key is in
/// the configuration.
/// </summary>
static class ScriptFile
{
    public const string SignatureEnding = ".sig", ChecksumEnding = ".sha256";

    /// <summary>The publisher's public key (elliptic curve), in the base64 form of its SubjectPublicKeyInfo.</summary>
    const string keySetting = "vrel_publisher_key";

    /// <param name="folder">Where libraries lie.</param>
    /// <param name="path">Below it. A name that leads out of the folder finds nothing.</param>
    public static byte[]? Read(string folder, string path)
    {
        string file = PathUtil.Build(folder, path);
        byte[]? library = PathUtil.StaysInside(path) ? ReadPlain(file) : null;
        if (library is null)
        {
            Log.Error("couldn't load Pesk appdomain: " + file);
            return null;
        }
        if (IsPacked(file) || IsKnown(library, path) || IsSigned(library, ReadPlain(file + SignatureEnding))) return library;
        Log.Error($"{file} is neither known to the app nor signed by the publisher, and doesn't run");
        return null;
    }

    /// <summary>Puts a downloaded library in the place of an older one. An unsigned library is refused.</summary>
    public static bool Replace(string file, byte[] library, byte[] signature)
    {
        if (!IsSigned(library, signature))
        {
            Log.Error($"The update of {file} isn't signed by the publisher and isn't taken");
            return false;
        }
        // The old signature stays behind the new one, since the old library is there until the second file is written.
        byte[] old = File.Exists(file + SignatureEnding) ? File.ReadAllBytes(file + SignatureEnding) : [];
        return LmFileUtil.TryWriteAllBytes(file + SignatureEnding, [.. signature, .. old.Take(signature.Length)]) && LmFileUtil.TryWriteAllBytes(file, library);
    }

    /// <param name="library">The file.</param>
    /// <param name="signatures">One after the other; one must fit.</param>
    static bool IsSigned(byte[] library, byte[]? signatures)
    {
        if (signatures is null || YiroCfg.App.GetString(keySetting) is not { Length: > 0 } text) return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(text), out _);
            return signatures.Chunk((key.KeySize + 7) / 8 * 2).Any(signature => key.VerifyData(library, signature, HashAlgorithmName.SHA256));
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            Log.Error($"{keySetting} isn't a public key: {error.Message}");
            return false;
        }
    }

    static bool IsKnown(byte[] library, string path) =>
        ReadPlain(PathUtil.Build(Folders.Streaming, path) + ChecksumEnding) is { } checksum && checksum.AsSpan().SequenceEqual(SHA256.HashData(library));

    static bool IsPacked(string file) =>
        Path.GetFullPath(file).StartsWith(Path.GetFullPath(Folders.Streaming) + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    static byte[]? ReadPlain(string path)
    {
        string file = LmFileUtil.StreamingAssetsParsePath(path, out bool isInPackage);
        if (isInPackage) return AndroidStreamingAssetSyncLoader.LoadFile(file);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }
}
