namespace DressingHouse;

/// <summary>The mirror's glass: shows friends, and nothing else, as its lens sees them.</summary>
public sealed class Looking : Component
{
    const int width = 256;
    const int height = 440;
    const int framesBetween = 2; // the delay can't be seen

    public Camera Lens = null!;

    RenderTexture seen = null!;

    protected override void OnStarted()
    {
        seen = new(width, height);
        Lens.Target = seen;
        Get<MeshRenderer>()!.SharedMaterial = new("Unlit/Texture") { MainTexture = seen };
    }

    protected override void OnFrame()
    {
        if (Time.Frame % framesBetween == 0) Lens.Render();
    }

    protected override void OnDestroyed()
    {
        Get<MeshRenderer>()?.SharedMaterial.Unload();
        seen?.Unload();
    }
}
