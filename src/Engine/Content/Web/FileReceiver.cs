namespace Engine;

/// <summary>Writes the answer to a web request into a file, which goes again if the request fails.</summary>
public sealed class FileReceiver(string path) : WebReceiver
{
    FileStream? file;
    long expected, written;

    protected internal override void ReceiveStatus(int status)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        file = File.Create(path);
    }

    protected internal override void ReceiveContentLength(long contentLength) => expected = contentLength;

    protected internal override bool ReceiveData(byte[] data, int dataLength)
    {
        file!.Write(data, 0, dataLength);
        written += dataLength;
        return true;
    }

    protected internal override void CompleteContent() => file!.Dispose();

    protected internal override void Cancel()
    {
        if (file is null) return;
        file.Dispose();
        File.Delete(path);
    }

    protected internal override float GetProgress() => expected > 0 ? (float)written / expected : 0;
}
