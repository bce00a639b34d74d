using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Where the content of catalogues lies.</summary>
public static class ContentCatalogDesc
{
    /// <summary>Below any folder of content, before a project's name.</summary>
    public static string DataRoot => "ServerData/Android/";

    /// <summary>A content server on the local network, for tests. Empty unless it is configured.</summary>
    public static string LocalServerIP => YiroCfg.App.GetString("local_server_ip") ?? "";
}
