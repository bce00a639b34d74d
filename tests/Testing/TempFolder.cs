using System.Runtime.Loader;

namespace Testing;

/// <summary>Folders for one test. They go with its world, also when it fails.</summary>
public static class TempFolder
{
    static readonly List<string> made = [];

    static TempFolder() => AssemblyLoadContext.GetLoadContext(typeof(TempFolder).Assembly)!.Unloading += static _ => DeleteAll();

    public static string Make()
    {
        string folder = Directory.CreateTempSubdirectory("zorbly-test-").FullName;
        lock (made) made.Add(folder);
        return folder;
    }

    static void DeleteAll()
    {
        foreach (string folder in made)
        {
            try { Directory.Delete(folder, recursive: true); }
            catch (IOException) { } // something of the test's still writes there
        }
    }
}
