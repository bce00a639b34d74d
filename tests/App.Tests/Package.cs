using System.Text;
using Lumetto.Yiro;

namespace App.Tests;

/// <summary>What the app finds in its package during one test.</summary>
static class Package
{
    static bool isOwn;

    /// <summary>Puts a file among the built-in resources.</summary>
    public static void Add(string path, byte[] bytes)
    {
        if (!isOwn) Folders.Content = TempFolder.Make();
        isOwn = true;
        string full = Path.Combine(Folders.Resources, path);
        Directory.CreateDirectory(Path.GetDirectoryName(full)!);
        File.WriteAllBytes(full, bytes);
    }

    /// <summary>Answers for a host that knows nothing but the app's configuration.</summary>
    public static void Configure(string text) => AndroidHost.Handler = (_, method, arguments) =>
        (method, arguments.FirstOrDefault()) is ("readFromAssets", "yiro.cfg") ? Encoding.UTF8.GetBytes(text)
        : method == "openProtocol" ? """{"Status":0}""" : null;
}
