namespace Fernhold;

/// <summary>Authored data for the script components that belong to its object.</summary>
public class SECSData : Component
{
    public SECSDataItem[] entries = [];

    /// <param name="typeFullName">An entry with the full name counts before one with the short name.</param>
    /// <param name="name">The component's name; blank for the first of its type.</param>
    public SECSDataItem? GetData(string typeFullName, string? name = null)
    {
        string shortName = typeFullName[(typeFullName.LastIndexOf('.') + 1)..];
        shortName = shortName[(shortName.LastIndexOf('+') + 1)..];
        return Find(typeFullName) ?? Find(shortName);

        SECSDataItem? Find(string type) => Array.Find(entries, entry => entry.typeName == type && (string.IsNullOrWhiteSpace(name) || entry.compName == name));
    }

    protected override void OnCreated()
    {
        foreach (var entry in entries) entry.InitCache();
    }
}
