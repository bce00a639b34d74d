/// <summary>Beside a camera: shows its picture through a material.</summary>
public class ImageEffectExample : Component
{
    public Material? material;

    protected override void OnImage(RenderTexture from, RenderTexture? to) => Picture.Copy(from, to, material);
}
