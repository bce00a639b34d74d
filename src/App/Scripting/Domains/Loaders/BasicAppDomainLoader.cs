using Lumetto.Yiro;
using Zorbly.Scripting;

namespace Fernhold;

/// <summary>Loads the script domains that are packed with the app.</summary>
public class BasicAppDomainLoader : IAppDomainLoader
{
    protected string basePath = "";

    public bool IsAsyncLoader => false;

    public virtual VrelDomain? Load(string codeName)
    {
        if (string.IsNullOrWhiteSpace(basePath)) basePath = PathUtil.Build(Folders.Streaming, "Vrel/Assemblies");
        return ScriptFile.Read(basePath, $"{codeName}/{VrelUtil.GetBuildType()}.dll") is { } file ? VrelDomain.RegisterAppDomain(codeName, file) : null;
    }

    public VrelDomainLoadInfo LoadAsync(string codeName) => throw new NotImplementedException();
}
