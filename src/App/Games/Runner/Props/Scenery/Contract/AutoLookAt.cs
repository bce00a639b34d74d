namespace Lumetto.Zorbly;

/// <summary>Keeps looking at a moving object.</summary>
public class AutoLookAt : Component
{
    public Transform fenx = null!;

    protected override void OnFrame() => Transform.LookAt(fenx.Position);
}
