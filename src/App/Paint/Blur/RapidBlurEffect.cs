/*
 * Blurs a smaller copy of the camera's picture and mixes it with the sharp one by a mask.
 * OnStarted publishes this instance's strength in static fields, and OnFrame copies them back into
 * every running instance.
 */
using Zorbly.Paint;

namespace LumettoPostProcessing;

/// <summary>Blurs what a mask leaves light. All its kind share their strength: the one that started last sets it.</summary>
public class RapidBlurEffect : Component
{
    public static int ChangeValue, ChangeValue3;
    public static float ChangeValue2;

    public string ShaderName = "LearningEngineShader/Lecture15/RapidBlurEffect";
    public Shader? CurShader;
    public Texture? MaskTex;
    public int DownSampleNum = 2, BlurIterations = 3;
    public float BlurSpreadSize = 3;
    Material? CurMaterial;

    public Material material => CurMaterial ??= new(CurShader!);

    protected override void OnStarted()
    {
        CurShader = Shader.Find(ShaderName);
        ChangeValue = DownSampleNum;
        ChangeValue2 = BlurSpreadSize;
        ChangeValue3 = BlurIterations;
    }

    protected override void OnFrame()
    {
        // Overwrites the instance's own values each frame, so a lasting change at run time has to
        // go into the static fields.
        DownSampleNum = ChangeValue;
        BlurSpreadSize = ChangeValue2;
        BlurIterations = ChangeValue3;
    }

    protected override void OnImage(RenderTexture from, RenderTexture? to)
    {
        if (CurShader == null)
        {
            Picture.Copy(from, to);
            return;
        }
        // Pass 0 shrinks, 1 and 2 blur, and 3 below mixes. With the defaults the step is 3 / 4 =
        // 0.75, and the rounds use 0.75, 1.75 and 2.75.
        var blurred = SoftPicture.Blur(from, material, DownSampleNum, BlurSpreadSize, BlurIterations, "_DownSampleValue", first: 0, upright: 1);
        material.SetTexture("_MaskTex", MaskTex);
        material.SetTexture("_BlurTex", blurred);
        Picture.Copy(from, to, material, 3);
        blurred.Return();
    }

    protected override void OnDisabled()
    {
        CurMaterial?.Unload();
        CurMaterial = null;
    }
}
