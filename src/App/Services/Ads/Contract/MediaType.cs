namespace Lumetto.Product;

/// <summary>The same texts under their other name.</summary>
public class MediaType : LumoAdMediaType;
