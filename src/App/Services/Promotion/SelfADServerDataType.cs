namespace Lumetto.Product.SuperApp;

/// <summary>What the server's records are for.</summary>
public static class SelfADServerDataType
{
    public const string UPDATE = "1", REGULAR = "2", MODULE = "3", INSTALL = "4";
}
