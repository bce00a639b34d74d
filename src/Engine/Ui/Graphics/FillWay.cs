namespace Engine;

/// <summary>How a filled image grows: along its width, its height, or around its middle like a clock.</summary>
public enum FillWay { Horizontal, Vertical, Around }
