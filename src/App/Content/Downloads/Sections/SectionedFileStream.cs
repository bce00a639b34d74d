using System.Globalization;

namespace Lumetto.Yiro.Downloading;

/// <summary>
/// A file that arrives in pieces, in any order. Each piece lies beside the target in a file named by its first position, so
/// that a later run finds it again. Reads and writes at a given position may come from several threads.
/// </summary>
public sealed class SectionedFileStream : Stream
{
    const char POS_SEP_CHAR = '+';

    readonly string _localFileName;
    readonly long _length;

    /// <summary>By their first position. Also the lock for all work on them.</summary>
    readonly List<FileSection> _sections = [];
    ISectionedFileStreamDebugger? _debugger;

    /// <param name="fileName">The target.</param>
    /// <param name="fileLength">Of the whole file.</param>
    public SectionedFileStream(string fileName, long fileLength)
    {
        _localFileName = fileName;
        _length = fileLength;
        foreach (string file in SectionFiles(fileName))
        {
            if (long.TryParse(file.AsSpan(file.LastIndexOf(POS_SEP_CHAR) + 1), NumberStyles.None, CultureInfo.InvariantCulture, out long start))
            {
                _sections.Add(new(start, OpenFile(file)));
                continue;
            }
            YLog.Error("SFS:无法读取当前section的起点，删除当前文件：" + file);
            File.Delete(file);
        }
        _sections.Sort(Compare);
        Debugger = Watcher;
    }

    /// <summary>Watches each stream that is made from now on, until the next one.</summary>
    public static ISectionedFileStreamDebugger? Watcher { get; set; }

    /// <summary>A wanted position that is nearer than this to an existing section continues it instead of opening one.</summary>
    public long SmallestSectionGap { get; set; } = 1_000_000;
    public bool Disposed { get; private set; }

    public override bool CanRead => true;
    public override bool CanSeek => true;
    public override bool CanWrite => true;
    public override long Length => _length;
    public override long Position { get; set; }

    public ISectionedFileStreamDebugger? Debugger
    {
        get => _debugger;
        set
        {
            _debugger?.SetTarget(null);
            _debugger = value;
            value?.SetTarget(this);
        }
    }

    /// <summary>Deletes what has come of a file, but not the file itself.</summary>
    public static void Delete(string fileName)
    {
        foreach (string file in SectionFiles(fileName)) File.Delete(file);
    }

    public override void SetLength(long value) => throw new NotSupportedException();

    public override long Seek(long offset, SeekOrigin origin)
    {
        Position = offset + origin switch
        {
            SeekOrigin.Begin => 0,
            SeekOrigin.Current => Position,
            SeekOrigin.End => _length,
            _ => throw new ArgumentOutOfRangeException(nameof(origin)),
        };
        return Position < 0 ? throw new IndexOutOfRangeException(nameof(Position)) : Checked();
    }

    public override int Read(byte[] buffer, int offset, int count)
    {
        int read = Read(Checked(), buffer, offset, count);
        Position += read;
        return read;
    }

    public override void Write(byte[] buffer, int offset, int count)
    {
        Write(Checked(), buffer, offset, count);
        Position += count;
    }

    /// <summary>Reads until the first byte that is missing.</summary>
    /// <param name="count">Negative for the whole buffer.</param>
    public int Read(long position, byte[] buffer, int offset, int count)
    {
        lock (_sections)
        {
            var wanted = Part(buffer, offset, count);
            int total = 0;
            for (int i = 0; i < _sections.Count && total < wanted.Length; i++)
            {
                var (section, at) = (_sections[i], position + total);
                if (at < section.StartPosition || at >= section.End) continue;
                int amount = (int)Math.Min(wanted.Length - total, Math.Max(0, StartAfter(i) - at));
                section.Stream.Position = at - section.StartPosition;
                total += section.Stream.ReadAtLeast(wanted.Slice(total, amount), amount, throwOnEndOfStream: false);
            }
            Tell(SectionDebugFlag.Read, position, total);
            return total;
        }
    }

    /// <summary>Ask for the range first: it makes the section that the bytes go to.</summary>
    /// <inheritdoc cref="Read(long, byte[], int, int)"/>
    public void Write(long position, byte[] buffer, int offset, int count)
    {
        lock (_sections)
        {
            if (_sections.Count == 0) throw new IOException("没有section可写");
            var data = Part(buffer, offset, count);
            int total = 0;
            for (int i = 0; i < _sections.Count && total < data.Length; i++)
            {
                var (section, at) = (_sections[i], position + total);
                if (at < section.StartPosition || at > section.End) continue;
                int amount = (int)Math.Min(data.Length - total, Math.Max(0, StartAfter(i) - at));
                section.Stream.Position = at - section.StartPosition;
                section.Stream.Write(data.Slice(total, amount));
                total += amount;
            }
            if (total < data.Length) throw new IOException("部分数据因为section不存在而没有写入成功！请确保在写入数据前在对应位置已创建了对应的section！");
            Tell(SectionDebugFlag.Write, position, total);
        }
    }

