using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>They lie in the maker's shared folder, or abroad in the app's own.</summary>
public sealed class SubPackagePathGetterExample : ISubPackagePathGetter
{
    public string GetPath() => BasicEntryInternalExt.IsChannelInternational()
        ? PathUtil.Build(Folders.Persistent, "subpkg")
        : PathUtil.Build(LumoAndroid.GetSDCardLumettoPath(), "3dsubpkg/example");
}
