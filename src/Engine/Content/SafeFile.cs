namespace Engine;

/// <summary>Writes a file so that at any moment, also after a crash, either the old or the new one is there, whole.</summary>
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        // One for each thread: two may write the same file, and a killed process leaves few behind. Another process that
        // runs on the same data fails here instead of mixing its bytes with ours.
        string unfinished = $"{path}.{Environment.CurrentManagedThreadId}.tmp";
        var file = new FileStream(unfinished, FileMode.Create, FileAccess.Write, FileShare.None);
        try
        {
            using (file)
            {
                file.Write(bytes);
                file.Flush(flushToDisk: true);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch
        {
            File.Delete(unfinished); // on a full disk it would keep other files from being written
            throw;
        }
    }
}
