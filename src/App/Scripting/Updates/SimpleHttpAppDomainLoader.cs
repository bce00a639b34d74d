using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Prefers downloaded libraries to the packed ones.</summary>
public class SimpleHttpAppDomainLoader : BasicAppDomainLoader
{
    public SimpleHttpAppDomainLoader() => basePath = PathUtil.Build(Folders.Persistent, SimpleHttpAppDomainUpdater.Folder);

    public override VrelDomain? Load(string codeName)
    {
        if (base.Load(codeName) is not { } domain) return new BasicAppDomainLoader().Load(codeName);
        Log.Info("dll load successfully from " + basePath);
        return domain;
    }
}
