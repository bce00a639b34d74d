using Fernhold;
using Zorbly.Scripting;

namespace Lumetto.CodingTools;

/// <summary>Loads the script domains of projects with a content catalogue, from among their content.</summary>
public class AppDomainLoader : IAppDomainLoader
{
    static string _headPath = "", _dllPath = "";

    /// <summary>Where the next project is looked for, instead of the downloaded ones.</summary>
    public static string CustomHeadPath { set => _headPath = value; }

    /// <summary>A newer library than the one that lies there.</summary>
    internal byte[]? Update { get; init; }

    public bool IsAsyncLoader => false;

    public VrelDomain? Load(string codeName)
    {
        string head = _headPath.Length > 0 ? _headPath : Folders.Persistent;
        _dllPath = $"{ContentCatalogDesc.DataRoot}{codeName}/{ContentCatalogDesc.DllName}";
        if ((Update ?? ScriptFile.Read(head, _dllPath)) is not { } file) return null;
        _headPath = "";
        Dll.Add(codeName);
        return VrelDomain.RegisterAppDomain(codeName, file);
    }

    public VrelDomainLoadInfo LoadAsync(string codeName) => throw new NotImplementedException();
}
