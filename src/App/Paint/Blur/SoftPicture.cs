namespace Zorbly.Paint;

/// <summary>Blurs pictures at a smaller size, by turns up and down and sideways.</summary>
static class SoftPicture
{
    /// <summary>Returns a picture from the pool: give it back.</summary>
    /// <param name="smaller">Halves the size so often.</param>
    /// <param name="size">The shader's property for how far apart it looks.</param>
    /// <param name="first">A pass that makes the picture smaller; below 0 it is copied.</param>
    /// <param name="upright">The pass up and down; the next one goes sideways.</param>
    public static RenderTexture Blur(Texture from, Material material, int smaller, float spread, int rounds, string size, int first = -1, int upright = 0)
    {
        int width = Math.Max(1, from.Width >> smaller), height = Math.Max(1, from.Height >> smaller);
        float step = spread / (1 << smaller);
        var blurred = RenderTexture.Borrow(width, height);
        material.SetFloat(size, step);
        if (first < 0) Picture.Copy(from, blurred);
        else Picture.Copy(from, blurred, material, first);
        for (int round = 0; round < rounds; round++)
        {
            material.SetFloat(size, step + round);
            for (int pass = upright; pass < upright + 2; pass++)
            {
                var next = RenderTexture.Borrow(width, height);
                Picture.Copy(blurred, next, material, pass);
                blurred.Return();
                blurred = next;
            }
        }
        return blurred;
    }
}
