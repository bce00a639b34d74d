using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Lumetto.Yiro;

/// <summary>
/// The file of a download while it comes. Behind the bytes received so far always stands the date of the server's file, so
/// that a later run can go on from there, also if the app is killed. The disk works while the next bytes are received.
/// </summary>
public sealed class DownloadContent : IDisposable
{
    public enum emState { Downloading, Canceling, Completed, Failed }

    public const int FILE_LAST_MODIFIED_SIZE = 32;
    public const string TEMP_EXTENSION_NAME = ".download";

    /// <summary>Bytes that can wait for the disk at first.</summary>
    public const int BUFFER_SIZE = 1024;

    /// <summary>The same at most. Whatever is there is written as soon as the disk is free.</summary>
    const int most = 1 << 20;

    readonly object gate = new();
    readonly IncrementalHash? hash;
    readonly bool needsNoDate;
    FileStream? FS;
    byte[] waiting = new byte[BUFFER_SIZE], writing = [];
    int waitingLength;
    long written, hashed;
    bool isWriting;
    Exception? failure;

    /// <summary>Opens the file at once.</summary>
    /// <param name="fileName">The target.</param>
    /// <param name="is_new">Drops what an earlier run has left.</param>
    public DownloadContent(string fileName, bool is_new = true) : this(fileName, isHashed: false, needsNoDate: false) => OpenFile(is_new);

    /// <param name="fileName">The target.</param>
    /// <param name="isHashed">Its checksum will be asked for.</param>
    /// <param name="needsNoDate">It can be continued also when the date isn't known.</param>
    internal DownloadContent(string fileName, bool isHashed, bool needsNoDate)
    {
        FileFullName = fileName;
        hash = isHashed ? IncrementalHash.CreateHash(HashAlgorithmName.MD5) : null;
        this.needsNoDate = needsNoDate;
    }

    /// <summary>What <see cref="Close"/> goes by. It takes data only while it is downloading.</summary>
    public emState State { get; set; }

    public string FileFullName { get; }
    public string TempFileFullName => FileFullName + TEMP_EXTENSION_NAME;

    /// <summary>Bytes kept from an earlier run.</summary>
    public long LastTimeCompletedLength { get; private set; }

    /// <summary>Bytes received, with those kept.</summary>
    public long CompletedLength { get; private set; }

    /// <summary>Of the server's file, in UTC; the minimum if it isn't known.</summary>
    public DateTime LastModified { get; set; }

    bool CanBeContinued => needsNoDate || LastModified != default;

    /// <summary>MD5 of the whole file, once it is complete.</summary>
    public string Checksum { get; private set; } = "";

    /// <param name="is_new">Drops what an earlier run has left.</param>
    public void OpenFile(bool is_new)
    {
        LmFileUtil.CreateParentDirectory(FileFullName);
        FS = new(TempFileFullName, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);
        if (is_new || !OpenFileAsOld()) OpenFileAsNew();
    }

    /// <summary>Goes on behind what an earlier run has left. False if that can't be continued.</summary>
    public bool OpenFileAsOld()
    {
        if (!ReadLastModified(out var date)) return false;
        LastModified = date;
        LastTimeCompletedLength = CompletedLength = written = FS!.Length - FILE_LAST_MODIFIED_SIZE;
        return true;
    }

    /// <summary>Begins again at the first byte.</summary>
    public void OpenFileAsNew()
    {
        lock (gate)
        {
            WaitForDisk();
            FS?.SetLength(0);
            LastTimeCompletedLength = CompletedLength = written = hashed = 0;
            hash?.GetHashAndReset();
            LastModified = default;
        }
    }

    /// <summary>False once the file is closed.</summary>
    public bool Write(ReadOnlySpan<byte> data)
    {
        lock (gate)
        {
            while (State == emState.Downloading && failure is null && waitingLength > 0 && waitingLength + data.Length > most) Monitor.Wait(gate);
            if (failure is not null) throw new IOException(failure.Message, failure);
            if (State != emState.Downloading) return false;
            if (waiting.Length < waitingLength + data.Length + FILE_LAST_MODIFIED_SIZE)
                Array.Resize(ref waiting, Math.Max(Math.Min(waiting.Length * 2, most), waitingLength + data.Length) + FILE_LAST_MODIFIED_SIZE);
            data.CopyTo(waiting.AsSpan(waitingLength));
            waitingLength += data.Length;
            CompletedLength += data.Length;
            if (isWriting) return true;
            isWriting = true;
            ThreadPool.UnsafeQueueUserWorkItem(static content => content.WriteWaiting(), this, preferLocal: false);
            return true;
        }
    }

    /// <summary>A completed file takes its place. Of any other, what has come stays for the next run.</summary>
    public void Close()
    {
        if (State != emState.Completed)
        {
            Dispose();
            return;
        }
        Complete();
        Publish();
    }

