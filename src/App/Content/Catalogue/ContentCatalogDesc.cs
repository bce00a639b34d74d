using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Where the files of a project with a content catalogue lie: a content folder, <see cref="DataRoot"/>, the project's name.</summary>
public static class ContentCatalogDesc
{
    public const string CatalogFileName = "catalog_ab.json";
    public const string CatalogHashFileName = "catalog_ab.hash";
    public const string ResourceConfigFileName = "resource_config.json";
    public const string DllName = "Release.dll";

    /// <summary>For developers: serves content that isn't packed yet.</summary>
    public const string Url = "http://127.0.0.1:8080/";
    public const string TestPath = "Test/";

    /// <summary>The folder that a catalogue's locations begin with.</summary>
    internal const string DataFolder = "ServerData";

    public static string DataRoot => DataFolder + "/Android/";

    /// <summary>A content server on the local network, for tests. Empty unless it is configured.</summary>
    public static string LocalServerIP => YiroCfg.App.GetString("local_server_ip") ?? "";

    /// <summary>A project's catalogue in one of the content folders.</summary>
    internal static string CatalogueIn(string folder, string project) => Path.Combine(folder, DataRoot, project, CatalogFileName);
}
