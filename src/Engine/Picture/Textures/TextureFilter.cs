namespace Engine;

/// <summary>How a texture looks when it is enlarged or shrunk: hard pixels, smooth, or smooth from smaller copies too.</summary>
public enum TextureFilter { Point, Smooth, Mipmaps }
