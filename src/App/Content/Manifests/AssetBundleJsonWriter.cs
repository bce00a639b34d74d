namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Writes the lists of bundles.</summary>
public static class AssetBundleJsonWriter
{
    public static bool WriteToFile(object json, string file_name)
    {
        try
        {
            LmFileUtil.CreateParentDirectory(file_name);
            SafeFile.Write(file_name, LmFileUtil.GetBytes(LmJson.Serialize(json)));
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }
}
