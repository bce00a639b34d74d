namespace Lumetto.Zorbly;

/// <summary>Lets a texture run over its surface, once a second.</summary>
public class SpeedObjAutoMove : Component
{
    public Material? material;
    public float offsetY;

    protected override void OnFrame()
    {
        offsetY -= Time.Delta;
        material?.SetTextureOffset("_MainTex", new(0, offsetY));
    }
}
