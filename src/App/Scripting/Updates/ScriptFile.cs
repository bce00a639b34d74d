using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using Fernhold;
using Lumetto.Yiro;

namespace Zorbly.Scripting;

/// <summary>
/// Reads libraries of scripts. They run only if the app knows their checksum, which lies where they are packed or would be,
/// or if the publisher has signed them; packed ones also without either. The signature lies beside the library as a line of text:
/// the version, a blank, and in base64 what the key in the configuration confirms of the name, the version and the library. So
/// nobody can pass off an older library as a newer one, or that of another place.
/// </summary>
static class ScriptFile
{
    public const string SignatureEnding = ".sig", ChecksumEnding = ".sha256";

    /// <summary>The publisher's public key (elliptic curve), in the base64 form of its SubjectPublicKeyInfo.</summary>
    public const string KeySetting = "vrel_publisher_key";

    public static bool HasKey
    {
        get
        {
            using var key = ReadKey();
            return key is not null;
        }
    }

    /// <summary>Whether there is such a library, or should be: its checksum tells of one that is missing.</summary>
    /// <inheritdoc cref="Read"/>
    public static bool Exists(string folder, string path) => File.Exists(PathUtil.Build(folder, path)) || Checksum(path) is not null;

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
        bool isKnown = Checksum(path) is { } checksum ? checksum.AsSpan().SequenceEqual(SHA256.HashData(library)) : IsPacked(file);
        if (isKnown || SignedVersion(library, file, TextOf(ReadPlain(file + SignatureEnding))) is not null) return library;
        Log.Error($"{file} is damaged, or neither known to the app nor signed by the publisher, and doesn't run");
        return null;
    }

    /// <summary>The downloaded update of a packed library. Null unless it is signed and newer, or the packed one can't be read.</summary>
    public static byte[]? ReadUpdate(string codeName, string packed)
    {
        string file = PathUtil.Build(Folders.Persistent, SimpleHttpAppDomainUpdater.Folder, codeName, VrelUtil.GetBuildType() + ".dll");
        if (ReadPlain(file) is not { } library) return null;
        return SignedVersion(library, file, TextOf(ReadPlain(file + SignatureEnding))) > VersionOf(packed) ? library : null;
    }

    /// <summary>Whether a signed update is no newer than the library that is packed.</summary>
    public static bool IsOutdated(string update, string packed) => ReadPlain(update) is { } library
        && SignedVersion(library, update, TextOf(ReadPlain(update + SignatureEnding))) is { } version && version <= VersionOf(packed);

    /// <summary>Puts a downloaded library in the place of an older one. One that isn't signed for this version is refused.</summary>
    public static bool Replace(string file, byte[] library, string signature, Version version)
    {
        if (SignedVersion(library, file, signature) != version)
        {
            Log.Error($"The update of {file} isn't signed by the publisher and isn't taken");
            return false;
        }
        // The old signature stays behind the new one, since the old library is there until the second file is written.
        string old = TextOf(ReadPlain(file + SignatureEnding)).Split('\n')[0];
        return LmFileUtil.TryWriteAllBytes(file + SignatureEnding, Encoding.UTF8.GetBytes($"{signature.Trim()}\n{old}")) && LmFileUtil.TryWriteAllBytes(file, library);
    }

    /// <summary>The version for which one of the lines confirms the library. Null if none does.</summary>
    static Version? SignedVersion(byte[] library, string file, string signatures)
    {
        using var key = ReadKey();
        if (key is null) return null;
        string name = Path.GetFileName(Path.GetDirectoryName(file))!;
        foreach (string line in signatures.Split('\n', StringSplitOptions.TrimEntries))
        {
            if (line.Split(' ') is not [var version, var signature] || !Version.TryParse(version, out var signed)) continue;
            byte[] confirmed = [.. Encoding.UTF8.GetBytes($"{name} {version}\n"), .. library];
            try
            {
                if (key.VerifyData(confirmed, Convert.FromBase64String(signature), HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence)) return signed;
            }
            catch (Exception error) when (error is FormatException or CryptographicException)
            {
                Log.Error($"A signature of {file} can't be read: {error.Message}");
            }
        }
        return null;
    }

    /// <summary>Null if there is none, or none that can be read.</summary>
    static ECDsa? ReadKey()
    {
        if (YiroCfg.App.GetString(KeySetting) is not { Length: > 0 } text) return null;
        var key = ECDsa.Create();
        try
        {
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(text), out _);
            return key;
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            Log.Error($"{KeySetting} can't be read: {error.Message}");
            key.Dispose();
            return null;
        }
    }

    static string TextOf(byte[]? bytes) => bytes is null ? "" : Encoding.UTF8.GetString(bytes);

    static Version? VersionOf(string library)
    {
        try { return AssemblyName.GetAssemblyName(library).Version; }
        catch (Exception error) when (error is IOException or BadImageFormatException) { return null; }
    }

    static byte[]? Checksum(string path) => ReadPlain(PathUtil.Build(Folders.Streaming, path) + ChecksumEnding);

    static bool IsPacked(string file) =>
        Path.GetFullPath(file).StartsWith(Path.GetFullPath(Folders.Streaming) + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    static byte[]? ReadPlain(string path)
    {
        string file = LmFileUtil.StreamingAssetsParsePath(path, out bool isInPackage);
        if (isInPackage) return AndroidStreamingAssetSyncLoader.LoadFile(file);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }
}
