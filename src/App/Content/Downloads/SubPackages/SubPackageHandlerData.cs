namespace Lumetto.Product;

/// <summary>A sub-package as the host knows it. The field names are the host's.</summary>
[Serializable]
public sealed class SubPackageHandlerData
{
    public string id = "", iconPath = "", name = "";

    /// <summary>When it was last started, in seconds since 1970; "0" for never, "-1" if it mustn't be deleted.</summary>
    public string timestamp = "";
    public string subpkgPath = "";

    /// <summary>"1" while it is played, else "0".</summary>
    public string isOpen = "";
}
