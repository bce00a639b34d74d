namespace LumettoPostProcessing;

/// <summary>A blur whose strength all its kind share: the one that started last sets it.</summary>
public class MaskBlurEffect_Layer : MaskBlurEffect
{
    public static int ChangeValue, ChangeValue3;
    public static float ChangeValue2;

    public int selectiveRenderLayer = Layers.Everything;

    public MaskBlurEffect_Layer() => ShaderName = "Lumetto/ScreenEffects/MaskBlurEffect3";

    protected override void OnStarted()
    {
        BlurShader = Shader.Find(ShaderName);
        (ChangeValue, ChangeValue2, ChangeValue3) = (DownSampleNum, BlurSpreadSize, BlurIterations);
    }

    protected override void OnFrame() => (DownSampleNum, BlurSpreadSize, BlurIterations) = (ChangeValue, ChangeValue2, ChangeValue3);
}
