/*
 * Blurs a smaller copy of the camera's picture through SoftPicture, then shows it whole or mixes
 * it with the sharp one by a mask. Without a shader the picture passes unchanged.
 */
using Zorbly.Paint;

namespace LumettoPostProcessing;

/// <summary>Blurs the picture, or with a mask the parts where that is light.</summary>
public class MaskBlurEffect : Component
{
    public string ShaderName = "Lumetto/ScreenEffects/MaskBlurEffect";
    public Shader? BlurShader;

    /// <summary>Halves the size of the blurred picture so often.</summary>
    public int DownSampleNum = 1;
    public float BlurSpreadSize = 1;
    public int BlurIterations = 1;
    public bool isMask;
    public Texture? MaskTex;
    Material? BlurMaterial;

    public Material material => BlurMaterial ??= new(BlurShader!);

    protected override void OnImage(RenderTexture from, RenderTexture? to)
    {
        if (BlurShader == null)
        {
            Picture.Copy(from, to);
            return;
        }
        // Passes 0 and 1 blur. With the defaults the picture is halved once and the step is 1 / 2
        // = 0.5.
        var blurred = SoftPicture.Blur(from, material, DownSampleNum, BlurSpreadSize, BlurIterations, "_BlurSize");
        if (isMask)
        {
            material.SetTexture("_MaskTex", MaskTex);
            material.SetTexture("_BlurTex", blurred);
            // Pass 2 reads the sharp picture and both textures set above, so the blurred one goes
            // back to the pool only afterwards.
            Picture.Copy(from, to, material, 2);
        }
        else Picture.Copy(blurred, to);
        blurred.Return();
    }

    protected override void OnDisabled()
    {
        BlurMaterial?.Unload();
        BlurMaterial = null;
    }
}
