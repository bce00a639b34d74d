using Zorbly.Paint;

namespace LumettoPostProcessing;

/// <summary>Takes a picture of what some cameras see, blurs it, and hangs it behind everything that another camera sees. The cameras rest from then on.</summary>
public class FrameBlurEffect : Component
{
    public string ShaderName = "Lumetto/ScreenEffects/MaskBlurEffect";
    public Shader? BlurShader;
    public int DownSampleNum = 2, BlurIterations = 1;
    public float BlurSpreadSize = 3;
    public List<Camera> BlurCameras = [];

    /// <summary>What this object's flat square is drawn with.</summary>
    public Material? FrameBlurMaterial;
    public Camera? TargetCam;

    /// <summary>How far before the end of the camera's view it hangs.</summary>
    public float len = 1;

    /// <summary>Half the camera's opening in degrees.</summary>
    [NotAuthored] public float angle;

    /// <summary>The square's height.</summary>
    [NotAuthored] public float scale;

    /// <summary>Its distance from the camera.</summary>
    [NotAuthored] public float camelen;
    [NotAuthored] public RenderTexture? destRT, sourceRT;
    Material? material;

    protected override void OnEnabled() => SetRenderTextureBlur();
    protected override void OnDestroyed() => Free();

    public void SetRenderTextureBlur()
    {
        Free();
        if (BlurShader == null) BlurShader = Shader.Find(ShaderName);
        if (BlurShader != null) material = new(BlurShader);
        var (_, _, width, height) = Screen.PixelArea;
        sourceRT = new(width, height);
        destRT = new(Math.Max(1, width / DownSampleNum), Math.Max(1, height / DownSampleNum));
        foreach (var camera in BlurCameras)
        {
            camera.Target = sourceRT;
            camera.Render();
        }
        FrameBlurMaterial?.MainTexture = OnRenderTexBlur(sourceRT);
        CreatBackground();
        foreach (var camera in BlurCameras)
        {
            camera.Target = null;
            camera.Enabled = false;
        }
    }

    public RenderTexture OnRenderTexBlur(RenderTexture sourceRT)
    {
        if (material is null)
        {
            Picture.Copy(sourceRT, destRT); // sharp is better than nothing
            return destRT!;
        }
        var blurred = SoftPicture.Blur(sourceRT, material, DownSampleNum, BlurSpreadSize, BlurIterations, "_BlurSize");
        Picture.Copy(blurred, destRT);
        blurred.Return();
        return destRT!;
    }

    /// <summary>Puts the square where it fills the camera's view.</summary>
    public void CreatBackground()
    {
        if (TargetCam == null) return;
        Transform.LocalPosition = default;
        camelen = TargetCam.Far - len;
        angle = TargetCam.FieldOfView * 0.5f;
        scale = 2 * (TargetCam.IsOrthographic ? TargetCam.OrthographicSize : camelen * MathF.Tan(angle * MathF.PI / 180));
        Transform.Position = TargetCam.Transform.Position + TargetCam.Transform.Forward * camelen;
        Transform.Rotation = TargetCam.Transform.Rotation;
        var above = Transform.Parent?.Scale ?? Vector3.One;
        Transform.LocalScale = new(scale * TargetCam.Shape / above.X, scale / above.Y, 1 / above.Z);
    }

    void Free()
    {
        foreach (var made in (Asset?[])[material, sourceRT, destRT]) made?.Unload();
        material = null;
        sourceRT = null;
        destRT = null;
    }
}
