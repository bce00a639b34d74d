namespace Engine;

/// <summary>
/// The file of a store and its backup. A backup is only ever made from a file that reads well, so a damaged file can't
/// push out the last good one. A file that is damaged or can't be read is set aside before another takes its place.
/// </summary>
public static class StoreFile
{
    public const string BackupEnding = ".bak", DamagedEnding = ".damaged";

    /// <summary>False, and logged, when the new bytes aren't safe; the old state is then still there.</summary>
    public static bool Save(string path, byte[] bytes, Func<byte[], bool> readsWell)
    {
        // The old file becomes the backup by its name alone: the disk is waited for only once. Between the two moves
        // there is no file, and the backup is read.
        string complete = path + ".new";
        try
        {
            if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
            SafeFile.Write(complete, bytes);
            SetOldAside(path, readsWell);
            File.Move(complete, path, overwrite: true);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Delete(complete);
            return false;
        }
    }

    public static byte[]? Load(string path, bool fromBackUp) => Load(path, fromBackUp, out _);

    /// <param name="isUnread">There is such a file, but it couldn't be read. It may work the next time.</param>
    public static byte[]? Load(string path, bool fromBackUp, out bool isUnread)
    {
        isUnread = false;
        string file = fromBackUp ? path + BackupEnding : path;
        try
        {
            return File.Exists(file) ? File.ReadAllBytes(file) : null;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            isUnread = true;
            return null;
        }
    }

    /// <summary>What a file holds, or else its backup.</summary>
    /// <param name="read">Gives null for damaged bytes.</param>
    /// <param name="isUnread">Set when one of them couldn't be read, else left alone.</param>
    public static T? Load<T>(string path, Func<byte[], T?> read, ref bool isUnread) where T : class
    {
        foreach (bool fromBackUp in (ReadOnlySpan<bool>)[false, true])
        {
            byte[]? bytes = Load(path, fromBackUp, out bool failed);
            isUnread |= failed;
            if (bytes is not null && read(bytes) is { } held) return held;
        }
        return null;
    }

    /// <summary>For data that is to be gone for good.</summary>
    public static void DeleteCopies(string path)
    {
        File.Delete(path + BackupEnding);
        File.Delete(path + DamagedEnding);
    }

    static void SetOldAside(string path, Func<byte[], bool> readsWell)
    {
        if (!File.Exists(path)) return;
        bool isGood = Load(path, fromBackUp: false) is { } old && readsWell(old);
        try
        {
            File.Move(path, path + (isGood ? BackupEnding : DamagedEnding), overwrite: true);
        }
        catch (Exception error) when (isGood)
        {
            // Without a backup the new state is still worth writing.
            Log.Exception(error);
        }
    }

    /// <summary>A folder that can't be written refuses this as well.</summary>
    static void Delete(string path)
    {
        try { File.Delete(path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Exception(error); }
    }
}
