namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The list of parts that can be downloaded, for scripts.</summary>
public sealed class PackageJson
{
    public PackageJsonData Data { get; private set; } = new();

    /// <summary>Reads what came with the app. The paths lead to the device's folder then.</summary>
    public bool Load()
    {
        if (!AssetBundleJsonReader.ReadFromFile(out PackageJsonData? data, Common.GetInitialFileFullName(Common.PACKAGEJSON_NAME)) || data is null) return false;
        foreach (var part in data.SubPkgDatas)
        {
            part.subpkgPath = Common.GetFileFullName(part.subpkgPath);
            part.iconPath = part.subpkgPath + "/" + part.iconPath;
        }
        Data = data;
        return true;
    }

    public bool Save(string file_name) => AssetBundleJsonWriter.WriteToFile(Data, file_name);
}
