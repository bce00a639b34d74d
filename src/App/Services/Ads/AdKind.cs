namespace Lumetto.Product;

/// <summary>Whose an advertisement is, as the host writes it.</summary>
public static class AdKind
{
    public const string AD = "ad", INDEPENDENTAD = "independentad", SELFAD = "selfad", THIRDAD = "thirdad", DEFAULTAD = "default";
}
