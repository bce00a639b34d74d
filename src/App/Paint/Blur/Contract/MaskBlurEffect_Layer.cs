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
        ChangeValue = DownSampleNum;
        ChangeValue2 = BlurSpreadSize;
        ChangeValue3 = BlurIterations;
    }

    protected override void OnFrame()
    {
        DownSampleNum = ChangeValue;
        BlurSpreadSize = ChangeValue2;
        BlurIterations = ChangeValue3;
    }
}
