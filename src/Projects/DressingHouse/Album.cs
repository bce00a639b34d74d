namespace DressingHouse;

/// <summary>The last photographs on the wall. They are kept from visit to visit.</summary>
public sealed class Album : Component
{
    const int width = 480;
    const int height = 360;

    /// <summary>What shows a photograph, the newest first.</summary>
    public List<MeshRenderer> Frames = [];
    public Camera Lens = null!;

    /// <summary>From here the newest one is seen large.</summary>
    public Transform View = null!;

    readonly List<Material> prints = [];

    /// <summary>Takes what the lens sees.</summary>
    public void Take()
    {
        var film = new RenderTexture(width, height);
        Lens.Target = film;
        Lens.Render();
        Lens.Target = null;
        var photo = film.Read();
        film.Unload();
        if (PictureFile.Save(Path.Combine(Folder, $"{Number(Files().LastOrDefault()) + 1:00000}.png"), photo))
            foreach (string old in Files().SkipLast(Frames.Count)) File.Delete(old);
        Print(photo);
        Hang();
    }

    /// <summary>The newest one asks to be seen.</summary>
    public void ShowNewest() => Frames[0].Transform.ScaleFrom(0, 0.7f).Ease(Ease.OutBack);

    protected override void OnCreated()
    {
        foreach (string file in Files())
        {
            if (PictureFile.Load(file) is { } photo) Print(photo);
            else PictureFile.SetAside(file); // or it would count as one of the last
        }
        Hang();
    }

    protected override void OnDestroyed()
    {
        foreach (var print in prints) Free(print);
    }

    static string Folder => Path.Combine(Folders.Persistent, "dressing", "photographs");
    static string[] Files() => Directory.Exists(Folder) ? [.. Directory.GetFiles(Folder, "*.png").Order(StringComparer.Ordinal)] : [];
    static int Number(string? file) => int.TryParse(Path.GetFileNameWithoutExtension(file), out int number) ? number : 0;

    void Print(Texture photo)
    {
        prints.Insert(0, new("Unlit/Texture") { MainTexture = photo });
        if (prints.Count <= Frames.Count) return;
        Free(prints[^1]);
        prints.RemoveAt(prints.Count - 1);
    }

    void Hang()
    {
        for (int i = 0; i < Frames.Count; i++)
        {
            Frames[i].Transform.Parent!.Object.Active = i < prints.Count;
            if (i < prints.Count) Frames[i].SharedMaterial = prints[i];
        }
    }

    static void Free(Material print)
    {
        print.MainTexture?.Unload();
        print.Unload();
    }
}
