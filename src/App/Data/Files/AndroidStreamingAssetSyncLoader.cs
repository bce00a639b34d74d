/*
 * Fetches a packaged file's bytes from the host, first with readFromAssets and, if that gives an
 * empty array, with readForApkExpansion. Read turns a null answer into an exception, and LoadFile
 * logs host failures and gives null.
 */
namespace Lumetto.Yiro;

/// <summary>Reads a file inside the app's package, which only the host can open.</summary>
public static class AndroidStreamingAssetSyncLoader
{
    const string InsidePackage = "!assets/";

    public static byte[]? LoadFile(string path)
    {
        // "base.apk!assets/cfg/a.txt" becomes "cfg/a.txt"; a path without the marker stays as it
        // is.
        int inside = path.IndexOf(InsidePackage, StringComparison.Ordinal);
        if (inside >= 0) path = path[(inside + InsidePackage.Length)..];
        Log.Info("AndroidStreamingAssetSyncLoader At: " + path);
        try
        {
            byte[] bytes = Read("readFromAssets", path);
            Log.Info("platformSystemClass" + AndroidHost.PlatformSystem);
            Log.Info("assetsreadFromAssets" + bytes.Length);
            // Only an empty array leads to the second source; a null answer or an error has
            // already jumped to the catch.
            if (bytes.Length == 0)
            {
                bytes = Read("readForApkExpansion", "assets/" + path);
                Log.Info("readForApkExpansion" + bytes.Length);
            }
            // Empty becomes null, so callers have one sign for nothing found.
            return bytes.Length == 0 ? null : bytes;
        }
        catch (Exception)
        {
            Log.Error("加载assets资源的时候 LoadFile Error");
            Log.Info("LoadFile is null");
            return null;
        }
    }

    static byte[] Read(string method, string path) =>
        AndroidHost.Call<byte[]>(AndroidHost.PlatformSystem, method, path) ?? throw new FileNotFoundException("The host doesn't answer.", path);
}
