using System.Security.Cryptography;
using Lumetto.Yiro;

namespace Zorbly.Scripting;

/// <summary>
/// Reads libraries of scripts. Those that aren't packed with the app run only if the publisher has signed them: the
/// signature lies beside the library, and the key is in the configuration. Without a key, none of them runs.
/// </summary>
static class ScriptFile
{
    public const string SignatureEnding = ".sig";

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
        if (IsPacked(file) || IsSigned(library, ReadPlain(file + SignatureEnding))) return library;
        Log.Error($"{file} isn't signed by the publisher and doesn't run");
        return null;
    }

    public static bool IsSigned(byte[] library, byte[]? signature)
    {
        if (signature is null || YiroCfg.App.GetString(keySetting) is not { Length: > 0 } text) return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(text), out _);
            return key.VerifyData(library, signature, HashAlgorithmName.SHA256);
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            Log.Error($"{keySetting} isn't a public key: {error.Message}");
            return false;
        }
    }

    static bool IsPacked(string file) =>
        Path.GetFullPath(file).StartsWith(Path.GetFullPath(Folders.Streaming) + Path.DirectorySeparatorChar, StringComparison.Ordinal);

    static byte[]? ReadPlain(string path)
    {
        string file = LmFileUtil.StreamingAssetsParsePath(path, out bool isInPackage);
        if (isInPackage) return AndroidStreamingAssetSyncLoader.LoadFile(file);
        return File.Exists(file) ? File.ReadAllBytes(file) : null;
    }
}
