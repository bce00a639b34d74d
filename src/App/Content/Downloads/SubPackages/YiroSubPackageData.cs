using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Product;

/// <summary>They lie where bundles are downloaded to.</summary>
public sealed class YiroSubPackageData : ISubPackagePathGetter
{
    public string GetPath() => Common.PATH;
}
