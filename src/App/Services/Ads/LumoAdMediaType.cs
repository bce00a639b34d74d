namespace Lumetto.Product;

/// <summary>For which ages a record's pictures are, as the host writes it.</summary>
public class LumoAdMediaType
{
    public const string INDEPENDENT = "1", ALL_AGE = "2", ONE_AGE = "3";
}
