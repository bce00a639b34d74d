namespace IOSPacker;

/// <summary>Marks a bundle for the tools that pack games. It says nothing more.</summary>
public class AssetbundleObject : Asset;
