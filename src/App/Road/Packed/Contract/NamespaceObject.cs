namespace IOSPacker;

/// <summary>Names of code that packed games may share, for the tools that pack them.</summary>
public class NamespaceObject : Asset
{
    public List<string> CanAfterNamespaceList = [];
}
