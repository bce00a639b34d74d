/// <summary>What the home scene tells the loading scene about the way ahead.</summary>
public class SubpackageLoading : Component
{
    /// <summary>The game's name in the catalogue.</summary>
    public static string? _subpackageName;

    /// <summary>The game comes from a content catalogue instead of a bundle.</summary>
    public static bool isContentCatalogBundle;
}
