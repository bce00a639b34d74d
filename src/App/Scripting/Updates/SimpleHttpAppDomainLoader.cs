using Lumetto.Yiro;
using Zorbly.Scripting;

namespace Fernhold;

/// <summary>Prefers downloaded libraries to the packed ones.</summary>
public class SimpleHttpAppDomainLoader : BasicAppDomainLoader
{
    public SimpleHttpAppDomainLoader() => basePath = PathUtil.Build(Folders.Persistent, SimpleHttpAppDomainUpdater.Folder);

    public override VrelDomain? Load(string codeName) => LoadUpdate(codeName) ?? new BasicAppDomainLoader().Load(codeName);

    /// <summary>One that is no newer than the packed library, or doesn't load, gives way to that.</summary>
    VrelDomain? LoadUpdate(string codeName)
    {
        string library = $"{codeName}/{VrelUtil.GetBuildType()}.dll";
        if (ScriptFile.IsOutdated(PathUtil.Build(basePath, library), PathUtil.Build(Folders.Streaming, "Vrel/Assemblies", library))) return null;
        try
        {
            var domain = base.Load(codeName);
            if (domain is not null) Log.Info("dll load successfully from " + basePath);
            return domain;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
