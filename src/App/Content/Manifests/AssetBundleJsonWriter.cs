namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Writes the lists of bundles. What can't be written gives false and a log line.</summary>
public static class AssetBundleJsonWriter
{
    public static bool WriteToString(object json, out string str)
    {
        string text = "";
        bool isWritten = Try(() => text = LmJson.Serialize(json));
        str = text;
        return isWritten;
    }

    public static bool WriteToFile(object json, string file_name) =>
        WriteToString(json, out string text) && Try(() => FileHelper.WriteTextToFile(file_name, text));

    static bool Try(Action write)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error.Message);
            return false;
        }
    }
}
