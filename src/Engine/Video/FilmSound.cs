using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The sound of a film, exactly as long as its picture.</summary>
sealed class FilmSound(string path, FilmFacts facts) : ISampleReader, IDisposable
{
    readonly Lock access = new();
    FilmTool? tool;
    bool hasBegun, hasEnded = !facts.HasSound;

    public int Channels => facts.HasSound ? 2 : 1;

    /// <summary>A silent film has a sound, too, for it is the clock; but a small one.</summary>
    public int Rate => facts.HasSound ? Mixer.Rate : 1000;
    public int Frames { get; } = (int)Math.Min(int.MaxValue, Math.Round(facts.Length * (facts.HasSound ? Mixer.Rate : 1000)));

    public int Read(Span<short> target)
    {
        int count = 0;
        if (Begin() is { } source)
        {
            var bytes = MemoryMarshal.AsBytes(target);
            try { count = source.ReadAtLeast(bytes, Math.Min(bytes.Length, 16384), throwOnEndOfStream: false) / sizeof(short); }
            catch (Exception error) when (error is IOException or ObjectDisposedException or InvalidOperationException) { } // the film was closed meanwhile
        }
        if (count > 0) return count / Channels * Channels;
        Dispose();
        target.Clear();
        return target.Length;
    }

    public void Dispose()
    {
        lock (access)
        {
            hasEnded = true;
            tool?.Dispose();
            tool = null;
        }
    }

    Stream? Begin()
    {
        lock (access)
        {
            if (hasEnded) return null;
            if (!hasBegun) tool = new("ffmpeg", "-i", path, "-map", "0:a:0", "-f", "s16le", "-ac", "2", "-ar", $"{Mixer.Rate}", "-");
            hasBegun = true;
            return tool?.Output;
        }
    }
}
