/*
 * Shrinks the camera's picture into a borrowed texture, softens it there round by round, and
 * stretches the result over the target. Instances share one material, made at first use from the
 * asking instance's shader and unloaded when one is disabled.
 */
namespace LumettoPostProcessing;

/// <summary>Softens the whole picture by the middle of four looks at it, further apart in each round.</summary>
public class Blur : Component
{
    static Material? shared;

    public int iterations = 1, DownSample = 2;
    public float blurSpread = 0.6f;
    public Shader? blurShader;

    public Material material => shared ??= new(blurShader!);

    protected override void OnStarted()
    {
        if (blurShader == null) Enabled = false;
    }

    protected override void OnImage(RenderTexture from, RenderTexture? to)
    {
        if (blurShader == null)
        {
            Picture.Copy(from, to);
            return;
        }
        // Divides by DownSample, where the other blurs halve so many times: 1920 by 2 gives 960. A
        // side stays at least one pixel.
        int width = Math.Max(1, from.Width / DownSample), height = Math.Max(1, from.Height / DownSample);
        var blurred = RenderTexture.Borrow(width, height);
        Look(from, blurred, 1);
        for (int i = 0; i < iterations; i++)
        {
            var next = RenderTexture.Borrow(width, height);
            // Offsets grow by blurSpread: at 0.6, three rounds look 0.5, 1.1 and 1.7 texels away.
            Look(blurred, next, 0.5f + i * blurSpread);
            // Returned only after it was read, so at most two are borrowed at once.
            blurred.Return();
            blurred = next;
        }
        Picture.Copy(blurred, to);
        blurred.Return();
    }

    protected override void OnDisabled()
    {
        shared?.Unload();
        shared = null;
    }

    /// <param name="texels">How far from each pixel, towards its four corners.</param>
    void Look(Texture from, RenderTexture to, float texels)
    {
        material.SetFloat("_Offset", texels);
        Picture.Copy(from, to, material, 0);
    }
}
