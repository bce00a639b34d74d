using System.Globalization;
using System.Text;

namespace Lumetto.Yiro;

/// <summary>
/// The file of a download while it comes. Behind the bytes received so far always stands the date of the server's file, so
/// that a later run can go on from there, also if the app is killed.
/// </summary>
public sealed class DownloadContent(string fileName) : IDisposable
{
    public const int FILE_LAST_MODIFIED_SIZE = 32;
    public const string TEMP_EXTENSION_NAME = ".download";

    readonly Lock gate = new();
    FileStream? FS;
    byte[] Buffer = [];

    public string FileFullName => fileName;
    public string TempFileFullName => fileName + TEMP_EXTENSION_NAME;

    /// <summary>Bytes kept from an earlier run.</summary>
    public long LastTimeCompletedLength { get; private set; }

    /// <summary>Bytes in the file, with those kept.</summary>
    public long CompletedLength { get; private set; }

    /// <summary>Of the server's file, in UTC; the minimum if it isn't known. Then the download can't be resumed.</summary>
    public DateTime LastModified { get; set; }

    /// <param name="is_new">Drops what an earlier run has left.</param>
    public void OpenFile(bool is_new)
    {
        LmFileUtil.CreateParentDirectory(fileName);
        FS = new(TempFileFullName, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);
        if (!is_new && ReadLastModified(out var date))
        {
            LastModified = date;
            LastTimeCompletedLength = CompletedLength = FS.Length - FILE_LAST_MODIFIED_SIZE;
        }
        else OpenFileAsNew();
    }

    /// <summary>Begins again at the first byte.</summary>
    public void OpenFileAsNew()
    {
        lock (gate)
        {
            FS?.SetLength(0);
            LastTimeCompletedLength = CompletedLength = 0;
            LastModified = default;
        }
    }

    /// <summary>False once the file is closed.</summary>
    public bool Write(ReadOnlySpan<byte> data)
    {
        lock (gate)
        {
            if (FS is null) return false;
            // One write for both: an app that is killed leaves no bytes without their date.
            if (Buffer.Length < data.Length + FILE_LAST_MODIFIED_SIZE) Buffer = new byte[data.Length + FILE_LAST_MODIFIED_SIZE];
            data.CopyTo(Buffer);
            int length = data.Length;
            if (LastModified != default)
            {
                Encoding.ASCII.GetBytes(LastModified.Ticks.ToString("D32", CultureInfo.InvariantCulture), Buffer.AsSpan(length));
                length += FILE_LAST_MODIFIED_SIZE;
            }
            FS.Position = CompletedLength;
            FS.Write(Buffer, 0, length);
            CompletedLength += data.Length;
            return true;
        }
    }

    /// <summary>Cuts off the date and closes the file, which is whole now.</summary>
    public void Complete()
    {
        lock (gate)
        {
            if (FS is null) return;
            FS.SetLength(CompletedLength);
            FS.Flush(flushToDisk: true);
            Dispose();
        }
    }

    /// <summary>Puts the whole file in the place of an older one.</summary>
    public void Publish() => File.Move(TempFileFullName, fileName, overwrite: true);

    /// <summary>What has come stays for the next run.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            FS?.Dispose();
            FS = null;
        }
    }

    bool ReadLastModified(out DateTime date)
    {
        date = default;
        if (FS!.Length <= FILE_LAST_MODIFIED_SIZE) return false;
        Span<byte> text = stackalloc byte[FILE_LAST_MODIFIED_SIZE];
        FS.Position = FS.Length - FILE_LAST_MODIFIED_SIZE;
        FS.ReadExactly(text);
        if (!long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out long ticks) || ticks <= 0 || ticks > DateTime.MaxValue.Ticks) return false;
        date = new(ticks, DateTimeKind.Utc);
        return true;
    }
}
