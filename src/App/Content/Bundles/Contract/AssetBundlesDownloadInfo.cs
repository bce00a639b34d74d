/// <summary>A package and its size in bytes, for scripts.</summary>
public class AssetBundlesDownloadInfo
{
    public string packageName = "";
    public int bytes;
}
