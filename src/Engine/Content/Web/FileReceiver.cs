/*
 * Streams the body into a file beside the target, renamed over it on completion and deleted if
 * cancelled while still open.
 */
namespace Engine;

/// <summary>Writes the answer to a web request into a file. An older one stays until the new one is whole.</summary>
public sealed class FileReceiver(string path) : WebReceiver
{
    FileStream? file;
    long expected, written;

    string Unfinished => path + ".part";

    protected internal override void ReceiveStatus(int status)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        file = File.Create(Unfinished);
    }

    protected internal override void ReceiveContentLength(long contentLength) => expected = contentLength;

    protected internal override bool ReceiveData(byte[] data, int dataLength)
    {
        file!.Write(data, 0, dataLength);
        written += dataLength;
        return true;
    }

    protected internal override void CompleteContent()
    {
        // Closed first, since Windows won't rename a file opened without sharing.
        file!.Dispose();
        file = null;
        File.Move(Unfinished, path, overwrite: true);
    }

    protected internal override void Cancel()
    {
        // Null before a status and once completion has closed it, so cancelling then leaves the
        // target alone.
        if (file is null) return;
        file.Dispose();
        file = null;
        File.Delete(Unfinished);
    }

    /// <summary>
    /// 50 of 200 bytes give 0.25; without a length it stays 0.
    /// </summary>
    protected internal override float GetProgress() => expected > 0 ? (float)written / expected : 0;
}
