/// <summary>Sets one side of the part of a texture that an image shows.</summary>
public static class RawImageExtension
{
    public static void SetuvRectX(this RawImage image, float x) => image.Uv = image.Uv with { X = x };
    public static void SetuvRectY(this RawImage image, float y) => image.Uv = image.Uv with { Y = y };
    public static void SetuvRectWidth(this RawImage image, float width) => image.Uv = image.Uv with { Width = width };
    public static void SetuvRectHeight(this RawImage image, float height) => image.Uv = image.Uv with { Height = height };
}