    public bool HasData(long position)
    {
        lock (_sections) return _sections.Exists(section => section.StartPosition <= position && position < section.End);
    }

    /// <summary>What to ask the server for, so that the position gets filled: the first and the last byte.</summary>
    public (long First, long Last) GenerateRequestRange(long position)
    {
        if (position < 0 || position >= _length) throw new ArgumentOutOfRangeException(nameof(position));
        lock (_sections)
        {
            int at = _sections.FindLastIndex(section => section.StartPosition <= position);
            long last = Math.Min(_length, StartAfter(at)) - 1;
            if (at < 0) return (CreateSectionFile(position), last);
            var section = _sections[at];
            if (position - section.StartPosition < SmallestSectionGap) return (section.End, last);
            if (position - section.End >= SmallestSectionGap) return (CreateSectionFile(position), last);
            // The last one may be long already: the rest of the file gets a section of its own.
            return (at == _sections.Count - 1 ? CreateSectionFile(section.End) : section.End, last);
        }
    }

    /// <summary>Makes the target out of the sections. What is missing between them is 0. An older file stays until the new one is whole.</summary>
    /// <param name="bufferSize">Bytes copied at once; 0 or less for the usual number.</param>
    public void MergeToDisk(bool deleteSectionFiles, bool overwrite, int bufferSize)
    {
        if (File.Exists(_localFileName) && !overwrite) throw new IOException("file exists");
        lock (_sections)
        {
            string unfinished = _localFileName + ".merging";
            using (var target = File.Create(unfinished))
            {
                foreach (var section in _sections)
                {
                    target.Position = section.StartPosition;
                    section.Stream.Position = 0;
                    section.Stream.CopyTo(target, bufferSize > 0 ? bufferSize : 102400);
                }
                target.Flush(flushToDisk: true);
            }
            File.Move(unfinished, _localFileName, overwrite);
            if (!deleteSectionFiles) return;
            foreach (var section in _sections)
            {
                section.Stream.Dispose();
                File.Delete(FileOf(section.StartPosition));
            }
            _sections.Clear();
        }
    }

    /// <summary>Empties all sections.</summary>
    public void StartOver()
    {
        lock (_sections)
            foreach (var section in _sections) section.Stream.SetLength(0);
    }

    public override void Flush()
    {
        lock (_sections)
            foreach (var section in _sections) section.Stream.Flush();
    }

    public List<DebugSectionInfo> GetDebugInfo()
    {
        lock (_sections)
            return [.. _sections.Select((section, i) => new DebugSectionInfo
            {
                startPos = section.StartPosition,
                length = section.Stream.Length,
                curPos = section.Stream.Position,
                overflowed = StartAfter(i) < section.End,
            })];
    }

    protected override void Dispose(bool disposing)
    {
        lock (_sections)
        {
            if (Disposed) return;
            foreach (var section in _sections) section.Stream.Dispose();
            Disposed = true;
        }
        base.Dispose(disposing);
    }

    static IEnumerable<string> SectionFiles(string fileName)
    {
        string folder = Path.GetDirectoryName(Path.GetFullPath(fileName))!, beginning = Path.GetFileName(fileName) + POS_SEP_CHAR;
        return Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder).Where(file => Path.GetFileName(file).StartsWith(beginning, StringComparison.Ordinal))] : [];
    }

    static FileStream OpenFile(string path)
    {
        LmFileUtil.CreateParentDirectory(path);
        var file = new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.Read, bufferSize: 0);
        file.Seek(0, SeekOrigin.End);
        return file;
    }

    static int Compare(FileSection a, FileSection b) => a.StartPosition.CompareTo(b.StartPosition);

    static Span<byte> Part(byte[] buffer, int offset, int count)
    {
        var rest = buffer.AsSpan(Math.Max(0, offset));
        return count < 0 ? rest : rest[..count];
    }

    long CreateSectionFile(long start)
    {
        _sections.Add(new(start, OpenFile(FileOf(start))));
        _sections.Sort(Compare);
        YLog.Info("SFS:Section File Created Started at:" + start);
        return start;
    }

    string FileOf(long start) => string.Create(CultureInfo.InvariantCulture, $"{_localFileName}{POS_SEP_CHAR}{start}");
    long StartAfter(int index) => index + 1 < _sections.Count ? _sections[index + 1].StartPosition : long.MaxValue;
    long Checked() => Position > _length ? throw new IndexOutOfRangeException(nameof(Position)) : Position;

    void Tell(SectionDebugFlag action, long position, int length) =>
        _debugger?.OnAction(new() { startPos = position, length = length, time = Time.Date, action = action });

    sealed record FileSection(long StartPosition, FileStream Stream)
    {
        public long End => StartPosition + Stream.Length;
    }
}
