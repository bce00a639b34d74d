namespace Lumetto.Product;

/// <summary>Where on the screen a banner would go.</summary>
public enum ADPosition { NONE, TOP_LEFT, TOP_CENTER, TOP_RIGHT, BOTTOM_LEFT, BOTTOM_CENTER, BOTTOM_RIGHT }
