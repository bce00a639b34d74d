namespace Lumetto.Yiro;

/// <summary>
/// The file of a store and its backup. A backup is only ever made from a file that reads well, so a damaged file
/// can't push out the last good one.
/// </summary>
static class StoreFile
{
    public const string BackupEnding = ".bak";

    /// <summary>False, and logged, when the new bytes aren't safe; the old state is then still there.</summary>
    public static bool Save(string path, byte[] bytes, Func<byte[], bool> readsWell)
    {
        // The old file becomes the backup by its name alone: the disk is waited for only once. Between the two moves
        // there is no file, and the backup is read.
        string complete = path + ".new";
        if (!LmFileUtil.TryWriteAllBytes(complete, bytes)) return false;
        BackUp(path, readsWell);
        try
        {
            File.Move(complete, path, overwrite: true);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            File.Delete(complete);
            return false;
        }
    }

    /// <summary>Without a backup the new state is still worth writing.</summary>
    static void BackUp(string path, Func<byte[], bool> readsWell)
    {
        try
        {
            if (File.Exists(path) && readsWell(File.ReadAllBytes(path))) File.Move(path, path + BackupEnding, overwrite: true);
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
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