    public void CloseFile() => Close();
    public void CloseFile(DateTime lastModified)
    {
        WriteLastModified(lastModified);
        Close();
    }

    /// <summary>Cuts off the date and closes the file, which is whole now.</summary>
    public void Complete()
    {
        lock (gate)
        {
            State = emState.Completed;
            WaitForDisk();
            if (failure is not null) throw new IOException(failure.Message, failure);
            if (FS is null) return;
            HashUpTo(written);
            if (hash is not null) Checksum = Convert.ToHexString(hash.GetHashAndReset());
            FS.SetLength(written);
            FS.Flush(flushToDisk: true);
            Release();
        }
    }

    /// <summary>Puts the whole file in the place of an older one. It bears the date of the server's.</summary>
    public void Publish()
    {
        if (LastModified != default) File.SetLastWriteTimeUtc(TempFileFullName, LastModified);
        File.Move(TempFileFullName, FileFullName, overwrite: true);
    }

    /// <summary>Turns a published file back into one that can be continued, so that the server is only asked whether it has changed.</summary>
    public void TakeBack()
    {
        if (!File.Exists(FileFullName)) return;
        LastModified = File.GetLastWriteTimeUtc(FileFullName);
        File.Move(FileFullName, TempFileFullName, overwrite: true);
        using var file = new FileStream(TempFileFullName, FileMode.Append);
        Span<byte> date = stackalloc byte[FILE_LAST_MODIFIED_SIZE];
        file.Write(date[..PutDate(date)]);
    }

    /// <summary>What has come stays for the next run, if that can go on from there.</summary>
    public void Dispose()
    {
        lock (gate)
        {
            State = emState.Failed;
            Monitor.PulseAll(gate);
            WaitForDisk();
            if (FS is null) return;
            Release();
            if (written == 0 || !CanBeContinued) File.Delete(TempFileFullName);
        }
    }

    void Release()
    {
        FS?.Dispose();
        FS = null;
        hash?.Dispose();
    }

    void WaitForDisk()
    {
        while (isWriting) Monitor.Wait(gate);
    }

    /// <summary>Runs beside the thread that receives, until nothing waits any more.</summary>
    void WriteWaiting()
    {
        while (true)
        {
            int length;
            lock (gate)
            {
                length = failure is null ? waitingLength : 0;
                (waiting, writing) = (writing, waiting);
                waitingLength = 0;
                isWriting = length > 0;
                Monitor.PulseAll(gate);
                if (!isWriting) return;
            }
            try { WriteOut(length); }
            catch (Exception error)
            {
                lock (gate) failure = error;
            }
        }
    }

    void WriteOut(int length)
    {
        HashUpTo(written);
        try
        {
            // One write for both: an app that is killed leaves no bytes without their date.
            FS!.Position = written;
            FS.Write(writing, 0, length + PutDate(writing.AsSpan(length)));
        }
        catch (IOException)
        {
            EndWithDate(); // the disk is full, but what was there before can still be continued
            throw;
        }
        written += length;
        if (hash is null) return;
        hash.AppendData(writing, 0, length);
        hashed = written;
    }

    /// <summary>Reads what an earlier run has left.</summary>
    void HashUpTo(long end)
    {
        if (hash is null || hashed == end) return;
        byte[] part = new byte[1 << 16];
        for (FS!.Position = hashed; hashed < end;)
        {
            int count = FS.Read(part, 0, (int)Math.Min(part.Length, end - hashed));
            if (count == 0) throw new EndOfStreamException();
            hash.AppendData(part, 0, count);
            hashed += count;
        }
    }

    /// <summary>Gives its length.</summary>
    int PutDate(Span<byte> place) =>
        !CanBeContinued ? 0 : Encoding.ASCII.GetBytes(LastModified.Ticks.ToString("D32", CultureInfo.InvariantCulture), place);

    /// <summary>What the file of an earlier run ends with.</summary>
    public bool ReadLastModified(out DateTime date)
    {
        date = default;
        if (FS is null || FS.Length <= FILE_LAST_MODIFIED_SIZE) return false;
        Span<byte> text = stackalloc byte[FILE_LAST_MODIFIED_SIZE];
        FS.Position = FS.Length - FILE_LAST_MODIFIED_SIZE;
        FS.ReadExactly(text);
        if (!long.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out long ticks) || ticks < (needsNoDate ? 0 : 1) || ticks > DateTime.MaxValue.Ticks) return false;
        date = new(ticks, DateTimeKind.Utc);
        return true;
    }

    public void WriteLastModified(DateTime date)
    {
        lock (gate)
        {
            WaitForDisk();
            LastModified = date;
            if (FS is not null) EndWithDate();
        }
    }

    /// <summary>Right behind what has come.</summary>
    void EndWithDate()
    {
        Span<byte> text = stackalloc byte[FILE_LAST_MODIFIED_SIZE];
        FS!.SetLength(written);
        FS.Position = written;
        FS.Write(text[..PutDate(text)]);
    }
}
