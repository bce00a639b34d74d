namespace Lumetto.Product;

/// <summary>Scripts name it. It has nothing in it.</summary>
public class LumoAdType;
