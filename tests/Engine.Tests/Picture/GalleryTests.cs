using System.Diagnostics;
using Gallery;

namespace Engine.Tests.Picture;

/// <summary>
/// Plays every scene of the gallery without an error. Where a picture of the scene stands beside this file, it must still look like that.
/// After looking at the new ones, take them over: Gallery --pictures tests/Engine.Tests/Picture/Gallery
/// </summary>
public class GalleryTests
{
    static readonly Lazy<(string Folder, string[] Errors)> taken = new(Take);

    public static TheoryData<string> Names => [.. GalleryScene.All.Select(static scene => scene.Name)];

    [Theory, MemberData(nameof(Names))]
    public void LooksAsItShould(string name)
    {
        var (folder, errors) = taken.Value;
        Assert.DoesNotContain(errors, line => line.StartsWith(name + ":", StringComparison.Ordinal));
        string file = Path.Combine(folder, name + ".png");
        Assert.True(File.Exists(file), string.Join('\n', errors));
        string known = Path.Combine(AppContext.BaseDirectory, "Picture", "Gallery", name + ".png");
        if (!File.Exists(known)) return;
        float different = Difference(Texture2D.Read(File.ReadAllBytes(known)), Texture2D.Read(File.ReadAllBytes(file)));
        Assert.True(different < 0.01f, $"{different:P1} of the picture have changed: see {file}");
    }

    /// <summary>The share of clearly different pixels; edges may lie one pixel further.</summary>
    static float Difference(Texture2D known, Texture2D now)
    {
        if ((known.Width, known.Height) != (now.Width, now.Height)) return 1;
        int different = 0;
        for (int y = 0; y < known.Height; y++)
            for (int x = 0; x < known.Width; x++)
                if (!HasNear(now, x, y, known[x, y])) different++;
        return different / (float)known.Pixels.Length;
    }

    static bool HasNear(Texture2D picture, int x, int y, Pixel wanted)
    {
        for (int dy = -1; dy <= 1; dy++)
            for (int dx = -1; dx <= 1; dx++)
            {
                var pixel = picture[x + dx, y + dy];
                if (Math.Abs(pixel.R - wanted.R) + Math.Abs(pixel.G - wanted.G) + Math.Abs(pixel.B - wanted.B) < 40) return true;
            }
        return false;
    }

    /// <summary>In a process of its own, since a window belongs to one thread and lasts as long as its process.</summary>
    static (string, string[]) Take()
    {
        string folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "pictures")).FullName;
        string[] command = ["dotnet", Path.Combine(AppContext.BaseDirectory, "Gallery.dll"), "--pictures", folder];
        if (string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) command = ["xvfb-run", "-a", "-s", "-screen 0 1280x720x24", .. command];
        using var gallery = Process.Start(new ProcessStartInfo(command[0], command[1..]) { RedirectStandardError = true })!;
        string errors = gallery.StandardError.ReadToEnd();
        gallery.WaitForExit();
        return (folder, errors.Split('\n'));
    }
}
