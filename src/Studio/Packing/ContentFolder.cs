namespace Studio;

/// <summary>The folder of packed content. Files that stay the same keep their dates, and files that are no longer made are deleted.</summary>
public sealed class ContentFolder(string path)
{
    readonly HashSet<string> made = [];

    public int Changed { get; private set; }

    /// <summary>Any thread may write.</summary>
    public void Write(string file, byte[] bytes)
    {
        string target = Path.Combine(path, file);
        lock (made)
            if (!made.Add(target)) throw new InvalidOperationException($"{file} is made twice");
        if (File.Exists(target) && File.ReadAllBytes(target).AsSpan().SequenceEqual(bytes)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        SafeFile.Write(target, bytes);
        lock (made) Changed++;
    }

    public void Tidy()
    {
        foreach (string file in Directory.GetFiles(path, "*", SearchOption.AllDirectories))
            if (!made.Contains(file)) File.Delete(file);
    }
}
