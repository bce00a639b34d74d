namespace Lumetto.Yiro;

/// <summary>
/// The file of a store and its backup. A backup is only ever made from a file that reads well, so a damaged file
/// can't push out the last good one.
/// </summary>
static class StoreFile
{
    public const string BackupEnding = ".bak";

    /// <summary>False, and logged, when the new bytes aren't safe; the old file is then still there.</summary>
    public static bool Save(string path, byte[] bytes, Func<byte[], bool> readsWell)
    {
        try
        {
            if (File.Exists(path) && File.ReadAllBytes(path) is var old && readsWell(old)) SafeFile.Write(path + BackupEnding, old);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{path} goes on without a new backup: {error.Message}");
        }
        return LmFileUtil.TryWriteAllBytes(path, bytes);
    }

    public static byte[]? Load(string path, bool fromBackUp)
    {
        string file = fromBackUp ? path + BackupEnding : path;
        try
        {
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
