/*
 * Smears a small copy of the camera's picture in pass 0, then joins it with the full-size one in
 * pass 1. The base class makes the material on demand and unloads it when the component is
 * destroyed.
 */
namespace LumettoPostProcessing;

/// <summary>Smears the picture away from a point, as if one rushed towards it.</summary>
public class RadialBlurEffect : PostEffectBase
{
    public float blurFactor = 0.03f, lerpFactor = 1.5f;
    public int iteration = 3, downSampleFactor = 2;

    /// <summary>In shares of the picture.</summary>
    public Vector2 blurCenter = new(0.5f);

    protected override void OnImage(RenderTexture from, RenderTexture? to)
    {
        if (_Material is not { } material)
        {
            Picture.Copy(from, to);
            return;
        }
        // Each step of downSampleFactor halves the sides: 2 turns 1920 into 480.
        int width = Math.Max(1, from.Width >> downSampleFactor), height = Math.Max(1, from.Height >> downSampleFactor);
        RenderTexture small = RenderTexture.Borrow(width, height), blurred = RenderTexture.Borrow(width, height);
        Picture.Copy(from, small);
        material.SetFloat("_BlurIteration", iteration);
        material.SetFloat("_BlurFactor", blurFactor);
        material.SetVector("_BlurCenter", new(blurCenter, 0, 0));
        Picture.Copy(small, blurred, material, 0);
        // Has to follow pass 0, which fills this texture, and precede pass 1, which gets the sharp
        // picture as its source.
        material.SetTexture("_BlurTex", blurred);
        material.SetFloat("_LerpFactor", lerpFactor);
        Picture.Copy(from, to, material, 1);
        small.Return();
        blurred.Return();
    }
}
